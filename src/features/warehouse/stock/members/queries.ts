import { useQuery } from '@tanstack/react-query';

import { type MessageProbe, NO_MESSAGE, unlessServerSpoke } from '@/core/server/messageProbe';
import { type ShopId, useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { type MemberAssignment, roleOf, type WarehouseMember } from './rules';
import {
  addMember,
  fetchAccessWarehouses,
  fetchCandidates,
  fetchMembers,
  removeMember,
  updateMemberRole,
} from './service';

const ROOT = 'warehouseAccessibility';

const accessibilityKeys = {
  warehouses: (shopId: ShopId) => [ROOT, 'warehouses', shopId],
  members: (shopId: ShopId, warehouseId: string) => [ROOT, 'members', shopId, warehouseId],
  candidates: (shopId: ShopId) => [ROOT, 'candidates', shopId],
};

const CHOICES = { staleTime: 60_000, retry: false };

export function useAccessWarehouses() {
  return useQuery({
    ...CHOICES,
    queryKey: accessibilityKeys.warehouses(useShopId()),
    queryFn: ({ signal }) => fetchAccessWarehouses(signal),
  });
}

export function useWarehouseMembers(warehouseId: string) {
  return useQuery({
    queryKey: accessibilityKeys.members(useShopId(), warehouseId),
    queryFn: ({ signal }) => (warehouseId ? fetchMembers(warehouseId, signal) : []),
    retry: false,
  });
}

export function useWarehouseCandidates() {
  return useQuery({
    ...CHOICES,
    queryKey: accessibilityKeys.candidates(useShopId()),
    queryFn: ({ signal }) => fetchCandidates(signal),
  });
}

/** The server takes one user a call. */
export function useAddMember(warehouseId: string, handlers: ChangeHandlers<MemberAssignment>) {
  return useChange<MemberAssignment>(
    {
      key: [ROOT, 'add', warehouseId],
      title: 'افزودن عضو',
      send: addMember,
      stale: [accessibilityKeys.members(useShopId(), warehouseId)],
      leavesAtOnce: true,
      thingOf: ({ ownerUserInfoId }) => ownerUserInfoId,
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
  return useChange(
    {
      key: [ROOT, 'role', member.warehouseOwnerUserId],
      title: 'ویرایش نقش',
      send: (isSupervisor: boolean) => updateMemberRole(member, isSupervisor),
      stale: [accessibilityKeys.members(useShopId(), member.warehouseId)],
    },
    handlers,
  );
}

export function useRemoveMember(member: WarehouseMember, handlers: ChangeHandlers<void, MessageProbe>) {
  const { warehouseId, warehouseOwnerUserId: id } = member;
  return useChange<void, MessageProbe>(
    {
      key: [ROOT, 'remove', id],
      title: 'حذف عضو',
      send: () => removeMember(id),
      stale: [accessibilityKeys.members(useShopId(), warehouseId)],
      hasArrived: async () =>
        (await fetchMembers(warehouseId)).every(({ warehouseOwnerUserId }) => warehouseOwnerUserId !== id) &&
        NO_MESSAGE,
      doneText: unlessServerSpoke('عضو از انبار حذف شد.'),
    },
    handlers,
  );
}
