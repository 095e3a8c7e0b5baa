/*
 * Holds the choices that decide which sale form is shown: the sale type, the customer kind, and
 * whether the buyer exists or is new. A change to one of them builds a new starting form and
 * remounts `SaleForm` through its key, which drops what was typed. If the check of a walk-in
 * number finds fixed buyers, they come up here and open a sheet, from which the sale can go on
 * with one of them.
 */
import { useState } from 'react';

import { FormSection, Screen, ScreenHeader, SegmentedControl } from '@/design';
import { SheetSlot, useMoves } from '@/patterns';

import { customerKindOf } from '../buyers/rules';
import type { BuyerLovEntry } from '../records';
import { SaleGate } from '../SaleGate';
import { useSaleKind } from '../SaleKindProvider';
import { FIRST_FORM, type NewSaleForm } from './form';
import { SaleForm } from './SaleForm';
import { WalkInMatchesSheet } from './WalkInMatchesSheet';

/**
 * `as const` keeps the values as literal types, so a chosen segment fits `saleType` without a
 * cast.
 */
const SALE_TYPES = [
  { value: 'walkIn', label: 'گذری' },
  { value: 'fixed', label: 'ثابت' },
] as const;

const CUSTOMER_KINDS = [
  { value: 'private', label: 'حقیقی' },
  { value: 'juridical', label: 'حقوقی' },
] as const;

/** A sale begins with the choice of its buyer. The lines are added in the editor. */
export function NewSaleScreen() {
  // `NewSale` is a component of its own so that its state and hooks start when the gate renders
  // it, not before.
  return (
    <SaleGate>
      <NewSale />
    </SaleGate>
  );
}

function NewSale() {
  const { noun, path } = useSaleKind();
  const { goBack } = useMoves();
  // Holds what the current form began with, not what has been typed since. The live entries are in
  // `SaleForm`.
  const [start, setStart] = useState(FIRST_FORM);
  const [matches, setMatches] = useState<BuyerLovEntry[]>([]);
  const { saleType, kind, buyerMode } = start;
  // Drops the buyer unless `change` brings one, as the change is spread last. The kind survives a
  // switch of the sale type: from a company to walk-in and back, the company form returns.
  const restart = (change: Partial<NewSaleForm>) => setStart({ ...start, buyer: null, ...change });

  // Matches come from a walk-in form, so going to `fixed` changes the key, for example from
  // `walkIn,private,existing` to `fixed,private,existing`. The new form then starts with this
  // buyer. Under an unchanged key it would ignore the new `start`.
  function takeOver(buyer: BuyerLovEntry) {
    setMatches([]);
    restart({ saleType: 'fixed', kind: customerKindOf(buyer), buyerMode: 'existing', buyer });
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
            value={saleType}
            onChange={next => next !== saleType && restart({ saleType: next, buyerMode: 'existing' })}
          />
        </FormSection>
        {saleType === 'fixed' && (
          <FormSection title="نوع مشتری">
            <SegmentedControl
              testID="seg-customer-kind"
              accessibilityLabel="نوع مشتری"
              options={CUSTOMER_KINDS}
              value={kind}
              onChange={next => next !== kind && restart({ kind: next })}
            />
          </FormSection>
        )}
        {/* Each kind of buyer starts with a new form. */}
        <SaleForm
          key={[saleType, kind, buyerMode].join()}
          start={start}
          onRestart={restart}
          onMatches={setMatches}
        />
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
