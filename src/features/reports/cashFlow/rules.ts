/*
 * Turns a cash-flow report into the parts a screen shows: card amounts and tones, rows, labels, a
 * status text and guidance after a refusal. The functions are pure and share no state. Card
 * amounts arrive as text, so cardAmountOf has to parse them before a card's toneOf can judge them,
 * whereas bucket rows already hold numbers. chartCashFlowRows builds on visibleCashFlowRows, so a
 * chart and a table fed by them keep the same order and leave out the same empty row.
 */
import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import type { ColumnMeta } from '@/core/server/columns';
import { textOf } from '@/core/server/records';
import type { Report } from '@/core/server/reportEnvelope';
import type { KpiItem, Tone } from '@/design';

import type { Guidance, Refusal } from '../guidance';

export const CASH_FLOW_MENU_PATH = '/accounting/cash-flow';
export const DEFAULT_MONTHS = 12;
export const MONTH_CHOICES = [6, 12, 24, 36].map(value => ({
  value,
  label: `${toPersianDigits(value)} ماه`,
}));

/** The server sends these amounts only as text. */
interface CashFlowSummary {
  asOfDateStr?: string | null;
  monthCount?: number | null;
  overdueReceivableStr?: string | null;
  overduePayableStr?: string | null;
  futureReceivableStr?: string | null;
  finalBalanceWithPastStr?: string | null;
  hasBeyondWindowItems?: boolean | null;
  /** True if partial payments haven't been deducted from the payables yet. */
  payableIsGross?: boolean | null;
  payableNote?: string | null;
}

/** One month, everything overdue, or everything due after the last month. Amounts are in Rial. */
export interface CashFlowBucket {
  bucketKey: string;
  bucketLabel: string;
  sortOrder: number;
  isPast?: boolean;
  isBeyondWindow?: boolean;
  receivableAmount: number;
  payableAmount: number;
  netAmount: number;
  cumulativeWithPast: number;
  cumulativeFutureOnly: number;
  payableIsGross?: boolean;
  receivableCount?: number | null;
  payableCount?: number | null;
}

export type CashFlowReport = Report<CashFlowSummary, CashFlowBucket>;

export const FIELD_LABELS = {
  bucketLabel: 'دوره',
  receivableAmountStr: 'مطالبات',
  payableAmountStr: 'بدهی',
  netAmountStr: 'خالص',
  cumulativeWithPastStr: 'مانده تجمعی با گذشته',
  cumulativeFutureOnlyStr: 'مانده تجمعی بدون گذشته',
};

interface CashFlowCard extends Pick<KpiItem, 'key' | 'label' | 'icon'> {
  field: keyof CashFlowSummary;
  toneOf: (amount: number) => Tone;
}

/**
 * Each field names a text in the summary, to be read with cardAmountOf. Three of the cards have a
 * fixed tone, and only the final balance looks at its amount.
 */
export const CASH_FLOW_CARDS: readonly CashFlowCard[] = [
  {
    key: 'overdueReceivable',
    label: 'مطالبات سررسیدگذشته',
    field: 'overdueReceivableStr',
    toneOf: () => 'warning',
    icon: 'timer-sand',
  },
  {
    key: 'overduePayable',
    label: 'بدهی سررسیدگذشته',
    field: 'overduePayableStr',
    toneOf: () => 'danger',
    icon: 'alert-circle-outline',
  },
  {
    key: 'futureReceivable',
    label: 'مطالبات سررسیدنشده',
    field: 'futureReceivableStr',
    toneOf: () => 'info',
    icon: 'calendar-clock',
  },
  {
    key: 'finalBalance',
    label: 'مانده نهایی با گذشته',
    field: 'finalBalanceWithPastStr',
    // A balance of exactly 0 counts as success here, while netToneOf gives 0 a neutral tone.
    toneOf: amount => (amount < 0 ? 'danger' : 'success'),
    icon: 'scale-balance',
  },
];

/** The server's minus sign may be at either end of the text. */
export function cardAmountOf(summary: CashFlowSummary | null, field: keyof CashFlowSummary): number {
  // The digits must be Latin before the patterns below run, because \d matches only 0 to 9.
  // Trimming lets the sign be found at the very start or end.
  const text = toLatinDigits(textOf(summary?.[field]).trim());
  // Drops separators, signs and words, so "1,250-" becomes 1250. The sign is read from the
  // untouched text afterwards, which makes the result -1250.
  const amount = Number(text.replace(/[^\d.]/g, ''));
  // Text without digits gives 0 and text with two dots gives NaN; both end as 0. Returning here
  // also keeps "-0" from becoming negative zero.
  if (!amount || !Number.isFinite(amount)) return 0;
  // Accepts the ASCII hyphen and the longer Unicode minus sign.
  return /^[-−]|[-−]$/.test(text) ? -amount : amount;
}

export function visibleCashFlowRows(rows: readonly CashFlowBucket[]): CashFlowBucket[] {
  const isEmpty = (row: CashFlowBucket) =>
    row.receivableAmount === 0 && row.payableAmount === 0 && row.netAmount === 0;
  // filter makes a new array, so the sort leaves the caller's rows in their order. Only the bucket
  // beyond the window is dropped when empty; an empty month stays, so the months have no gaps.
  return rows
    .filter(row => !(row.isBeyondWindow && isEmpty(row)))
    .sort((one, other) => one.sortOrder - other.sortOrder);
}

export function chartCashFlowRows(rows: readonly CashFlowBucket[], hidePast: boolean): CashFlowBucket[] {
  // A row without isPast counts as not past and stays.
  return visibleCashFlowRows(rows).filter(({ isPast }) => !(hidePast && isPast));
}

export function isPayableGross({ header, rows }: CashFlowReport): boolean {
  // One flagged row is enough, even if the header says false or is missing.
  return header?.payableIsGross === true || rows.some(({ payableIsGross }) => payableIsGross === true);
}

export function fieldLabelOf(columns: readonly ColumnMeta[], field: keyof typeof FIELD_LABELS): string {
  // Uses || rather than ?? because a blank header name trims to '', which must fall back to the
  // built-in label as well.
  return columns.find(column => column.field === field)?.headerName?.trim() || FIELD_LABELS[field];
}

export function payableLabelOf(columns: readonly ColumnMeta[], isGross: boolean): string {
  return isGross ? 'بدهی (تعهد)' : fieldLabelOf(columns, 'payableAmountStr');
}

export function netToneOf(amount: number): Tone {
  if (amount < 0) return 'danger';
  return amount > 0 ? 'success' : 'neutral';
}

export function statusTextOf(summary: CashFlowSummary | null | undefined, months: number): string {
  // The server's month count wins over the one passed in, which only fills in when the summary has
  // none.
  const window = toPersianDigits(summary?.monthCount ?? months);
  return `گزارش تا تاریخ ${formatCode(summary?.asOfDateStr)} · بازه ${window} ماهه`;
}

export function cashFlowGuidanceOf({ status, description }: Refusal): Guidance {
  // The order matters: the server's own message wins even for a 404, and a refusal without a
  // status gets the general message. Only a 404 without a message gets the hint.
  if (description) return { message: description };
  if (status !== 404) return { message: 'گزارش جریان نقدی در دسترس نیست.' };
  return {
    message: 'گزارش جریان نقدی روی این محیط در دسترس نیست.',
    hint: 'سرویس مالی هنوز روی این محیط مستقر نشده است.',
  };
}
