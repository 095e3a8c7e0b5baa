/*
 * Shows the facts and the amounts of an order in two cards; `summaryLines` and `amountLines`
 * decide the labels, order and values.
 */
import { Card } from '@/design';
import { KeyValues } from '@/patterns';

import type { OrderTrackingRow } from '../rules';
import { amountLines, summaryLines } from './rules';

export function SummaryTab({ row }: { row: OrderTrackingRow }) {
  return (
    <>
      <Card testID="card-order-summary" title="خلاصه">
        <KeyValues rows={summaryLines(row)} />
      </Card>
      <Card testID="card-order-amounts" title="مبالغ">
        <KeyValues rows={amountLines(row)} />
      </Card>
    </>
  );
}
