/*
 * Shows sales by province as bars, with chips that switch the text between share and amount. The
 * rows come from `provinceRows`, which sorts by amount and folds the smaller provinces into one
 * row.
 */
import { useState } from 'react';

import { BarList, Card, ChipGroup, useMoneyFormat } from '@/design';

import { barLengths, nameOf, percent } from '../rules';
import { type ExecutiveDashboardData, provinceRows } from './rules';

const MODES = [
  { value: 'share', label: 'سهم' },
  { value: 'amount', label: 'مبلغ (ریال)' },
] as const;

export function ProvinceWidget({ data }: { data: ExecutiveDashboardData }) {
  const { display, review } = useMoneyFormat();
  const [mode, setMode] = useState<'share' | 'amount'>('share');
  // Five provinces are shown as they are; with 8, the last three are summed and the list has 6
  // rows.
  const rows = provinceRows(data.provinceMix);
  // Measured by share in both modes, so switching changes the text and leaves the bars still.
  const lengths = barLengths(rows.map(({ sharePercent }) => sharePercent));
  return (
    <Card testID="widget-provinces" title="فروش استان‌ها" isEmpty={rows.length === 0}>
      <ChipGroup
        testID="province-mode"
        accessibilityLabel="نمایش بر اساس"
        options={MODES}
        value={mode}
        onChange={setMode}
      />
      <BarList
        items={rows.map(({ key, label, sharePercent, saleAmount }, place) => ({
          key: key ?? nameOf(label),
          label: nameOf(label),
          ...(mode === 'share'
            ? { valueText: percent(sharePercent) }
            : { valueText: display(saleAmount), valueFull: review(saleAmount) }),
          percent: lengths[place],
        }))}
      />
    </Card>
  );
}
