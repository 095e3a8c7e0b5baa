/*
 * Shows one buyer as a pressable card with title, mobile number and a line of place and grade.
 * Pressing it hands the whole row back to the parent.
 */
import { formatCode, MISSING } from '@/core/format/money';
import { AppText } from '@/design';
import { PressableCard } from '@/patterns';

import { PartnerHeadline } from '../parts/PartnerHeadline';
import { type Buyer, buyerTitleOf } from './rules';

interface BuyerCardProps {
  row: Buyer;
  onPress: (row: Buyer) => void;
}

export function BuyerCard({ row, onPress }: BuyerCardProps) {
  const title = buyerTitleOf(row);
  // Empty parts are dropped before joining, so a missing city gives "province | grade" without a
  // stray separator. With no part left, `MISSING` is shown. An absent `isActive` counts as
  // inactive.
  return (
    <PressableCard testID={`buyer-card-${row.shopId}`} label={title} onPress={() => onPress(row)}>
      <PartnerHeadline title={title} isActive={!!row.isActive} />
      <AppText variant="caption" tone="secondary">
        {formatCode(row.mobileNumber)}
      </AppText>
      <AppText variant="caption" tone="muted">
        {[row.province, row.city, row.shopGrade].filter(Boolean).join(' | ') || MISSING}
      </AppText>
    </PressableCard>
  );
}
