/*
 * Collects the data of one new cheque and records it as a payment. The amount lives in its own
 * hook and the other fields in one state object; both are merged into a draft on each render, and
 * the draft is validated there. Saving sends the draft only if it has no errors. The fields are
 * locked while it is being sent.
 */
import { useState } from 'react';

import { digitsOnly } from '@/core/format/digits';
import type { Read } from '@/core/server/read';
import { DateField, SelectField, TextField } from '@/design';
import { choicesState, FieldsLock } from '@/patterns';

import { chequeBody, type ChequeDraft, chequeErrors, EMPTY_CHEQUE } from '../cheque';
import type { Choice, PaymentTarget } from '../records';
import { AmountField } from './AmountField';
import { DraftActions } from './DraftActions';
import type { DraftEnds } from './PaymentList';
import { useAddPayment } from './useAddPayment';
import { useDraftAmount } from './useDraftAmount';

const SAYADI_LENGTH = 16;

/**
 * The keys that textField can build an input for. A key added to ChequeDraft lands here unless it
 * is excluded, so exclude it if its value isn't plain text.
 */
type ChequeText = Exclude<keyof ChequeDraft, 'amount' | 'paymentDate' | 'bankNameId'>;

interface ChequeDraftFieldsProps extends DraftEnds {
  target: PaymentTarget;
  remain: number;
  withDate: boolean;
  banks: Read<Choice[]>;
  /** All test ids contain it. */
  stem: string;
}

export function ChequeDraftFields({
  target,
  remain,
  withDate,
  banks,
  stem,
  onSaved,
  onDiscard,
}: ChequeDraftFieldsProps) {
  // EMPTY_CHEQUE is shared by all drafts and must not be mutated; edit copies it instead.
  const [entered, setEntered] = useState(EMPTY_CHEQUE);
  const { amount, field, hold } = useDraftAmount(remain);
  const [isSubmitted, setIsSubmitted] = useState(false);
  const adding = useAddPayment('cheque', target, onSaved);

  // The amount comes last because it has to override the unused one in entered.
  const draft = { ...entered, amount };
  const errors = chequeErrors(draft, withDate);
  // Errors stay hidden until the first press on save. From then on they follow each edit, as they
  // are computed anew on each render.
  const shownErrors = isSubmitted ? errors : {};
  // Merges into the latest state, so two edits before the next render don't undo each other.
  const edit = (change: Partial<ChequeDraft>) => setEntered(last => ({ ...last, ...change }));

  // The name is both the state key and the end of the test id: chequeSerial with the stem cheque
  // gives input-cheque-chequeSerial. Props written after the spread replace these, as the Sayadi
  // field does with onChangeText.
  const textField = (name: ChequeText, label: string) => ({
    testID: `input-${stem}-${name}`,
    label: `${label} *`,
    autoCapitalize: 'none' as const,
    autoCorrect: false,
    value: draft[name],
    error: shownErrors[name],
    onChangeText: (text: string) => edit({ [name]: text }),
  });

  function save() {
    setIsSubmitted(true);
    // Checks errors and not shownErrors, which is still empty on the first press.
    if (Object.keys(errors).length > 0) return;
    hold();
    adding.save(chequeBody(draft, target.orderPaymentId, withDate));
  }

  return (
    <>
      <FieldsLock isLocked={adding.isBusy}>
        <AmountField
          testID={`input-${stem}-amount`}
          label="مبلغ پرداخت"
          {...field}
          error={shownErrors.amount}
        />
        {withDate && (
          <DateField
            testID={`input-${stem}-date`}
            label="تاریخ سررسید چک *"
            value={draft.paymentDate}
            error={shownErrors.paymentDate}
            onChange={paymentDate => edit({ paymentDate })}
          />
        )}
        <TextField {...textField('chequeSeries', 'سری چک')} ltr maxLength={10} />
        <TextField {...textField('chequeSerial', 'سریال چک')} ltr maxLength={20} />
        <TextField
          {...textField('chequeSayadi', 'شماره صیادی')}
          ltr
          keyboardType="number-pad"
          // Cut only after the spaces are removed: a pasted number may come in groups of four.
          onChangeText={text => edit({ chequeSayadi: digitsOnly(text).slice(0, SAYADI_LENGTH) })}
        />
        <SelectField
          testID={`select-${stem}-bank`}
          label="بانک"
          required
          placeholder="انتخاب بانک"
          options={banks.data ?? []}
          value={draft.bankNameId}
          error={shownErrors.bankNameId}
          onChange={bankNameId => edit({ bankNameId })}
          {...choicesState(banks)}
        />
        <TextField {...textField('branchCode', 'کد شعبه')} ltr />
        <TextField {...textField('branchName', 'شعبه')} />
      </FieldsLock>
      <DraftActions testID={`${stem}-draft`} canSave saving={adding} onSave={save} onDiscard={onDiscard} />
    </>
  );
}
