/*
 * Holds the form for a new voucher payment: amount, tracking number and receiving bank account.
 * The request body is derived from these on each render, and exists only when all three are filled
 * in, which is also what enables saving. Saving first freezes the amount and then hands the body
 * to `useAddPayment`, whose busy state locks the fields.
 */
import { useState } from 'react';

import { isolateCode } from '@/core/format/digits';
import { formatCode, MISSING } from '@/core/format/money';
import { SelectField } from '@/design';
import { choicesState, FieldsLock } from '@/patterns';

import { chosenOrOnly } from '../../choices';
import { useBankAccounts } from '../queries';
import type { AccountChoice, PaymentTarget } from '../records';
import { AmountField } from './AmountField';
import { DraftActions } from './DraftActions';
import type { DraftEnds } from './PaymentList';
import { TrackingField } from './TrackingField';
import { useAddPayment } from './useAddPayment';
import { useDraftAmount } from './useDraftAmount';

interface VoucherDraftProps extends DraftEnds {
  target: PaymentTarget;
  remain: number;
}

export function VoucherDraft({ target, remain, onSaved, onDiscard }: VoucherDraftProps) {
  const { amount, field, hold } = useDraftAmount(remain);
  const [voucherDesc, setVoucherDesc] = useState('');
  // Holds only what the user picked. The account in effect is derived below, so it follows the
  // options as they load.
  const [chosen, setChosen] = useState<string | null>(null);
  const accounts = useBankAccounts();
  const adding = useAddPayment('voucher', target, onSaved);

  const options = accounts.data ?? [];
  const ownerBankDetailId = chosenOrOnly(chosen, options);
  const account = options.find(({ value }) => value === ownerBankDetailId);
  // The chain stops at the first empty value, so with an amount but no tracking number `body` is
  // an empty string, not an object. Both `save` and `canSave` rely on that being falsy.
  const body = amount &&
    voucherDesc &&
    ownerBankDetailId && {
      orderPaymentTermId: target.orderPaymentId,
      amount,
      voucherDesc,
      ownerBankDetailId,
    };

  function save() {
    // This check also narrows the type, so that `adding.save` gets a complete body.
    if (!body) return;
    // `body` was built before this call, so holding affects only what the field shows from now on,
    // not what is sent.
    hold();
    adding.save(body);
  }

  return (
    <>
      <FieldsLock isLocked={adding.isBusy}>
        <AmountField testID="input-voucher-amount" label="مبلغ" {...field} />
        <TrackingField testID="input-voucher-tracking" value={voucherDesc} onChange={setVoucherDesc} />
        <SelectField
          testID="select-voucher-account"
          label="حساب بانکی"
          required
          placeholder="انتخاب حساب"
          options={options}
          value={ownerBankDetailId}
          hint={account && numbersOf(account)}
          onChange={setChosen}
          {...choicesState(accounts)}
        />
      </FieldsLock>
      <DraftActions
        testID="voucher-draft"
        canSave={!!body}
        saving={adding}
        onSave={save}
        onDiscard={onDiscard}
      />
    </>
  );
}

function numbersOf({ sheba, cardNo, accountNo }: AccountChoice): string {
  return `شبا: ${isolateCode(sheba) || MISSING} · کارت: ${formatCode(cardNo)} · حساب: ${formatCode(accountNo)}`;
}
