/*
 * Shows one supplier as a card that can be pressed, and hands its whole row back to the list on a
 * press.
 */
import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { AppText, Badge } from '@/design';
import { Caption, PressableCard } from '@/patterns';

import { PartnerHeadline } from '../parts/PartnerHeadline';
import type { OwnerSource } from './rules';

interface VendorCardProps {
  row: OwnerSource;
  onPress: (row: OwnerSource) => void;
}

export function VendorCard({ row, onPress }: VendorCardProps) {
  const { detailCode, purchaseCommissionPercent: commission } = row;
  const title = row.ownerSourceName || MISSING;
  // The checks are against null, so a commission of 0 still shows, while a missing value drops out
  // with its label. Digits turn Persian only after the parts are joined, which covers the code and
  // the commission in one step.
  const terms = [
    detailCode != null && `کد تفصیلی ${isolateCode(detailCode)}`,
    commission != null && `کمیسیون ${commission}٪`,
  ].filter(Boolean);
  return (
    <PressableCard testID={`vendor-card-${row.ownerSourceId}`} label={title} onPress={() => onPress(row)}>
      <PartnerHeadline title={title} isActive={!!row.isActive} />
      <Caption text={row.nickName} />
      {terms.length > 0 && (
        <AppText variant="caption" tone="muted">
          {toPersianDigits(terms.join(' | '))}
        </AppText>
      )}
      {!!row.isBuyerSelectable && <Badge label="قابل انتخاب توسط مشتری" tone="info" />}
    </PressableCard>
  );
}
