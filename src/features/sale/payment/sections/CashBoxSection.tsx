/*
 * Edits the single cash payment of a share: an amount and the cash box that receives it. Saving
 * and removing go through the same hook, and a removal is a save with the amount 0. When the saved
 * values change, the form starts again from them.
 */
import { useState } from 'react';

import { SelectField } from '@/design';
import { choicesState, FieldsLock } from '@/patterns';

import { chosenOrOnly } from '../../choices';
import { useCashBoxes } from '../queries';
import type { PaymentTarget } from '../records';
import { RemovalSheet } from '../RemovalSheet';
import { amountText, type TypedAmount } from '../rules';
import { AmountField } from './AmountField';
import { useSaveCashBox } from './changes';
import { DraftActions } from './DraftActions';

interface CashBoxSectionProps {
  target: PaymentTarget;
  remain: number;
  /** 0 if nothing is saved. */
  savedAmount: number;
  savedBoxId: string | null;
}

/**
 * Besides the input, the form keeps the saved values it was built from, so that a later render can
 * tell whether they have changed.
 */
interface CashForm extends Pick<CashBoxSectionProps, 'savedAmount' | 'savedBoxId'> {
  amount: TypedAmount;
  boxId: string | null;
}

export function CashBoxSection({ target, remain, savedAmount, savedBoxId }: CashBoxSectionProps) {
  const saved: CashForm = {
    savedAmount,
    savedBoxId,
    amount: savedAmount ? String(savedAmount) : '',
    boxId: savedBoxId,
  };
  const [form, setForm] = useState(saved);
  // Setting state while rendering makes React render again with the new form before it shows the
  // old one. The new form holds the current saved values, so the condition is then false and the
  // loop ends. Other renders leave the user's input alone.
  if (form.savedAmount !== savedAmount || form.savedBoxId !== savedBoxId) setForm(saved);

  const [isRemoving, setIsRemoving] = useState(false);
  const boxes = useCashBoxes();
  const saving = useSaveCashBox(target, savedAmount, 'ثبت پرداخت نقدی');
  // Separate from saving, so that a failed removal appears in the sheet and not next to the form.
  const removal = useSaveCashBox(target, savedAmount, 'حذف پرداخت نقدی', {
    onDone: () => setIsRemoving(false),
    isShown: isRemoving,
  });

  const { orderHeaderId } = target;
  // The new amount replaces the saved one, so the saved one counts as unpaid here.
  const ownRemain = remain + savedAmount;
  // With 300 unpaid and 200 saved, ownRemain is 500, which an untouched whole-remainder amount
  // resolves to.
  const cash = amountText(form.amount, ownRemain);
  const options = boxes.data ?? [];
  const boxId = chosenOrOnly(form.boxId, options);
  // Falsy until both an amount and a box are there, which disables the save button. It uses the
  // resolved boxId, the same one the field shows, and not form.boxId.
  const body = cash && boxId && { cash, receiptCashDetailId: boxId, orderHeaderId };

  return (
    <>
      <FieldsLock isLocked={saving.isBusy}>
        <AmountField
          testID="input-cash-amount"
          label="مبلغ نقدی"
          value={form.amount}
          remain={ownRemain}
          onChange={amount => setForm(last => ({ ...last, amount }))}
        />
        <SelectField
          testID="select-cash-box"
          label="صندوق"
          required
          placeholder="انتخاب صندوق"
          options={options}
          value={boxId}
          onChange={chosen => setForm(last => ({ ...last, boxId: chosen }))}
          {...choicesState(boxes)}
        />
      </FieldsLock>
      <DraftActions
        testID="cash-box"
        canSave={!!body}
        saving={saving}
        onSave={() => body && void saving.run(body)}
        discardLabel="حذف"
        onDiscard={savedAmount && savedBoxId ? () => setIsRemoving(true) : undefined}
      />
      <RemovalSheet
        testID="cash-box-delete"
        visible={isRemoving}
        noun="پرداخت نقدی"
        change={removal}
        onConfirm={() => void removal.run({ cash: 0, orderHeaderId })}
        onClose={() => setIsRemoving(false)}
      />
    </>
  );
}
