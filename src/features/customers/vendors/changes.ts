import { hashKey } from '@tanstack/react-query';

import { digitsOnly } from '@/core/format/digits';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, type Doubt, useChange } from '@/patterns';

import { buildVendorBody, type VendorBody, type VendorForm } from './rules';
import { partnerKeys } from '../queries';
import { addVendor, deleteVendor, fetchVendors, updateVendor } from '../service';

interface NewVendor {
  form: VendorForm;
  /** Tells a form that was corrected from one that was opened for a further supplier. */
  formId: string;
}

export function useAddVendor(handlers: ChangeHandlers<NewVendor>) {
  return useChange<NewVendor, void, string[]>(
    {
      key: ['partners', 'addVendor'],
      title: 'ذخیرهٔ تامین‌کننده',
      send: ({ form }) => addVendor(buildVendorBody(form, null)),
      stale: [partnerKeys.all(useShopId())],
      noteBefore: vendorIds,
      hasArrived: hasVendorArrived,
    },
    handlers,
  );
}

/** A name can't be changed later, so another name is another supplier; and so is a namesake with other codes in a further form. */
async function hasVendorArrived(
  { input: lost, before }: Doubt<NewVendor, string[]>,
  { form, formId }: NewVendor,
) {
  const name = form.ownerSourceName.trim();
  const codesOf = ({ nationalCode, nationalId }: VendorForm) =>
    [nationalCode, nationalId].map(digitsOnly).join();
  if (name !== lost.form.ownerSourceName.trim()) return false;
  if (formId !== lost.formId && codesOf(form) !== codesOf(lost.form)) return false;
  const arrived = (await fetchVendors()).find(
    row => !before.includes(row.ownerSourceId) && row.ownerSourceName === name,
  );
  if (arrived && hashKey([lost.form]) !== hashKey([form])) {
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
