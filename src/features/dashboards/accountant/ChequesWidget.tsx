/*
 * Lists upcoming cheques in a card, one row for each in the order received, with the amount both
 * in display form and in the `review` form. The badge is red when the state title contains the
 * word for "returned", so rewording that title changes the colour.
 */
import { Badge, Card, RankedList, useMoneyFormat } from '@/design';

import { digits, nameOf } from '../rules';
import type { UpcomingCheque } from './rules';

/**
 * `chequeId` is the row key and must be unique within the list.
 */
export function ChequesWidget({ cheques }: { cheques: UpcomingCheque[] }) {
  const { display, review } = useMoneyFormat();
  return (
    <Card testID="widget-cheques" title="چک‌های نزدیک" live isEmpty={cheques.length === 0}>
      <RankedList
        rows={cheques.map(({ chequeId, counterparty, chequeSerial, dueDateStr, amount, stateTitle }) => ({
          key: chequeId,
          title: nameOf(counterparty),
          subtitle: `سریال ${digits(chequeSerial)} · سررسید ${digits(dueDateStr)}`,
          value: display(amount),
          valueFull: review(amount),
          valueNote: 'ریال',
          trailing: stateTitle && (
            <Badge label={stateTitle} tone={stateTitle.includes('برگشت') ? 'danger' : 'info'} />
          ),
        }))}
      />
    </Card>
  );
}
