import { useState } from 'react';

import { formatCode, formatMoneyInput } from '@/core/format/money';
import { textOf } from '@/core/server/records';
import { DateField, TextField } from '@/design';
import { FormSheet } from '@/patterns';

import { useEditCheque } from '../changes';
import {
  chequeEditDirty,
  type ChequeEditErrors,
  chequeEditErrors,
  type ChequeEditForm,
  chequeEditFormOf,
} from '../editForm';
import type { ChequeDirection, ChequeRow } from '../rules';

interface ChequeEditSheetProps {
  visible: boolean;
  cheque: ChequeRow;
  direction: ChequeDirection;
  onClose: () => void;
}

export function ChequeEditSheet({ visible, cheque, direction, onClose }: ChequeEditSheetProps) {
  const initial = chequeEditFormOf(cheque, formatMoneyInput);
  const [edits, setEdits] = useState<Partial<ChequeEditForm>>({});
  const [errors, setErrors] = useState<ChequeEditErrors>({});
  const [isUnchanged, setIsUnchanged] = useState(false);
  // A lost try may have changed the cheque. Sending the old values again is then a change, too.
  const [wasSent, setWasSent] = useState(false);
  const edit = useEditCheque(cheque, direction, { onDone: onClose });
  const form = { ...initial, ...edits };

  function set<Field extends keyof ChequeEditForm>(field: Field, value: ChequeEditForm[Field]) {
    setEdits(last => ({ ...last, [field]: value }));
    setErrors(last => ({ ...last, [field]: undefined }));
  }

  function save() {
    const found = chequeEditErrors(form);
    const isComplete = Object.keys(found).length === 0;
    const isChanged = wasSent || chequeEditDirty(form, initial);
    setErrors(found);
    setIsUnchanged(isComplete && !isChanged);
    edit.forgetFailure();
    if (!isComplete || !isChanged) return;
    setWasSent(true);
    void edit.run(edits);
  }

  return (
    <FormSheet
      visible={visible}
      title={`ویرایش چک ${formatCode(cheque.chequeSerial)}`}
      saveLabel="ویرایش چک"
      change={edit}
      problem={isUnchanged && 'تغییری در چک داده نشده است.'}
      problemTone="info"
      onSave={save}
      onClose={onClose}
      testID="sheet-cheque-edit"
      saveTestID="btn-cheque-edit-save"
      cancelTestID="btn-cheque-edit-cancel"
      failureTestID="cheque-edit-message"
    >
      <TextField
        testID="input-cheque-serial"
        label="شماره *"
        accessibilityLabel="شماره چک"
        keyboardType="numeric"
        ltr
        value={form.chequeSerial}
        error={errors.chequeSerial}
        onChangeText={text => set('chequeSerial', text)}
      />
      <TextField
        testID="input-cheque-series"
        label="سری *"
        accessibilityLabel="سری چک"
        value={form.chequeSeries}
        error={errors.chequeSeries}
        onChangeText={text => set('chequeSeries', text)}
      />
      <TextField
        testID="input-cheque-sayadi"
        label="صیادی"
        accessibilityLabel="شناسه صیادی (فقط خواندنی)"
        editable={false}
        ltr
        value={textOf(cheque.chequeSayadi)}
      />
      <TextField
        testID="input-cheque-amount"
        label="مبلغ (ریال) *"
        accessibilityLabel="مبلغ چک به ریال"
        keyboardType="numeric"
        ltr
        value={form.amount}
        error={errors.amount}
        onChangeText={text => set('amount', formatMoneyInput(text))}
      />
      <DateField
        testID="input-cheque-date"
        label="تاریخ *"
        accessibilityLabel="تاریخ چک"
        value={form.chequeDate}
        error={errors.chequeDate}
        onChange={date => set('chequeDate', date)}
      />
      <TextField
        testID="input-cheque-description"
        label="شرح"
        accessibilityLabel="شرح چک"
        multiline
        value={form.chequeDescription}
        onChangeText={text => set('chequeDescription', text)}
      />
    </FormSheet>
  );
}
