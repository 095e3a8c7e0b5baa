/*
 * Shows one buyer found by the search as a selectable row, using the buyer rules for its texts. It
 * holds no state: the parent decides which row is selected and what a press does.
 */
import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { AppText, Badge } from '@/design';
import { ResultRow } from '@/patterns';

import { buyerBalance, buyerLocation, buyerName, buyerTitle, type CustomerKind } from '../buyers/rules';
import type { BuyerLovEntry } from '../records';

interface BuyerOptionProps {
  kind: CustomerKind;
  buyer: BuyerLovEntry;
  isSelected: boolean;
  onPress: () => void;
}

export function BuyerOption({ kind, buyer, isSelected, onPress }: BuyerOptionProps) {
  // `isolateCode` is applied to the number alone, before the join, so the separator and the
  // location stay outside it. Empty parts are filtered out.
  const contact = [isolateCode(toPersianDigits(buyer.mobileNumber ?? '')), buyerLocation(buyer)]
    .filter(Boolean)
    .join(' | ');
  // The badge needs an explicit false, so a buyer whose `isActive` is absent counts as active
  // here.
  return (
    <ResultRow
      testID={`buyer-option-${buyer.shopNetworkId}`}
      label={buyerName(kind, buyer)}
      isSelected={isSelected}
      onPress={onPress}
    >
      <AppText variant="label" tone={isSelected ? 'accent' : 'primary'}>
        {buyerTitle(kind, buyer)}
      </AppText>
      <AppText variant="caption" tone="secondary">
        {contact}
      </AppText>
      <AppText variant="caption" tone="secondary">
        {buyerBalance(buyer)}
      </AppText>
      {buyer.isActive === false && <Badge label="غیرفعال" tone="danger" />}
    </ResultRow>
  );
}
