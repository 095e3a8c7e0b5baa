/*
 * Reads the state changes of one order and shows them as a timeline in a card.
 */
import { Card, StatusHistory } from '@/design';
import { Answer } from '@/patterns';

import { useStateHistory } from '../queries';
import { historyEntries } from './rules';

export function HistoryTab({ id }: { id: string }) {
  const history = useStateHistory(id);
  // While there is no data, the length is `undefined` and not 0, so the card calls the history
  // empty only after an answer without rows.
  return (
    <Card
      testID="card-order-history"
      title="تاریخچه وضعیت"
      isEmpty={history.data?.length === 0}
      emptyMessage="تغییر وضعیتی ثبت نشده است."
    >
      <Answer read={history} heights={[140]} canRetryForbidden failureText="دریافت تاریخچه وضعیت انجام نشد.">
        {rows => <StatusHistory testID="order-history" entries={historyEntries(rows)} />}
      </Answer>
    </Card>
  );
}
