/*
 * Shows the form for adding a credit or editing an existing one. The state holds only what the
 * user has changed, and each render lays it over the initial values to get the whole form. Saving
 * checks that whole form first, then hands it to useSaveCredit, or just the edits if there is a
 * record.
 */
import { useState } from 'react';

import { parseServerDay, toServerDate } from '@/core/format/dates';
import { formatMoneyInput } from '@/core/format/money';
import { CheckRow, DateField, InlineMessage, TextField } from '@/design';
import { FormSheet } from '@/patterns';

import { useSaveCredit } from '../changes';
import { type CreditRecord, type CustomerCredit, customerName } from '../rules';
import { CreditTypeChips } from './CreditTypeChips';
import { type CreditForm, creditFormOf, creditFormProblem, emptyCreditForm } from './rules';

interface CreditFormSheetProps {
  visible: boolean;
  customer: CustomerCredit;
  /** Missing for a new credit. */
  record?: CreditRecord;
  onClose: () => void;
}

export function CreditFormSheet({ visible, customer, record, onClose }: CreditFormSheetProps) {
  // Nothing here clears the edits when visible changes, so a fresh form needs a fresh mount.
  const [edits, setEdits] = useState<Partial<CreditForm>>({});
  const [problem, setProblem] = useState<string | null>(null);
  const saving = useSaveCredit(customer.ownerNetworkId, record, { onDone: onClose });

  // A new credit starts today and is active, but has no type, amount or end date yet.
  const initial = record ? creditFormOf(record) : emptyCreditForm(toServerDate(new Date()));
  const form = { ...initial, ...edits };
  // A receipt locks the type and the amount in the fields below. buildUpdateCreditBody keeps them
  // as well, whatever the form holds.
  const hasReceipt = !!record?.receiptId;
  // Builds on the last state, so two changes before the next render are both kept.
  const edit = (change: Partial<CreditForm>) => setEdits(last => ({ ...last, ...change }));

  function save() {
    const found = creditFormProblem(form, { adding: !record });
    // Also set when nothing is wrong, which removes the message of an earlier attempt.
    setProblem(found);
    // Sending the whole form for a record would put back old values over a colleague's changes. A
    // new credit needs the whole form, because the default start date isn't among the edits.
    if (!found) void saving.run(record ? edits : form);
  }

  return (
    <FormSheet
      visible={visible}
      title={`${record ? 'ویرایش اعتبار' : 'افزودن اعتبار'} — ${customerName(customer)}`}
      saveLabel={record ? 'ذخیره' : 'افزودن اعتبار'}
      change={saving}
      problem={problem}
      onSave={save}
      onClose={onClose}
      testID="sheet-credit-form"
      saveTestID="btn-credit-save"
      failureTestID="credit-form-error"
    >
      <CreditTypeChips
        isAdding={!record}
        value={form.creditType}
        onChange={creditType => hasReceipt || edit({ creditType })}
      />
      <TextField
        testID="input-credit-amount"
        label="مقدار اعتبار (ریال)"
        keyboardType="number-pad"
        ltr
        editable={!hasReceipt}
        value={formatMoneyInput(form.amount)}
        onChangeText={amount => edit({ amount: formatMoneyInput(amount) })}
      />
      {hasReceipt && <InlineMessage text="این اعتبار رسید تضمین دارد؛ نوع و مقدار آن تغییر نمی‌کند." />}
      <DateField
        testID="input-credit-from"
        label="از تاریخ"
        value={parseServerDay(form.fromDate)}
        onChange={day => edit({ fromDate: day ? toServerDate(day) : '' })}
      />
      <DateField
        testID="input-credit-to"
        label="تا تاریخ"
        value={parseServerDay(form.toDate)}
        onChange={day => edit({ toDate: day ? toServerDate(day) : '' })}
      />
      <TextField
        testID="input-credit-desc"
        label="شرح"
        multiline
        value={form.creditDesc}
        onChangeText={creditDesc => edit({ creditDesc })}
      />
      <CheckRow
        testID="check-credit-active"
        label="فعال"
        checked={form.isActive}
        onChange={isActive => edit({ isActive })}
      />
    </FormSheet>
  );
}
