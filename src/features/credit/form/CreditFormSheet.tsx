import { useState } from 'react';

import { parseServerDay, toServerDate } from '@/core/format/dates';
import { formatMoneyInput } from '@/core/format/money';
import { CheckRow, DateField, InlineMessage, TextField } from '@/design';
import { FormSheet } from '@/patterns';

import { CreditTypeChips } from './CreditTypeChips';
import {
  buildAddCreditBody,
  buildUpdateCreditBody,
  type CreditForm,
  creditFormOf,
  creditFormProblem,
  emptyCreditForm,
} from './rules';
import { useAddCredit, useUpdateCredit } from '../changes';
import { type CreditRecord, type CustomerCredit, customerName } from '../rules';

interface CreditFormSheetProps {
  visible: boolean;
  customer: CustomerCredit;
  /** Absent: a new credit. */
  record?: CreditRecord;
  onClose: () => void;
}

export function CreditFormSheet({ visible, customer, record, onClose }: CreditFormSheetProps) {
  const [form, setForm] = useState(() =>
    record ? creditFormOf(record) : emptyCreditForm(toServerDate(new Date())),
  );
  const [problem, setProblem] = useState<string | null>(null);
  const add = useAddCredit(customer.ownerNetworkId, { onDone: onClose });
  const update = useUpdateCredit(record?.creditId ?? '', { onDone: onClose });

  const { isBusy, message } = record ? update : add;
  const hasReceipt = !!record?.receiptId;
  const edit = (change: Partial<CreditForm>) => setForm(last => ({ ...last, ...change }));

  function save() {
    const found = creditFormProblem(form, { adding: !record });
    setProblem(found);
    if (found) return;
    if (record) void update.run(buildUpdateCreditBody(form, record));
    else void add.run(buildAddCreditBody(form, customer.ownerNetworkId));
  }

  return (
    <FormSheet
      visible={visible}
      title={`${record ? 'ویرایش اعتبار' : 'افزودن اعتبار'} — ${customerName(customer)}`}
      saveLabel={record ? 'ذخیره' : 'افزودن اعتبار'}
      busy={isBusy}
      message={problem ?? message}
      onSave={save}
      onClose={onClose}
      testID="sheet-credit-form"
      saveTestID="btn-credit-save"
      messageTestID="credit-form-error"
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
