import { agrees } from '@/core/server/records';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import type { VendorBody } from './rules';
import { partnerKeys } from '../queries';
import { addVendor, deleteVendor, fetchVendors, updateVendor } from '../service';

export function useAddVendor(handlers: ChangeHandlers<VendorBody>) {
  return useChange<VendorBody, void, string[]>(
    {
      key: ['partners', 'addVendor'],
      title: 'ذخیرهٔ تامین‌کننده',
      send: addVendor,
      stale: [partnerKeys.all(useShopId())],
      noteBefore: vendorIds,
      hasArrived: async (lost, before) =>
        (await fetchVendors()).some(row => !before.includes(row.ownerSourceId) && agrees(row, lost)),
    },
    handlers,
  );
}

export function useUpdateVendor(ownerSourceId: string | undefined, handlers: ChangeHandlers<VendorBody>) {
  return useChange(
    {
      key: ['partners', 'updateVendor', ownerSourceId],
      title: 'ذخیرهٔ تامین‌کننده',
      send: updateVendor,
      stale: [partnerKeys.all(useShopId())],
    },
    handlers,
  );
}

export function useDeleteVendor(ownerSourceId: string, handlers: ChangeHandlers<void>) {
  return useChange(
    {
      key: ['partners', 'deleteVendor', ownerSourceId],
      title: 'حذف تامین‌کننده',
      send: () => deleteVendor(ownerSourceId),
      stale: [partnerKeys.all(useShopId())],
      hasArrived: async () => !(await vendorIds()).includes(ownerSourceId),
      failureText: 'حذف انجام نشد؛ دوباره تلاش کنید.',
    },
    handlers,
  );
}

async function vendorIds(): Promise<string[]> {
  return (await fetchVendors()).map(({ ownerSourceId }) => ownerSourceId);
}
