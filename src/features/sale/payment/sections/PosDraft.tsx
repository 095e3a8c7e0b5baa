/*
 * Collects an amount, a tracking number and a card terminal, and records them as one payment. It
 * shows no errors for missing fields; instead, the save button stays disabled until all three are
 * there. The fields are locked while the payment is being sent.
 */
import { useState } from 'react';

import type { Read } from '@/core/server/read';
import { SelectField } from '@/design';
import { choicesState, FieldsLock } from '@/patterns';

import { chosenOrOnly } from '../../choices';
import type { Choice, PaymentTarget } from '../records';
import { AmountField } from './AmountField';
import { DraftActions } from './DraftActions';
import type { DraftEnds } from './PaymentList';
import { TrackingField } from './TrackingField';
import { useAddPayment } from './useAddPayment';
import { useDraftAmount } from './useDraftAmount';

interface PosDraftProps extends DraftEnds {
  target: PaymentTarget;
  remain: number;
  terminals: Read<Choice[]>;
}

export function PosDraft({ target, remain, terminals, onSaved, onDiscard }: PosDraftProps) {
  const { amount, field, hold } = useDraftAmount(remain);
  const [trackingNumber, setTrackingNumber] = useState('');
  const [chosen, setChosen] = useState<string | null>(null);
  const adding = useAddPayment('pos', target, onSaved);

  const options = terminals.data ?? [];
  // The select shows this resolved id and the body sends it, so the two can't differ even if the
  // user has chosen nothing.
  const detailId = chosenOrOnly(chosen, options);
  // The first empty part ends the chain, so body is either falsy or complete.
  const body = amount &&
    trackingNumber &&
    detailId && { orderPaymentTermId: target.orderPaymentId, trackingNumber, amount, detailId };

  function save() {
    if (!body) return;
    // Comes before the save starts. The body was built during this render, so it keeps the amount
    // the user saw when pressing save.
    hold();
    adding.save(body);
  }

  return (
    <>
      <FieldsLock isLocked={adding.isBusy}>
        <AmountField testID="input-pos-amount" label="مبلغ" {...field} />
        <TrackingField testID="input-pos-tracking" value={trackingNumber} onChange={setTrackingNumber} />
        <SelectField
          testID="select-pos-terminal"
          label="کارتخوان"
          required
          placeholder="انتخاب کارتخوان"
          options={options}
          value={detailId}
          onChange={setChosen}
          {...choicesState(terminals)}
        />
      </FieldsLock>
      <DraftActions testID="pos-draft" canSave={!!body} saving={adding} onSave={save} onDiscard={onDiscard} />
    </>
  );
}
