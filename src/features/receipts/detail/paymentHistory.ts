/*
 * Describes the payment history of an order and decides which entries are shown. Cash and credit
 * come in different shapes, which `cashRows` and `creditGroups` flatten into plain arrays.
 */
import type { TableRow } from '@/core/server/columns';
import { arrayOf } from '@/core/server/lists';

export interface PaymentHistoryItem extends TableRow {
  title?: string | null;
  /** A text to show, like `paymentDate`. */
  amount?: string | null;
  /** Rial. */
  amountPrice?: number | null;
  showDate?: boolean | null;
  paymentDate?: string | null;
  description?: string | null;
}

/**
 * Used at two depths: credit is a titled list of groups, and each group is a titled list of
 * payments.
 */
interface Titled<Entry> {
  title?: string | null;
  list?: Entry[] | null;
}

interface CashPart extends Titled<PaymentHistoryItem> {
  /** Cash that is paid later. */
  nesieh?: PaymentHistoryItem | null;
  cash?: PaymentHistoryItem | null;
}

/** How the customer chose to pay for an order. */
export interface PaymentHistory {
  description?: string | null;
  cash?: CashPart | null;
  credit?: Titled<Titled<PaymentHistoryItem>> | null;
}

/**
 * The test reads the number, not the display text, and a missing number counts as 0.
 */
function hasAmount({ amountPrice }: PaymentHistoryItem): boolean {
  return (amountPrice ?? 0) > 0;
}

/**
 * The order is fixed: the part paid later, the part paid in cash, then the listed entries.
 */
export function cashRows(cash: CashPart | null | undefined): PaymentHistoryItem[] {
  return arrayOf([cash?.nesieh, cash?.cash, ...arrayOf(cash?.list)]).filter(hasAmount);
}

/**
 * Groups go by whether they have entries, not by amount, so an entry of zero rial stays.
 */
export function creditGroups({ credit }: PaymentHistory) {
  return arrayOf(credit?.list)
    .map(({ title, list }) => ({ title, list: arrayOf(list) }))
    .filter(({ list }) => list.length > 0);
}

export function hasAnyPayment(history: PaymentHistory): boolean {
  return cashRows(history.cash).length > 0 || creditGroups(history).length > 0;
}
