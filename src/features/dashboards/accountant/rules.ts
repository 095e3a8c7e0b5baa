/*
 * Describes the data behind the accountant's dashboard and holds the two rules that turn it into
 * colours: a tone for each document state and a risk level for a debtor. Most figures may be
 * missing, so the code that shows them has to accept null.
 */
import type { Maybe } from '@/core/server/records';
import type { Tone } from '@/design';

import type { DatedValues, MixEntry, ReceivableSummary } from '../records';

/**
 * `maxOverdueDays` is the figure that `debtorRisk` grades; the amounts play no part in it.
 */
export interface TopDebtor {
  groupKey: string;
  name: Maybe<string>;
  totalAmount: Maybe<number>;
  overdueAmount: Maybe<number>;
  itemCount: Maybe<number>;
  maxOverdueDays: Maybe<number>;
  oldestDueDate: Maybe<string>;
}

export interface UpcomingCheque {
  chequeId: string;
  chequeSerial: Maybe<string>;
  counterparty: Maybe<string>;
  amount: Maybe<number>;
  /**
   * Shown as text with only its digits converted, unlike `oldestDueDate`, which goes through the
   * Jalali date formatter.
   */
  dueDateStr: Maybe<string>;
  stateTitle: Maybe<string>;
}

export interface AccountantDashboardData {
  /** The current balance, from the confirmed documents of this fiscal year. */
  cashAndBankBalance: Maybe<number>;
  cashBalance: Maybe<number>;
  bankBalance: Maybe<number>;
  todayReceiptAmount: Maybe<number>;
  todayPaymentAmount: Maybe<number>;
  receiptAmount: Maybe<number>;
  receiptCount: Maybe<number>;
  paymentAmount: Maybe<number>;
  paymentCount: Maybe<number>;
  debtorCount: Maybe<number>;
  chequesInProgressCount: Maybe<number>;
  chequesInProgressAmount: Maybe<number>;
  returnedChequeCount: Maybe<number>;
  returnedChequeAmount: Maybe<number>;
  chequesDueTodayCount: Maybe<number>;
  chequesDueTodayAmount: Maybe<number>;
  documentCount: Maybe<number>;
  /** Each has the values "receipt" and "payment". */
  series: DatedValues[];
  documentStates: MixEntry[];
  receiptMethodMix: MixEntry[];
  paymentMethodMix: MixEntry[];
  topDebtors: TopDebtor[];
  receivable: ReceivableSummary;
  upcomingCheques: UpcomingCheque[];
}

/** In the order in which a document passes these states. */
export const DOCUMENT_TONES: Record<string, Tone> = {
  draft: 'warning',
  confirmed: 'info',
  finalized: 'success',
  returned: 'danger',
};

/**
 * The debtors card states this limit in its subtitle as well.
 */
const HIGH_RISK_AFTER_DAYS = 60;

/** `days` is the debtor's longest delay. */
export function debtorRisk(days: Maybe<number>): { label: string; tone: Tone } {
  // A missing delay counts as 0 and so gives low risk.
  const delay = days ?? 0;
  // The limit itself isn't high yet: 60 falls through to medium, 61 is high.
  if (delay > HIGH_RISK_AFTER_DAYS) return { label: 'بالا', tone: 'danger' };
  return delay >= 1 ? { label: 'متوسط', tone: 'warning' } : { label: 'پایین', tone: 'success' };
}
