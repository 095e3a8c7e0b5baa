import { addDays, differenceInCalendarDays } from 'date-fns-jalali';

import { toServerDayStart } from '@/core/format/dates';

import type { SampleCustomer, SampleSupplier } from '../businesses';
import { wholeBy } from '../chance';
import { serverTime } from '../days';
import { allCheques, isUncleared, type LivingCheque } from './chequeBook';
import { balanceOf, ledgerOf } from './ledger';
import { isBilled, type LivingOrder } from './orderBook';
import { paymentsOf } from './paymentBook';

const TERM_DAYS = 30;
const DEBTS_PER_SUPPLIER = 5;
/** The last day of each aging bucket, from "not yet due" on. The last bucket has no end. */
const BUCKET_ENDS = [0, 7, 14, 21, 30, 60];

export interface OpenItem {
  /** Rial. */
  amount: number;
  dueDate: string;
  /** Negative if the amount isn't due yet. */
  overdueDays: number;
  /** The invoice to which the amount belongs. */
  order?: LivingOrder;
}

export function openItem(amount: number, dueDate: string): OpenItem {
  return { amount, dueDate, overdueDays: differenceInCalendarDays(new Date(), new Date(dueDate)) };
}

/** The amounts that the customer still owes; their sum is the balance. Money on account pays the oldest debts first. */
export function openItemsOf(customer: SampleCustomer): OpenItem[] {
  const invoices = ledgerOf(customer)
    .filter(({ payment }) => !payment)
    .map(({ order, date, debit }) => {
      const dueDate = toServerDayStart(addDays(new Date(date), TERM_DAYS));
      return { ...openItem(debit - totalOf(paymentsOf(order)), dueDate), order };
    });
  const carriedOver = openItem(customer.debt, serverTime(wholeBy(customer.detailCode, -120, 80), '00:00'));

  let left = balanceOf(customer);
  return [carriedOver, ...invoices]
    .reverse()
    .map(item => {
      const amount = Math.max(Math.min(item.amount, left), 0);
      left -= amount;
      return { ...item, amount };
    })
    .filter(({ amount }) => amount > 0)
    .reverse();
}

/** The customer's cheques that have lowered the balance, but that no bank has paid yet. */
export function unclearedChequesOf(customer: SampleCustomer): LivingCheque[] {
  return allCheques()
    .filter(cheque => cheque.party === customer && isUncleared(cheque))
    .filter(({ payment }) => !payment || isBilled(payment.order));
}

export function chequeItemsOf(customer: SampleCustomer): OpenItem[] {
  return unclearedChequesOf(customer).map(({ amount, dueDate }) => openItem(amount, dueDate));
}

/** The supplier's `debt` in equal parts: one is late, one is due about now, the others are due later. */
export function debtsTo({ debt, detailCode }: SampleSupplier): OpenItem[] {
  const daysAgo = [
    wholeBy(detailCode, 1, 75),
    detailCode % 3,
    -wholeBy(detailCode * 3, 3, 60),
    -wholeBy(detailCode * 5, 61, 300),
    -wholeBy(detailCode * 7, 301, 800),
  ];
  return debt > 0 ? daysAgo.map(days => openItem(debt / DEBTS_PER_SUPPLIER, serverTime(days, '00:00'))) : [];
}

/** From 0 (not yet due) to 6 (more than 60 days late). */
export function agingBucketOf({ overdueDays }: OpenItem): number {
  return BUCKET_ENDS.filter(end => overdueDays > end).length;
}

export function totalOf(items: readonly { amount: number }[]): number {
  return items.reduce((sum, { amount }) => sum + amount, 0);
}

export function overdueOf(items: readonly OpenItem[]): OpenItem[] {
  return items.filter(({ overdueDays }) => overdueDays > 0);
}

export function longestDelayOf(items: readonly OpenItem[]): number {
  return Math.max(0, ...items.map(({ overdueDays }) => overdueDays));
}

/** With the field names of all reports. */
export function delayCountsOf(items: readonly OpenItem[]) {
  return {
    itemCount: items.length,
    overdueCount: overdueOf(items).length,
    maxOverdueDays: longestDelayOf(items),
  };
}
