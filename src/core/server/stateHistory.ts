import { type Sparse, textOf } from './records';

/** One state change of an order, or of a warehouse requisition. */
export type StateHistoryRow = Sparse<{
  rowNumber: number;
  stage: string;
  referenceTitle: string;
  fromState: string;
  toState: string;
  changeDateStr: string;
  changeTimeStr: string;
  changeUserName: string;
  reason: string;
}>;

/** The row as the timeline shows it. */
export function historyEntryOf(row: StateHistoryRow, place: number) {
  return {
    id: `${row.rowNumber ?? 'r'}-${place}`,
    stage: textOf(row.stage),
    fromState: textOf(row.fromState),
    toState: textOf(row.toState),
    date: textOf(row.changeDateStr),
    time: textOf(row.changeTimeStr),
    user: textOf(row.changeUserName),
    reference: textOf(row.referenceTitle),
    reason: textOf(row.reason),
  };
}
