/*
 * Registers development answers for the warehouse, candidate and member requests, built from the
 * sample business. The members live in one array that is made when the registration runs. The
 * handlers that list, add, change and delete share it, so a change shows in the next read. What
 * can't be done is refused by throwing a DevFixtureRefusal with a status and a text.
 */
import { DevFixtureRefusal, registerDevFixture } from '@/core/server/devFixtures';
import { serverNow, serverTime } from '@/features/sampleBusiness/days';
import { sampleId } from '@/features/sampleBusiness/ids';
import { freshNumber } from '@/features/sampleBusiness/living/living';
import { fullName, staff } from '@/features/sampleBusiness/people';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import type { MemberAssignment, WarehouseMember } from './rules';

/**
 * Offers the warehouse staff and the drivers. Their order matters, because FIRST_CREWS refers to
 * them by index.
 */
const candidates = staff
  .filter(({ isWarehouseStaff, job }) => isWarehouseStaff || job === 'راننده')
  .map(person => ({ ownerUserInfoId: person.ownerUserInfoId, ownerUserName: fullName(person) }));

/** The first members of each warehouse, as indexes of `candidates`. The first one of each is the supervisor. */
const FIRST_CREWS = [[0, 1, 2], [3]];

function memberOf(assignment: MemberAssignment, insertDate: string): WarehouseMember {
  const warehouse = warehouses.find(({ warehouseId }) => warehouseId === assignment.warehouseId);
  const user = candidates.find(({ ownerUserInfoId }) => ownerUserInfoId === assignment.ownerUserInfoId);
  if (!warehouse || !user) throw new DevFixtureRefusal(404, 'انبار یا کاربر پیدا نشد.');
  // A membership has an id of its own, because the same user can belong to more than one
  // warehouse.
  const warehouseOwnerUserId = sampleId('other', freshNumber());
  return { ...assignment, ...user, warehouseName: warehouse.warehouseName, warehouseOwnerUserId, insertDate };
}

export function registerAccessibilityDevFixtures(): void {
  const members = FIRST_CREWS.flatMap((crew, place) =>
    crew.map((user, rank) => {
      // `place` is an index into the sample warehouses and `user` one into the candidates. The
      // crews need at least two warehouses and four candidates; with fewer, this destructuring
      // throws during registration.
      const { warehouseId } = warehouses[place];
      const { ownerUserInfoId } = candidates[user];
      // Rank 0 becomes the supervisor. The argument of serverTime falls by 90 for each candidate
      // index, so the members get different dates: candidate 0 gets 400, candidate 1 gets 310 and
      // candidate 3 gets 130.
      return memberOf(
        { warehouseId, ownerUserInfoId, isSupervisor: rank === 0 },
        serverTime(400 - user * 90),
      );
    }),
  );

  // Refuses an unknown member instead of returning -1, since `splice(-1, 1)` would remove the last
  // member of the array.
  function placeOf({ warehouseOwnerUserId }: WarehouseMember): number {
    const place = members.findIndex(member => member.warehouseOwnerUserId === warehouseOwnerUserId);
    if (place < 0) throw new DevFixtureRefusal(404, 'این عضو در انبار نیست.');
    return place;
  }

  // Filters anew at each call, so it sees the members added and removed since the start.
  const membersOf = (id: string) => members.filter(({ warehouseId }) => warehouseId === id);

  registerDevFixture('shop', 'GET', 'warehouse/list', () => ({ list: warehouses, meta: [] }));
  registerDevFixture('shop', 'GET', 'warehouseman/list', () => candidates);
  registerDevFixture('inv', 'POST', 'wrehouseOwnerUser/list', ({ warehouseId }) => ({
    list: membersOf(warehouseId),
    meta: [],
  }));
  registerDevFixture<MemberAssignment>('inv', 'POST', 'wrehouseOwnerUser', assignment => {
    // Looks only within the one warehouse, so a user may join another but not the same one twice.
    if (
      membersOf(assignment.warehouseId).some(member => member.ownerUserInfoId === assignment.ownerUserInfoId)
    ) {
      throw new DevFixtureRefusal(400, 'این کاربر عضو انبار است.');
    }
    members.push(memberOf(assignment, serverNow()));
  });
  registerDevFixture<WarehouseMember>('inv', 'PUT', 'wrehouseOwnerUser', member => {
    // Changes the stored member in place and takes nothing but the role from the record that was
    // sent.
    members[placeOf(member)].isSupervisor = member.isSupervisor;
  });
  registerDevFixture<WarehouseMember>('inv', 'POST', 'wrehouseOwnerUser/del', member => {
    members.splice(placeOf(member), 1);
  });
}
