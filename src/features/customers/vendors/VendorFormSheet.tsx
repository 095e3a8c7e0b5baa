/*
 * Shows the form for a new supplier or for an edit, depending on whether a row is given.
 * useVendorDraft holds the values, the edited fields and the identity lookup, and the inputs
 * report their changes to it. On save, the whole form is checked first, and only a form without a
 * problem goes to useSaveVendor, which closes the sheet through onDone.
 */
import { useState } from 'react';

import { AppText, CheckRow, InlineMessage, Skeleton, TextField } from '@/design';
import { FormSheet } from '@/patterns';

import { ChoiceField } from '../parts/ChoiceField';
import { useWarehouses } from '../queries';
import { useSaveVendor } from './changes';
import { type OwnerSource, vendorFormProblem } from './rules';
import { useVendorDraft } from './useVendorDraft';

/**
 * The field is a key of the form, and the rest is spread onto the input. The lengths 10 and 11 are
 * those that vendorFormProblem accepts as a full code.
 */
const IDENTITIES = [
  { field: 'nationalCode', label: 'کد ملی', maxLength: 10, testID: 'input-vendor-national-code' },
  { field: 'nationalId', label: 'شناسه ملی', maxLength: 11, testID: 'input-vendor-national-id' },
] as const;

/**
 * Each field has to be a boolean key of the form, since it is read as the checked state and
 * written back through edit.
 */
const FLAGS = [
  { field: 'isActive', label: 'فعال', testID: 'check-vendor-active' },
  { field: 'isBuyerSelectable', label: 'قابل انتخاب توسط مشتری', testID: 'check-vendor-selectable' },
  { field: 'isFreightCostReimbursable', label: 'تقبل هزینهٔ حمل', testID: 'check-vendor-freight' },
] as const;

interface VendorFormSheetProps {
  visible: boolean;
  /** Undefined for a new supplier. */
  row?: OwnerSource;
  /**
   * Also runs when a save is done, not just when the user closes the sheet.
   */
  onClose: () => void;
}

export function VendorFormSheet({ visible, row, onClose }: VendorFormSheetProps) {
  const { form, edits, lookup, edit, editIdentity } = useVendorDraft(row);
  // Holds the result of the last press on save. It isn't worked out again while the user types.
  const [problem, setProblem] = useState<string | null>(null);
  const warehouses = useWarehouses();
  const saving = useSaveVendor(row, { onDone: onClose });

  function save() {
    // The identity check is skipped for an existing supplier, whose codes are locked here, and
    // also once the draft has a lookup, whatever its state.
    const found = vendorFormProblem(form, !!row || !!lookup);
    // Set even when it is null, which clears the message of an earlier try.
    setProblem(found);
    // An edit sends just the changed fields, because the hook merges them into the latest stored
    // record; the whole form would overwrite what a colleague has saved meanwhile. A new supplier
    // has no such record, so its whole form is sent.
    if (!found) void saving.run(row ? edits : form);
  }

  // The codes and the name are locked in an edit, and buildVendorBody leaves the name out of an
  // update to match. The codes go through editIdentity instead of edit, since looked-up values
  // depend on them. The warning about the visible name follows the form, so it appears as soon as
  // the box is checked, before saving.
  return (
    <FormSheet
      visible={visible}
      title={row ? 'ویرایش تامین‌کننده' : 'تامین‌کننده تازه'}
      saveLabel="ذخیره"
      change={saving}
      problem={problem}
      // An edit may go on without the sheet: the details show the new values when they have arrived.
      isLocked={!row && saving.isSending}
      onSave={save}
      onClose={onClose}
      testID="sheet-vendor-form"
      saveTestID="btn-vendor-save"
      failureTestID="vendor-form-error"
    >
      {IDENTITIES.map(({ field, ...input }) => (
        <TextField
          key={field}
          {...input}
          keyboardType="number-pad"
          ltr
          editable={!row}
          value={form[field]}
          onChangeText={text => editIdentity(field, text)}
        />
      ))}
      {lookup?.isRunning && <Skeleton height={36} />}
      <TextField
        testID="input-vendor-name"
        label="نام تامین‌کننده"
        editable={!row}
        value={form.ownerSourceName}
        onChangeText={ownerSourceName => edit({ ownerSourceName })}
      />
      <TextField
        testID="input-vendor-nick"
        label="نام مستعار"
        value={form.nickName}
        onChangeText={nickName => edit({ nickName })}
      />
      <TextField
        testID="input-vendor-detail"
        label="کد تفصیلی"
        keyboardType="number-pad"
        ltr
        value={form.detailCode}
        onChangeText={detailCode => edit({ detailCode })}
      />
      <TextField
        testID="input-vendor-commission"
        label="درصد کمیسیون خرید"
        keyboardType="decimal-pad"
        ltr
        trailing={
          <AppText variant="caption" tone="muted">
            درصد
          </AppText>
        }
        value={form.purchaseCommissionPercent}
        onChangeText={purchaseCommissionPercent => edit({ purchaseCommissionPercent })}
      />
      <ChoiceField
        testID="vendor-warehouse"
        label="انبار پیش‌فرض خرید"
        searchPlaceholder="جستجوی انبار"
        listTitle="انبارها"
        emptyText="انباری پیدا نشد."
        read={warehouses}
        value={form.defaultPurchaseWarehouseId}
        onChange={defaultPurchaseWarehouseId => edit({ defaultPurchaseWarehouseId })}
      />
      {FLAGS.map(({ field, ...check }) => (
        <CheckRow
          key={field}
          {...check}
          checked={form[field]}
          onChange={isChecked => edit({ [field]: isChecked })}
        />
      ))}
      {form.isBuyerSelectable && (
        <InlineMessage tone="warning" text="نام این تامین‌کننده به مشتریان شما نمایش داده می‌شود." />
      )}
    </FormSheet>
  );
}
