/*
 * Shows the state changes of one requisition as a timeline in a card. The same query feeds the
 * card's empty message and `Answer`. While the query has no data, the card doesn't count as empty.
 */
import { historyEntryOf } from '@/core/server/stateHistory';
import { Card, StatusHistory, type StatusHistoryEntry } from '@/design';
import { Answer } from '@/patterns';

import { useRequisitionStateHistory } from './queries';
import type { RequisitionStateHistoryRow } from './records';

export function RequisitionHistoryCard({
  requisitionHeaderId,
  testID,
}: {
  requisitionHeaderId: string;
  testID: string;
}) {
  const history = useRequisitionStateHistory(requisitionHeaderId);
  return (
    <Card
      title="تاریخچه وضعیت"
      isEmpty={history.data?.length === 0}
      emptyMessage="تغییر وضعیتی ثبت نشده است."
      testID={testID}
    >
      <Answer read={history} heights={[140]} failureText="دریافت تاریخچه وضعیت انجام نشد.">
        {rows => <StatusHistory entries={rows.map(entryOf)} testID={`${testID}-timeline`} />}
      </Answer>
    </Card>
  );
}

function entryOf(row: RequisitionStateHistoryRow, place: number): StatusHistoryEntry {
  // `||` makes an empty `actorText` fall back to `changeUserName` too. The override must follow
  // the spread, or the row's own name would win.
  return historyEntryOf({ ...row, changeUserName: row.actorText || row.changeUserName }, place);
}
