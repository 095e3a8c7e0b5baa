/*
 * Draws the split of an amount by method as a donut with the total in its centre, and serves
 * receipts and payments alike.
 */
import { Card, DonutChart, useMoneyFormat } from '@/design';

import type { MixEntry } from '../records';
import { nameOf, sumOf } from '../rules';

interface MethodMixWidgetProps {
  title: string;
  entries: MixEntry[];
  testID: string;
}

/** Receipts or payments by method. */
export function MethodMixWidget({ title, entries, testID }: MethodMixWidgetProps) {
  const { display } = useMoneyFormat();
  // The total also decides emptiness: entries whose amounts add up to 0 show the empty card, not a
  // donut without slices.
  const total = sumOf(entries, ({ amount }) => amount);
  return (
    <Card testID={testID} title={title} isEmpty={total === 0}>
      <DonutChart
        slices={entries.map(entry => ({
          key: entry.key,
          label: nameOf(entry.title),
          value: entry.amount ?? 0,
        }))}
        formatValue={display}
        centerLabel={display(total)}
        centerCaption="ریال"
      />
    </Card>
  );
}
