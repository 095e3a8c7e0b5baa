import { memo } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { AppText, Badge } from '@/design';
import { PressableCard } from '@/patterns';

import type { OwnerSource } from './rules';
import { PartnerHeadline } from '../parts/PartnerHeadline';

interface VendorCardProps {
  row: OwnerSource;
  onPress: (row: OwnerSource) => void;
}

export const VendorCard = memo(function VendorCard({ row, onPress }: VendorCardProps) {
  const { detailCode, purchaseCommissionPercent: commission } = row;
  const title = row.ownerSourceName || MISSING;
  const terms = [
    detailCode != null && `کد تفصیلی ${detailCode}`,
    commission != null && `کمیسیون ${commission}٪`,
  ].filter(Boolean);
  return (
    <PressableCard testID={`vendor-card-${row.ownerSourceId}`} label={title} onPress={() => onPress(row)}>
      <PartnerHeadline title={title} isActive={!!row.isActive} />
      {!!row.nickName && (
        <AppText variant="caption" tone="muted">
          {row.nickName}
        </AppText>
      )}
      {terms.length > 0 && (
        <AppText variant="caption" tone="muted">
          {toPersianDigits(terms.join(' | '))}
        </AppText>
      )}
      {!!row.isBuyerSelectable && <Badge label="قابل انتخاب توسط مشتری" tone="info" />}
    </PressableCard>
  );
});
