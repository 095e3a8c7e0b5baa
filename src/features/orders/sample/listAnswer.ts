/*
 * Answers an order list request from rows held in memory. The rows pass through the date range,
 * then the name search, then the grid's filters, and only at the end is the requested page cut
 * out. The total and the summary are taken from the matches before that cut, so they stay the same
 * from page to page.
 */
import { ORDER_STATE } from '@/core/server/orderStates';
import { serverDay } from '@/features/sampleBusiness/days';
import { gridRows, matchesWords } from '@/features/sampleBusiness/grid';

import type { OrderListRequest } from '../listRequest';
import {
  type FacetOption,
  type OrderListSummary,
  type OrderPage,
  type OrderTrackingRow,
  REQUEST_KIND,
} from '../rules';
import { STUCK_DAYS } from '../tones';

/** Letters that sound alike, so that people mix them up. */
const SOUND_ALIKE = ['سصث', 'زذضظ', 'تط', 'هح', 'قغ', 'اآع', 'یئ'];

/**
 * Replaces each letter with the first one of its group, so both the search text and the name end
 * up in the same spelling: "ط" and "ت" both become "ت". Other letters stay as they are.
 */
function asItSounds(text: string | null | undefined): string {
  return [...(text ?? '')]
    .map(letter => SOUND_ALIKE.find(group => group.includes(letter))?.[0] ?? letter)
    .join('');
}

/**
 * Cuts the time off, so days compare as plain text and both ends of a range are included. A row
 * without a date fails a `fromDate`.
 */
function dayOf({ insertDate }: OrderTrackingRow): string {
  return insertDate?.slice(0, 10) ?? '';
}

/** `rows` are the user's rows of the requested kind, newest first. */
export function listAnswer(rows: readonly OrderTrackingRow[], request: OrderListRequest): OrderPage {
  const { fromDate, toDate, requestKind, agGridRequest, searchText } = request;
  const inRange = rows.filter(
    row => (!fromDate || dayOf(row) >= fromDate) && (!toDate || dayOf(row) <= toDate),
  );
  const words = asItSounds(searchText);
  const named = inRange.filter(row => matchesWords(words, [asItSounds(row.sellerBusinessName)]));
  const matches = gridRows(named, agGridRequest);

  // Leaves out the column's own filter, so choosing one state still shows the other states with
  // their counts. Filters on other columns do apply.
  function facetOf(column: 'orderStateStr' | 'prev'): FacetOption[] {
    const others = Object.entries(agGridRequest.filterModel).filter(([name]) => name !== column);
    const values = gridRows(inRange, { filterModel: Object.fromEntries(others) }).map(
      row => row[column] ?? '',
    );
    return [...new Set(values)].map(value => ({
      value,
      label: value,
      count: values.filter(each => each === value).length,
    }));
  }

  return {
    list: matches.slice(agGridRequest.startRow, agGridRequest.endRow),
    totalRecords: matches.length,
    summary: summaryOf(matches),
    statusOptions: facetOf('orderStateStr'),
    prevOptions: requestKind === REQUEST_KIND.sale ? facetOf('prev') : [],
  };
}

/**
 * Expects all matches, not one page. A missing amount or number of days counts as 0.
 */
function summaryOf(rows: readonly OrderTrackingRow[]): OrderListSummary {
  const netOf = (some: readonly OrderTrackingRow[]) =>
    some.reduce((sum, row) => sum + (row.netAmount ?? 0), 0);
  const invoiced = rows.filter(row => row.orderState === ORDER_STATE.invoice);
  const today = serverDay(0);
  return {
    totalCount: rows.length,
    openCount: rows.filter(row => row.isOpen).length,
    stuckCount: rows.filter(row => (row.daysInCurrentState ?? 0) > STUCK_DAYS).length,
    invoicedCount: invoiced.length,
    canceledCount: rows.filter(row => row.orderState === ORDER_STATE.canceled).length,
    todayCount: rows.filter(row => dayOf(row) === today).length,
    sumNetAmount: netOf(rows),
    invoicedNetAmount: netOf(invoiced),
  };
}
