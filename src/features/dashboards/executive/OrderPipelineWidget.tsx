/*
 * Shows orders by state as bars, with chips that switch between the number of orders and their
 * amount. The chosen mode picks the field that is measured, so both the texts and the bar lengths
 * change with it.
 */
import { useState } from 'react';

import { BarList, Card, ChipGroup, useMoneyFormat } from '@/design';

import type { MixEntry } from '../records';
import { barLengths, count, knownEntries, nameOf } from '../rules';
import { PIPELINE_TONES } from './rules';

/**
 * These values double as field names of `MixEntry`, which is what lets `entry[mode]` read the
 * figure.
 */
const MODES = [
  { value: 'count', label: 'تعداد' },
  { value: 'amount', label: 'مبلغ (ریال)' },
] as const;

export function OrderPipelineWidget({ items }: { items: MixEntry[] }) {
  const { display, review } = useMoneyFormat();
  const [mode, setMode] = useState<'count' | 'amount'>('count');
  // The known states are the keys of `PIPELINE_TONES`, which also gives each bar its colour.
  const entries = knownEntries(items, Object.keys(PIPELINE_TONES));
  // Lengths are matched to entries by position, so both must come from the same list in the same
  // order.
  const lengths = barLengths(entries.map(entry => entry[mode]));
  return (
    <Card
      testID="widget-order-pipeline"
      title="وضعیت سفارش‌ها"
      subtitle="وضعیت‌های باز اکنون؛ فاکتور و لغو در بازه"
      live
      isEmpty={entries.length === 0}
    >
      <ChipGroup
        testID="pipeline-mode"
        accessibilityLabel="نمایش بر اساس"
        options={MODES}
        value={mode}
        onChange={setMode}
      />
      <BarList
        items={entries.map((entry, place) => ({
          key: entry.key,
          label: nameOf(entry.title),
          ...(mode === 'count'
            ? { valueText: count(entry.count) }
            : { valueText: display(entry.amount), valueFull: review(entry.amount) }),
          percent: lengths[place],
          tone: PIPELINE_TONES[entry.key],
        }))}
      />
    </Card>
  );
}
