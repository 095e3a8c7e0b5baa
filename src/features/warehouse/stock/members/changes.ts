/*
 * Defines the three changes to a warehouse's members: adding one, changing a role and removing
 * one. Each hook hands useChange a request from the service and names the cached list it makes
 * outdated, the members of this shop and warehouse. Changing a role and removing also say how the
 * cached member is corrected, while adding and removing can check with a fresh read whether a
 * request took effect.
 */
import { correction } from '@/core/server/cachedRecords';
import { type MessageProbe, NO_MESSAGE, unlessServerSpoke } from '@/core/server/messageProbe';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { accessibilityKeys } from './queries';
import { type MemberAssignment, roleOf, type WarehouseMember } from './rules';
import { addMember, fetchMembers, removeMember, updateMemberRole } from './service';

/** The server accepts only one user per request. */
export function useAddMember(warehouseId: string, handlers: ChangeHandlers<MemberAssignment>) {
  return useChange<MemberAssignment>(
    {
      key: [...accessibilityKeys.all, 'add', warehouseId],
      title: 'افزودن عضو',
      send: addMember,
      stale: [accessibilityKeys.members(useShopId(), warehouseId)],
      // The key holds only the warehouse, and one hook adds several users in turn, so the user id
      // tells their requests apart.
      thingOf: ({ ownerUserInfoId }) => ownerUserInfoId,
      // Reads the members again to see whether the lost request worked. The role is compared too:
      // a user who is listed with the other role doesn't prove that this assignment arrived.
      hasArrived: async lost =>
        (await fetchMembers(warehouseId)).some(
          member => member.ownerUserInfoId === lost.ownerUserInfoId && roleOf(member) === roleOf(lost),
        ),
      correction: 'نقش را در فهرست اعضا ویرایش کنید.',
    },
    handlers,
  );
}

export function useUpdateMemberRole(member: WarehouseMember, handlers: ChangeHandlers<boolean>) {
  const { warehouseId, warehouseOwnerUserId } = member;
  return useChange(
    {
      key: [...accessibilityKeys.all, 'role', warehouseOwnerUserId],
      title: 'ویرایش نقش',
      send: (isSupervisor: boolean) => updateMemberRole(member, isSupervisor),
      // Finds the cached member by the id of the membership, not of the user, and replaces only
      // the role.
      corrects: isSupervisor => correction<WarehouseMember>({ warehouseOwnerUserId }, { isSupervisor }),
      stale: [accessibilityKeys.members(useShopId(), warehouseId)],
      isDoneOnAnswer: true,
    },
    handlers,
  );
}

export function useRemoveMember(member: WarehouseMember, handlers: ChangeHandlers<void, MessageProbe>) {
  const { warehouseId, warehouseOwnerUserId } = member;
  return useChange<void, MessageProbe>(
    {
      key: [...accessibilityKeys.all, 'remove', warehouseOwnerUserId],
      title: 'حذف عضو',
      send: () => removeMember(warehouseOwnerUserId),
      // With `null` in place of new fields, the cached member is dropped rather than altered.
      corrects: () => correction<WarehouseMember>({ warehouseOwnerUserId }, null),
      stale: [accessibilityKeys.members(useShopId(), warehouseId)],
      isDoneOnAnswer: true,
      // Here arrival means absence: if the fresh list still has this id the result is false, and
      // an empty list counts as arrived. NO_MESSAGE stands for the server's text, which a fresh
      // read can't supply.
      hasArrived: async () =>
        (await fetchMembers(warehouseId)).every(each => each.warehouseOwnerUserId !== warehouseOwnerUserId) &&
        NO_MESSAGE,
      doneText: unlessServerSpoke('عضو از انبار حذف شد.'),
    },
    handlers,
  );
}
