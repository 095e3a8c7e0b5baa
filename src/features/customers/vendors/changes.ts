/*
 * Describes saving and deleting a supplier as changes that useChange can run. Each description
 * says how to send and which cached queries go stale. Adding and deleting can check the server's
 * list for their outcome, while editing and deleting supply a correction for the cached record.
 */
import { correction } from '@/core/server/cachedRecords';
import { agrees } from '@/core/server/records';
import { useShopId } from '@/core/session/useShopId';
import { beforeSending, type ChangeHandlers, useChange } from '@/patterns';

import { partnerKeys } from '../queries';
import { addVendor, deleteVendor, fetchVendors, updateVendor } from '../service';
import { buildVendorBody, emptyVendorForm, type OwnerSource, type VendorForm, vendorFormOf } from './rules';

type VendorEdits = Partial<VendorForm>;

/** With a `row`, saves the edited fields of that supplier. Without it, adds a supplier from the whole form. */
export function useSaveVendor(
  row: OwnerSource | undefined,
  handlers: ChangeHandlers<VendorEdits, Partial<OwnerSource>>,
) {
  // The string array is the note taken before sending: the supplier ids that hasArrived compares
  // with when one is added.
  return useChange<VendorEdits, Partial<OwnerSource>, string[]>(
    {
      ...(row ? editing(row) : adding),
      key: ['partners', 'saveVendor', row?.ownerSourceId],
      title: 'ذخیرهٔ تامین‌کننده',
      stale: [partnerKeys.all(useShopId())],
    },
    handlers,
  );
}

/**
 * Fields missing from the edits get the values of the empty form; the null row makes it a body for
 * a new supplier.
 */
const newBodyOf = (edits: VendorEdits) => buildVendorBody({ ...emptyVendorForm(), ...edits }, null);

const adding = {
  async send(edits: VendorEdits) {
    const body = newBodyOf(edits);
    await addVendor(body);
    return body;
  },
  noteBefore: vendorIds,
  // addVendor returns no id, so the new supplier is recognised by an id that wasn't listed before
  // and by fields that agree with the body. The fields alone could match an older supplier, and
  // the new id alone could match one that a colleague has just added.
  hasArrived: async (lost: VendorEdits, before: string[]) =>
    (await fetchVendors()).find(row => !before.includes(row.ownerSourceId) && agrees(row, newBodyOf(lost))),
};

function editing(shown: OwnerSource) {
  const { ownerSourceId } = shown;
  return {
    async send(edits: VendorEdits) {
      // The whole record is sent, so it has to include what a colleague has saved meanwhile.
      const vendors = await beforeSending(fetchVendors());
      const latest = vendors.find(row => row.ownerSourceId === ownerSourceId) ?? shown;
      // The edits come last, so they win over the latest record. If a colleague has set the
      // commission to 7 and only the nickname was edited here, 7 is sent again.
      const body = buildVendorBody({ ...vendorFormOf(latest), ...edits }, latest);
      await updateVendor(body);
      return body;
    },
    corrects: (_: VendorEdits, saved: Partial<OwnerSource>) =>
      correction<OwnerSource>({ ownerSourceId }, saved),
    isDoneOnAnswer: true,
  };
}

export function useDeleteVendor(ownerSourceId: string, handlers: ChangeHandlers<void>) {
  return useChange(
    {
      key: ['partners', 'deleteVendor', ownerSourceId],
      title: 'حذف تامین‌کننده',
      send: () => deleteVendor(ownerSourceId),
      corrects: () => correction<OwnerSource>({ ownerSourceId }, null),
      stale: [partnerKeys.all(useShopId())],
      isDoneOnAnswer: true,
      // The deletion has arrived once the id is gone from a newly fetched list, no matter who
      // deleted the supplier.
      hasArrived: async () => !(await vendorIds()).includes(ownerSourceId),
      failureText: 'حذف انجام نشد؛ دوباره تلاش کنید.',
    },
    handlers,
  );
}

async function vendorIds(): Promise<string[]> {
  return (await fetchVendors()).map(({ ownerSourceId }) => ownerSourceId);
}
