import { useState } from 'react';

import { AppButton, FormSection, InlineMessage, Screen, ScreenHeader, SegmentedControl } from '@/design';
import { SheetSlot, useMoves } from '@/patterns';

import type { CustomerEntries } from './CustomerField';
import { DeliveryFields } from './DeliveryFields';
import { ExistingBuyerFields } from './ExistingBuyerFields';
import { BLANK_ENTRIES, FIRST_FORM, type NewSaleForm, validate } from './form';
import { NewBuyerFields } from './NewBuyerFields';
import { useDeliveryChoices } from './useDeliveryChoices';
import { useOpenSale } from './useOpenSale';
import { WalkInFields } from './WalkInFields';
import { WalkInMatchesSheet } from './WalkInMatchesSheet';
import { customerKindOf, DEFAULT_DELIVERY } from '../buyers/rules';
import type { BuyerLovEntry } from '../records';
import { SaleGate } from '../SaleGate';
import { useSaleKind } from '../SaleKindProvider';

const SALE_TYPES = [
  { value: 'walkIn', label: 'گذری' },
  { value: 'fixed', label: 'ثابت' },
] as const;

const CUSTOMER_KINDS = [
  { value: 'private', label: 'حقیقی' },
  { value: 'juridical', label: 'حقوقی' },
] as const;

/** A sale begins with its buyer; the lines follow in the editor. */
export function NewSaleScreen() {
  return (
    <SaleGate>
      <NewSale />
    </SaleGate>
  );
}

function NewSale() {
  const { noun, service, path } = useSaleKind();
  const { goBack } = useMoves();
  const [entered, setEntered] = useState(FIRST_FORM);
  const [matches, setMatches] = useState<BuyerLovEntry[]>([]);
  const choices = useDeliveryChoices(entered);
  const sale = useOpenSale(setMatches);

  const form = { ...entered, delivery: choices.delivery };
  const errors = form.isSubmitted ? validate(form) : {};
  const isFixed = form.saleType === 'fixed';
  const isNewBuyer = isFixed && form.buyerMode === 'new';

  const edit = (change: Partial<NewSaleForm>) => setEntered(last => ({ ...last, ...change }));
  const entries: CustomerEntries = {
    values: form.values,
    errors,
    isReadOnly: sale.isBusy,
    onChange: change => setEntered(last => ({ ...last, values: { ...last.values, ...change } })),
  };

  function restart(change: Partial<NewSaleForm>) {
    sale.forgetFailure();
    edit({ ...BLANK_ENTRIES, ...change });
  }

  function takeOver(buyer: BuyerLovEntry) {
    setMatches([]);
    restart({ saleType: 'fixed', kind: customerKindOf(buyer), buyerMode: 'existing', buyer });
  }

  function submit() {
    edit({ isSubmitted: true });
    if (Object.keys(validate(form)).length === 0) void sale.open(form);
  }

  return (
    <>
      <ScreenHeader
        testID="header-new-sale"
        title={`فروش جدید ${noun}`}
        subtitle="مشتری را انتخاب یا ثبت کنید؛ اقلام در صفحهٔ بعد افزوده می‌شوند."
        onBack={() => goBack(path())}
      />
      <Screen testID="screen-new-sale" insetTop={false}>
        <FormSection title="نوع فروش">
          <SegmentedControl
            testID="seg-sale-type"
            accessibilityLabel="نوع فروش"
            options={SALE_TYPES}
            value={form.saleType}
            onChange={saleType => saleType !== form.saleType && restart({ saleType, buyerMode: 'existing' })}
          />
        </FormSection>
        {isFixed ? (
          <>
            <FormSection title="نوع مشتری">
              <SegmentedControl
                testID="seg-customer-kind"
                accessibilityLabel="نوع مشتری"
                options={CUSTOMER_KINDS}
                value={form.kind}
                onChange={kind => kind !== form.kind && restart({ kind })}
              />
            </FormSection>
            {isNewBuyer ? (
              <NewBuyerFields kind={form.kind} entries={entries} />
            ) : (
              <ExistingBuyerFields
                kind={form.kind}
                buyer={form.buyer}
                error={errors.buyer}
                onSelect={buyer => edit({ buyer, delivery: DEFAULT_DELIVERY })}
                onNewBuyer={() => restart({ buyerMode: 'new' })}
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
            disabled={sale.isBusy}
            onPress={() => restart({ buyerMode: 'existing' })}
          />
        )}
      </Screen>
      <SheetSlot sheet={matches.length > 0 && matches}>
        {(shown, visible) => (
          <WalkInMatchesSheet
            visible={visible}
            matches={shown}
            onTakeOver={takeOver}
            onClose={() => setMatches([])}
          />
        )}
      </SheetSlot>
    </>
  );
}
