import { toPersianDigits } from '@/core/format/digits';
import { matchesOnAnyKeyboard } from '@/core/format/matchesSearch';
import { textOf } from '@/core/server/records';
import type { Tone } from '@/design';

/** A user of the shop who can be made a member of a warehouse. */
export interface StaffCandidate {
  ownerUserInfoId: string;
  ownerUserName?: string | null;
}

/** Keeps all fields that the server sent, because a change of role sends the whole row back. */
export interface WarehouseMember extends StaffCandidate {
  warehouseOwnerUserId: string;
  warehouseId: string;
  warehouseName?: string | null;
  isSupervisor?: boolean | null;
  insertDate?: string | null;
}

export interface MemberAssignment {
  warehouseId: string;
  ownerUserInfoId: string;
  isSupervisor: boolean;
}

export type Role = 'supervisor' | 'warehouseman';

const SUPERVISOR_LABEL = 'سرپرست انبار';
const WAREHOUSEMAN_LABEL = 'انباردار';

export const ROLES: Record<Role, { label: string; tone: Tone }> = {
  supervisor: { label: SUPERVISOR_LABEL, tone: 'warning' },
  warehouseman: { label: WAREHOUSEMAN_LABEL, tone: 'info' },
};

/** The role chosen for each user, in the order of selection. */
export type RoleSelection = ReadonlyMap<string, Role>;

export function nameOf({ ownerUserName }: StaffCandidate): string {
  return textOf(ownerUserName).trim();
}

export function matchesName(name: string, query: string): boolean {
  return matchesOnAnyKeyboard(query, [name]);
}

export function initialsOf(member: WarehouseMember): string {
  const words = nameOf(member).split(/\s+/).slice(0, 2);
  return words.map(word => word.charAt(0)).join(' ');
}

export function roleOf({ isSupervisor }: Pick<WarehouseMember, 'isSupervisor'>): Role {
  return isSupervisor ? 'supervisor' : 'warehouseman';
}

/** "۱ سرپرست و ۲ انباردار" */
export function roleCountText(members: Pick<WarehouseMember, 'isSupervisor'>[]): string {
  const supervisors = members.filter(({ isSupervisor }) => isSupervisor).length;
  return toPersianDigits(`${supervisors} سرپرست و ${members.length - supervisors} انباردار`);
}

export function withoutUser(selection: RoleSelection, userId: string): RoleSelection {
  return new Map([...selection].filter(([id]) => id !== userId));
}

export function toggleRole(selection: RoleSelection, userId: string, role: Role): RoleSelection {
  return selection.get(userId) === role
    ? withoutUser(selection, userId)
    : new Map(selection).set(userId, role);
}

/** The supervisors come first. */
export function assignmentsOf(warehouseId: string, selection: RoleSelection): MemberAssignment[] {
  const chosen = [...selection].map(([ownerUserInfoId, role]) => ({
    warehouseId,
    ownerUserInfoId,
    isSupervisor: role === 'supervisor',
  }));
  return [...chosen.filter(each => each.isSupervisor), ...chosen.filter(each => !each.isSupervisor)];
}

export function buildRoleBody(member: WarehouseMember, isSupervisor: boolean) {
  return { ...member, parentDataId: member.warehouseId, isSupervisor };
}

/** The users who aren't members yet. Selected users stay in the list, even if they have become members meanwhile. */
export function availableCandidates(
  users: StaffCandidate[],
  members: StaffCandidate[],
  selection: RoleSelection,
): StaffCandidate[] {
  const taken = new Set(members.map(({ ownerUserInfoId }) => ownerUserInfoId).filter(Boolean));
  return users.filter(({ ownerUserInfoId: id }) => !taken.has(id) || selection.has(id));
}

export function sortMembers(members: WarehouseMember[]): WarehouseMember[] {
  const rank = ({ isSupervisor }: WarehouseMember) => (isSupervisor ? 0 : 1);
  return [...members].sort(
    (one, other) => rank(one) - rank(other) || nameOf(one).localeCompare(nameOf(other), 'fa'),
  );
}
