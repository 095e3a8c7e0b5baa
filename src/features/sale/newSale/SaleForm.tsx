/*
 * Keeps the live entries of one new sale and shows the fields for its kind of buyer. Entries go
 * through the delivery choices, which yield the delivery that is really possible. The completed
 * form is what the fields show, what is validated and what is sent. Submitting marks the form as
 * submitted and opens the sale if no check fails. Switching between an existing and a new buyer
 * goes to the parent, which mounts a fresh form.
 */
import { useState } from 'react';

import { AppButton, InlineMessage } from '@/design';
import { FieldsLock } from '@/patterns';

import { DEFAULT_DELIVERY } from '../buyers/rules';
import type { BuyerLovEntry } from '../records';
import { useSaleKind } from '../SaleKindProvider';
import type { CustomerEntries } from './CustomerField';
import { DeliveryFields } from './DeliveryFields';
import { ExistingBuyerFields } from './ExistingBuyerFields';
import { type NewSaleForm, validate } from './form';
import { NewBuyerFields } from './NewBuyerFields';
import { useDeliveryChoices } from './useDeliveryChoices';
import { useOpenSale } from './useOpenSale';
import { WalkInFields } from './WalkInFields';

interface SaleFormProps {
  /**
   * Read on mount only. A later change has no effect unless the parent also changes the key.
   */
  start: NewSaleForm;
  onRestart: (change: Partial<NewSaleForm>) => void;
  /** Called with the fixed buyers who have the walk-in buyer's number. */
  onMatches: (matches: BuyerLovEntry[]) => void;
}

export function SaleForm({ start, onRestart, onMatches }: SaleFormProps) {
  const { service } = useSaleKind();
  // Keeps the delivery as entered, which may name a source that is no longer offered.
  const [entered, setEntered] = useState(start);
  const choices = useDeliveryChoices(entered);
  const sale = useOpenSale(onMatches);

  // With one warehouse `w` and none picked, `entered` holds null but `form` holds `w`, so the
  // warehouse check passes. Validating or sending `entered` instead would miss it.
  const form = { ...entered, delivery: choices.delivery };
  // Worked out again on each render, so after the first press a message disappears as soon as its
  // field is right.
  const errors = form.isSubmitted ? validate(form) : {};
  const isFixed = form.saleType === 'fixed';
  const isNewBuyer = isFixed && form.buyerMode === 'new';

  // Builds on the latest state, so that two changes before the next render are both kept. A new
  // buyer comes with the default delivery, because the warehouse and source belonged to the buyer
  // before.
  const edit = (change: Partial<NewSaleForm>) => setEntered(last => ({ ...last, ...change }));
  const entries: CustomerEntries = {
    values: form.values,
    errors,
    // Merges one level deeper than `edit`, which would replace all the values with the one that
    // changed.
    onChange: change => setEntered(last => ({ ...last, values: { ...last.values, ...change } })),
  };

  // Validates the form itself, because on the first press `errors` is still empty: this render was
  // made before `isSubmitted` was set.
  function submit() {
    edit({ isSubmitted: true });
    if (Object.keys(validate(form)).length === 0) void sale.open(form);
  }

  return (
    <FieldsLock isLocked={sale.isBusy}>
      {isFixed ? (
        <>
          {isNewBuyer ? (
            <NewBuyerFields kind={form.kind} entries={entries} />
          ) : (
            <ExistingBuyerFields
              kind={form.kind}
              buyer={form.buyer}
              error={errors.buyer}
              onSelect={buyer => edit({ buyer, delivery: DEFAULT_DELIVERY })}
              onNewBuyer={() => onRestart({ buyerMode: 'new' })}
            />
          )}
          {!service && (
            <DeliveryFields
              form={form}
              choices={choices}
              error={errors.warehouseId}
              onChange={delivery => edit({ delivery })}
            />
          )}
        </>
      ) : (
        <WalkInFields entries={entries} />
      )}
      {Object.keys(errors).length > 0 && (
        <InlineMessage tone="danger" text="خانه‌های مشخص‌شده را کامل کنید." />
      )}
      {!!sale.message && <InlineMessage testID="new-sale-error" tone="danger" text={sale.message} />}
      <AppButton
        testID="btn-new-sale-submit"
        title="ثبت و افزودن اقلام"
        loading={sale.isBusy}
        onPress={submit}
      />
      {isNewBuyer && (
        <AppButton
          testID="btn-new-sale-back"
          title="بازگشت به انتخاب مشتری"
          variant="secondary"
          onPress={() => onRestart({ buyerMode: 'existing' })}
        />
      )}
    </FieldsLock>
  );
}
