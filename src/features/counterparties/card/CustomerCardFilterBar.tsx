/*
 * Offers the ledger's two filters: role chips, which report a change at once, and a sheet for the
 * period, which opens from the filter button. The parent owns both values and receives changes
 * through the callbacks. Only whether the sheet is open is kept here.
 */
import { useState } from 'react';

import { useToday } from '@/core/device/useToday';
import { ChipGroup, type ChipOption } from '@/design';
import { FilterRow, FilterSlot } from '@/patterns';

import { CustomerCardRangeSheet } from './CustomerCardRangeSheet';
import { type CardPeriod, datesOf } from './period';

interface CustomerCardFilterBarProps {
  period: CardPeriod;
  onPeriodChange: (period: CardPeriod) => void;
  roleOptions: readonly ChipOption<number>[];
  role: number;
  onRoleChange: (role: number) => void;
}

export function CustomerCardFilterBar({
  period,
  onPeriodChange,
  roleOptions,
  role,
  onRoleChange,
}: CustomerCardFilterBarProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const close = () => setIsChoosing(false);
  // Used only for the filter count. The fiscal year yields two nulls and counts as no filter,
  // while a custom period with a single date already counts as 1.
  const { fromDate, toDate } = datesOf(period, useToday());
  return (
    <>
      <FilterRow
        testID="btn-customer-card-filters"
        count={fromDate || toDate ? 1 : 0}
        onPress={() => setIsChoosing(true)}
      >
        <ChipGroup
          testID="customer-card-role"
          accessibilityLabel="نقش گردش حساب"
          options={roleOptions}
          value={role}
          onChange={onRoleChange}
        />
      </FilterRow>
      <FilterSlot isOpen={isChoosing} value={period} onApply={onPeriodChange} onClose={close}>
        {sheet => <CustomerCardRangeSheet {...sheet} />}
      </FilterSlot>
    </>
  );
}
