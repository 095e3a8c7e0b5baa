/*
 * Lets the user pick a registered buyer in a search sheet and shows a summary of the one chosen.
 * The select field serves as a button that opens the sheet. The sheet's choice goes up to the
 * form, and comes back as `buyer` to fill the field and the card. Just the open state of the sheet
 * is kept here.
 */
import { useState } from 'react';

import { formatCode } from '@/core/format/money';
import { useAccess } from '@/core/session/useAccess';
import { AppButton, Card, SelectField } from '@/design';
import { FactRows } from '@/patterns';

import { buyerBalance, buyerLocation, buyerName, buyerTitle, type CustomerKind } from '../buyers/rules';
import type { BuyerLovEntry } from '../records';
import { BuyerSearchSheet } from './BuyerSearchSheet';

/**
 * Whoever lacks this role doesn't get the button for a new customer, and so can't reach that form
 * from here.
 */
const REGISTER_BUYERS = { anyRole: ['CustomerDefinition'] };

interface ExistingBuyerFieldsProps {
  kind: CustomerKind;
  /**
   * Null until a buyer is chosen. A buyer without an id gives the field an empty text instead of
   * null, which keeps «chosen» apart from «not chosen».
   */
  buyer: BuyerLovEntry | null;
  error?: string;
  onSelect: (buyer: BuyerLovEntry) => void;
  onNewBuyer: () => void;
}

export function ExistingBuyerFields({ kind, buyer, error, onSelect, onNewBuyer }: ExistingBuyerFieldsProps) {
  const canRegister = useAccess().can(REGISTER_BUYERS);
  const [isSearching, setIsSearching] = useState(false);
  // Serves both `onOpen` and `onChange`, because the field has no options of its own. For the same
  // reason it needs `valueLabel` to show the buyer's title.
  const search = () => setIsSearching(true);

  // Closes the sheet as well, since `onSelect` tells the form about the buyer but can't reach this
  // state.
  function select(found: BuyerLovEntry) {
    setIsSearching(false);
    onSelect(found);
  }

  return (
    <>
      <SelectField
        testID="select-new-sale-buyer"
        label={kind === 'private' ? 'مشتری حقیقی' : 'شرکت'}
        placeholder="انتخاب مشتری"
        options={[]}
        value={buyer && (buyer.shopNetworkId ?? '')}
        valueLabel={buyer ? buyerTitle(kind, buyer) : undefined}
        onOpen={search}
        onChange={search}
        error={error}
        required
      />
      {buyer && (
        <Card testID="new-sale-buyer-summary">
          <FactRows
            facts={[
              { label: 'نام:', value: buyerName(kind, buyer) },
              { label: 'کد تفصیلی:', value: formatCode(buyer.detailCode) },
              { label: 'موبایل:', value: formatCode(buyer.mobileNumber) },
              { label: 'شهر:', value: buyerLocation(buyer, '، ') },
              { label: 'آدرس:', value: buyer.address },
              { label: 'مانده:', value: buyerBalance(buyer) },
            ]}
          />
        </Card>
      )}
      {canRegister && (
        <AppButton testID="btn-new-customer" title="مشتری جدید" variant="secondary" onPress={onNewBuyer} />
      )}
      <BuyerSearchSheet
        visible={isSearching}
        kind={kind}
        selectedId={buyer?.shopNetworkId}
        onSelect={select}
        onClose={() => setIsSearching(false)}
      />
    </>
  );
}
