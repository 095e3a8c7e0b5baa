/*
 * Shows open debt split by age as a row of tiles, with item counts in the subtitle. If
 * aging.isAvailable is falsy, both give way to a note, while ledgerVsItemsNote is passed on either
 * way.
 */
import { Card, StatTiles } from '@/design';

import { countOf, moneyOf } from '../display';
import { Note } from '../parts/Note';
import type { CardAging } from '../records';

/**
 * The const assertion keeps each field a literal type, so that the Val name built from it below
 * can be checked against CardAging.
 */
const BUCKETS = [
  { key: 'notDue', label: 'جاری (سررسید نشده)', field: 'notDue', tone: 'info' },
  { key: 'd1to30', label: '۱ تا ۳۰ روز', field: 'bucket1To30', tone: 'warning' },
  { key: 'd31to60', label: '۳۱ تا ۶۰ روز', field: 'bucket31To60', tone: 'danger' },
  { key: 'd60plus', label: 'بیش از ۶۰ روز', field: 'bucket60Plus', tone: 'danger' },
] as const;

export function CustomerCardAgingCard({ aging }: { aging: CardAging }) {
  const counts = [
    `${countOf(aging.itemCount)} قلم باز`,
    `${countOf(aging.overdueCount)} قلم سررسیدگذشته`,
    `بیشترین تأخیر ${countOf(aging.maxOverdueDays)} روز`,
  ];
  // For 'bucket1To30' the tile's value comes from aging.bucket1To30 and aging.bucket1To30Val. The
  // field name itself is left out of the tile.
  const tiles = BUCKETS.map(({ field, ...tile }) => ({
    ...tile,
    value: moneyOf(aging[field], aging[`${field}Val`]),
    unit: 'ریال',
  }));

  return (
    <Card
      testID="customer-card-aging"
      title="بدهی‌های سررسیدشده / نشده"
      subtitle={aging.isAvailable ? counts.join(' · ') : undefined}
    >
      {aging.isAvailable ? (
        <StatTiles testID="customer-card-aging-tiles" tiles={tiles} />
      ) : (
        <Note text="منبع سن بدهی خوانده نشد." />
      )}
      <Note text={aging.ledgerVsItemsNote} />
    </Card>
  );
}
