/*
 * Draws the counts of an activity mix as donut slices, with their sum in the centre. A missing
 * count becomes 0, and the card is empty when no slice is above 0, so a list of zeros looks like
 * no list.
 */
import { Card, DonutChart } from '@/design';

import type { MixEntry } from '../records';
import { count, nameOf, sumOf } from '../rules';

export function ActivityMixWidget({ entries }: { entries: MixEntry[] }) {
  const slices = entries.map(entry => ({
    key: entry.key,
    label: nameOf(entry.title),
    value: entry.count ?? 0,
  }));
  return (
    <Card
      testID="widget-activity-mix"
      title="ترکیب فعالیت‌ها"
      isEmpty={!slices.some(({ value }) => value > 0)}
    >
      <DonutChart
        slices={slices}
        formatValue={count}
        centerLabel={count(sumOf(slices, ({ value }) => value))}
        centerCaption="عملیات"
      />
    </Card>
  );
}
