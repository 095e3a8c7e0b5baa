/*
 * Shows one buyer as a selectable row with title, contact line and balance. The texts come from
 * the buyer rules, which take the customer kind where the wording depends on it. The selection
 * belongs to the parent.
 */
import { toPersianDigits } from '@/core/format/digits';
import { AppText, Badge } from '@/design';

import { buyerBalance, buyerLocation, buyerName, buyerTitle, type CustomerKind } from '../buyers/rules';
import { ResultRow } from '../parts/ResultRow';
import type { BuyerLovEntry } from '../records';

interface BuyerCardProps {
  kind: CustomerKind;
  buyer: BuyerLovEntry;
  isSelected: boolean;
  onPress: () => void;
}

export function BuyerCard({ kind, buyer, isSelected, onPress }: BuyerCardProps) {
  // Empty parts are removed before joining, so a buyer without a mobile number shows the location
  // alone, with no stray separator.
  const contact = [toPersianDigits(buyer.mobileNumber ?? ''), buyerLocation(buyer)]
    .filter(Boolean)
    .join(' | ');
  // Only an explicit false brings the badge; an absent `isActive` doesn't. An inactive buyer can
  // still be pressed.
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
