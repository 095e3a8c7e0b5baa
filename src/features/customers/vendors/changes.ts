import { hashKey } from '@tanstack/react-query';

import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, type Doubt, useChange } from '@/patterns';

import { buildVendorBody, type VendorBody, type VendorForm } from './rules';
import { partnerKeys } from '../queries';
import { addVendor, deleteVendor, fetchVendors, updateVendor } from '../service';

export function useAddVendor(handlers: ChangeHandlers<VendorForm>) {
  return useChange<VendorForm, void, string[]>(
    {
      key: ['partners', 'addVendor'],
      title: 'ذخیرهٔ تامین‌کننده',
      send: form => addVendor(buildVendorBody(form, null)),
      stale: [partnerKeys.all(useShopId())],
      noteBefore: vendorIds,
      hasArrived: hasVendorArrived,
    },
    handlers,
  );
}

/** A name can't be changed later, so a form with another name is another supplier. */
async function hasVendorArrived({ input: lost, before }: Doubt<VendorForm, string[]>, form: VendorForm) {
  const name = form.ownerSourceName.trim();
  if (name !== lost.ownerSourceName.trim()) return false;
  const arrived = (await fetchVendors()).find(
    row => !before.includes(row.ownerSourceId) && row.ownerSourceName === name,
  );
  if (arrived && hashKey([lost]) !== hashKey([form])) {
    // The server gives a supplier its own detail code where the form names none.
    const body = buildVendorBody(form, arrived);
    await updateVendor({ ...body, detailCode: body.detailCode ?? arrived.detailCode ?? null });
  }
  return !!arrived;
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
