/*
 * Reads and changes the members of a warehouse. The lists of warehouses and candidates come from
 * `api.shop`, while members are listed, added and updated through `api.inv`. The answers to reads
 * are typed as unknown and pass through `warehousesOf` or `listOf` before they are returned.
 * Removal goes through `sendProbed`, so its caller gets a `MessageProbe`.
 */
import { api } from '@/core/server/api';
import { listOf } from '@/core/server/lists';
import type { MessageProbe } from '@/core/server/messageProbe';
import { type WarehouseRecord, warehousesOf } from '@/core/server/warehouses';

import { sendProbed } from '../../probed';
import { buildRoleBody, type MemberAssignment, type StaffCandidate, type WarehouseMember } from './rules';

/** The server spells it like this. */
const MEMBERS = 'wrehouseOwnerUser';

export async function fetchAccessWarehouses(signal: AbortSignal): Promise<WarehouseRecord[]> {
  const { data } = await api.shop.get<unknown>('warehouse/list', { signal });
  return warehousesOf(data);
}

export async function fetchMembers(warehouseId: string, signal?: AbortSignal): Promise<WarehouseMember[]> {
  const { data } = await api.inv.post<unknown>(`${MEMBERS}/list`, { warehouseId }, { signal });
  return listOf(data);
}

export async function fetchCandidates(signal: AbortSignal): Promise<StaffCandidate[]> {
  const { data } = await api.shop.get<unknown>('warehouseman/list', { signal });
  return listOf(data);
}

export async function addMember(assignment: MemberAssignment): Promise<void> {
  await api.inv.post(MEMBERS, assignment);
}

export async function updateMemberRole(member: WarehouseMember, isSupervisor: boolean): Promise<void> {
  // The body is the whole row with the new role over the old one, plus the warehouse id again as
  // `parentDataId`.
  await api.inv.put(MEMBERS, buildRoleBody(member, isSupervisor));
}

export function removeMember(warehouseOwnerUserId: string): Promise<MessageProbe> {
  return sendProbed('post', `${MEMBERS}/del`, { warehouseOwnerUserId });
}
