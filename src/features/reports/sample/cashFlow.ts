/*
 * Builds the sample answer of the cash flow report from the open items of the sample customers and
 * suppliers. `bucketsOf` sorts the items into one past bucket, one per Jalali month and one for
 * everything later; `cashFlowAnswer` then derives the summary from those buckets. The order of the
 * buckets is a contract between the two: the past comes first and the rest beyond the window last.
 */
import { addMonths, differenceInCalendarMonths, format } from 'date-fns-jalali';

import { suppliers } from '@/features/sampleBusiness/businesses';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';
import {
  chequeItemsOf,
  debtsTo,
  type OpenItem,
  openItemsOf,
  totalOf,
} from '@/features/sampleBusiness/living/openItems';
import { columnsOf, dayText, moneyText, withTexts } from '@/features/sampleBusiness/serverTexts';

import { type CashFlowBucket, DEFAULT_MONTHS, FIELD_LABELS } from '../cashFlow/rules';

const MOST_MONTHS = 60;

export function cashFlowAnswer(asked: number | undefined) {
  // Keeps the window between 1 and 60 months, with the default when nothing is asked: 0 becomes 1
  // and 100 becomes 60.
  const monthCount = Math.min(Math.max(asked ?? DEFAULT_MONTHS, 1), MOST_MONTHS);
  const list = bucketsOf(monthCount);
  // The list always has the past, at least one month and the last bucket, so `past` and `last`
  // exist. `future` includes the bucket beyond the window, and so do the future totals.
  const [past, ...future] = list;
  const last = list[list.length - 1];
  const futureTotal = (field: 'receivableAmount' | 'payableAmount') =>
    future.reduce((sum, bucket) => sum + bucket[field], 0);

  const summary = {
    asOfDateStr: dayText(new Date()),
    monthCount,
    overdueReceivableStr: moneyText(past.receivableAmount),
    overduePayableStr: moneyText(past.payableAmount),
    futureReceivableStr: moneyText(futureTotal('receivableAmount')),
    futurePayableStr: moneyText(futureTotal('payableAmount')),
    finalBalanceWithPastStr: moneyText(last.cumulativeWithPast),
    finalBalanceFutureOnlyStr: moneyText(last.cumulativeFutureOnly),
    hasBeyondWindowItems: last.receivableAmount > 0 || last.payableAmount > 0,
    payableIsGross: true,
    payableNote: 'پرداخت‌های جزئی روی اسناد خرید هنوز از این مبالغ کم نشده است.',
  };
  return { header: { list: [summary], meta: [] }, meta: columnsOf(FIELD_LABELS), list };
}

function bucketsOf(monthCount: number): CashFlowBucket[] {
  const today = new Date();
  const receivables = allCustomers().flatMap(customer => [
    ...openItemsOf(customer),
    ...chequeItemsOf(customer),
  ]);
  const payables = suppliers.flatMap(debtsTo);
  // Gives the index of an item's bucket in `periods`. With 3 months, an overdue item gets 0, one
  // due later this month 1, one due two months ahead 3, and anything three or more months ahead is
  // capped at 4, the last bucket.
  const placeOf = ({ overdueDays, dueDate }: OpenItem) =>
    overdueDays > 0 ? 0 : 1 + Math.min(differenceInCalendarMonths(new Date(dueDate), today), monthCount);

  // The entries must stay in line with `placeOf`: index 0 is the past, 1 to `monthCount` are
  // months starting with the current one, and the next is the rest.
  const periods = [
    { bucketKey: 'past', bucketLabel: 'سررسید گذشته', isPast: true },
    ...Array.from({ length: monthCount }, (_, ahead) => addMonths(today, ahead)).map(day => ({
      bucketKey: format(day, 'yyyyMM'),
      bucketLabel: format(day, 'MMMM yyyy'),
    })),
    { bucketKey: 'beyond', bucketLabel: 'پس از بازه', isBeyondWindow: true },
  ];
  // Receivables minus payables over all items whose place passes the test; a negative result means
  // that more goes out than comes in.
  const netOf = (isWithin: (place: number) => boolean) =>
    totalOf(receivables.filter(item => isWithin(placeOf(item)))) -
    totalOf(payables.filter(item => isWithin(placeOf(item))));

  // The index serves as both `sortOrder` and the place to match. The running balances count all
  // places up to this one, and the second leaves out place 0, the overdue items.
  return periods.map((period, sortOrder) => {
    const [coming, going] = [receivables, payables].map(items =>
      items.filter(item => placeOf(item) === sortOrder),
    );
    return {
      ...period,
      sortOrder,
      receivableCount: coming.length,
      payableCount: going.length,
      ...withTexts({
        receivableAmount: totalOf(coming),
        payableAmount: totalOf(going),
        netAmount: totalOf(coming) - totalOf(going),
        cumulativeWithPast: netOf(place => place <= sortOrder),
        cumulativeFutureOnly: netOf(place => place > 0 && place <= sortOrder),
      }),
    };
  });
}
