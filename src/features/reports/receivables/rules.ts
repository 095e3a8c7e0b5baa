/*
 * Holds the data shapes and pure rules of the receivables report, shared by the screen components
 * and the sample answers. Filters become a request through `followupRequestOf`; the rows that come
 * back are narrowed by `rowsMatchingLabel` and turned into bar slices by `agingSlicesOf`. The
 * option lists are the source of the types: `Dimension` and the kinds are derived from them, so a
 * new option widens the type as well. Nothing here keeps state.
 */
import { foldKeyboards, toPersianDigits } from '@/core/format/digits';
import { textOf } from '@/core/server/records';
import type { Report } from '@/core/server/reportEnvelope';

import { AGING_BUCKET_LABELS } from '../aging';

export const RECEIVABLES_MENU_PATH = '/accounting/receivables-aging';
const UNKNOWN_LABEL = 'نامشخص';

export const DIMENSION_OPTIONS = [
  { value: 'customer', label: 'مشتری' },
  { value: 'seller', label: 'فروشنده' },
  { value: 'salegroup', label: 'گروه فروش' },
  { value: 'province', label: 'استان' },
  { value: 'city', label: 'شهر' },
] as const;

/**
 * `value` is used inside the app and `code` is what the request carries; null asks for all kinds.
 * The sample answers use the same numbers.
 */
export const KIND_OPTIONS = [
  { value: 'all', label: 'همه', code: null },
  { value: 'nesiyeh', label: 'نسیه', code: 0 },
  { value: 'cheque', label: 'چک', code: 1 },
  { value: 'ledgerResidual', label: 'ماندهٔ حساب', code: 2 },
] as const;

export type Dimension = (typeof DIMENSION_OPTIONS)[number]['value'];

export interface FollowupFilters {
  groupBy: Dimension;
  kind: (typeof KIND_OPTIONS)[number]['value'];
  onlyOverdue: boolean;
}

export const INITIAL_FILTERS: FollowupFilters = { groupBy: 'customer', kind: 'all', onlyOverdue: false };

/**
 * The order matters: a look's position becomes its bucket code and also picks its label from
 * `AGING_BUCKET_LABELS`. Moving an entry would pair fields with the wrong labels.
 */
const BUCKET_LOOKS = [
  { field: 'notDueAmount', color: 'statusSuccessText' },
  { field: 'week1Amount', color: 'warning300' },
  { field: 'week2Amount', color: 'warning500' },
  { field: 'week3Amount', color: 'warning700' },
  { field: 'week4Amount', color: 'danger600' },
  { field: 'bucket31To60', color: 'danger900' },
  { field: 'bucket60Plus', color: 'neutral950' },
] as const;

/**
 * The index is the code, so `notDueAmount` is 0 and `bucket60Plus` is 6.
 */
export const AGING_BUCKETS = BUCKET_LOOKS.map((look, code) => ({
  ...look,
  code,
  label: AGING_BUCKET_LABELS[code],
}));

type Figures<Name extends string> = Partial<Record<Name, number | null>>;

/** Amounts are in Rial. The total doesn't include uncollected cheques and penalties. */
type FollowupFigures = Figures<
  | 'totalAmount'
  | 'overdueAmount'
  | 'overdueCount'
  | 'itemCount'
  | 'partyCount'
  | 'maxOverdueDays'
  | 'openChequeAmount'
  | 'penaltyAmount'
>;

export interface ReceivableFollowupSummary extends FollowupFigures {
  openChequeCount?: number | null;
  /** Percent per month. */
  penaltyRate?: number | null;
}

/**
 * The aging fields are taken from `BUCKET_LOOKS`, so `agingSlicesOf` can index a row by a bucket's
 * field without a cast. Every figure may be missing or null.
 */
export interface ReceivableFollowupRow
  extends FollowupFigures, Figures<(typeof BUCKET_LOOKS)[number]['field']> {
  groupBy?: string | null;
  groupKey?: string | null;
  groupLabel?: string | null;
  detailCode?: number | string | null;
  oldestDueDate?: string | null;
}

export type FollowupReport = Report<ReceivableFollowupSummary, ReceivableFollowupRow>;
export type FollowupRequest = ReturnType<typeof followupRequestOf>;
export type AgingSlice = ReturnType<typeof agingSlicesOf>[number];

/**
 * Its return type is also `FollowupRequest`, so a field changed here changes the type that the
 * sample answer accepts.
 */
export function followupRequestOf({ groupBy, kind, onlyOverdue }: FollowupFilters) {
  // `??` is needed here, because the code of credit sales is 0 and `||` would turn it into null,
  // which means all kinds.
  const code = KIND_OPTIONS.find(({ value }) => value === kind)?.code ?? null;
  return { groupBy, isSeller: true, kind: code, detailId: null, onlyOverdue };
}

/** The dimension isn't a filter: it isn't counted, and stays when the filters are cleared. */
export function activeFilterCount({ kind, onlyOverdue }: FollowupFilters): number {
  return Number(kind !== 'all') + Number(onlyOverdue);
}

/**
 * Starting from `INITIAL_FILTERS` means that a filter added later is cleared too.
 */
export function withoutFilters({ groupBy }: FollowupFilters): FollowupFilters {
  return { ...INITIAL_FILTERS, groupBy };
}

/** Whether each row stands for several customers. */
export function isAggregateDimension(groupBy: string | null | undefined): boolean {
  // A missing dimension also counts as an aggregate, because only the exact value `customer` is
  // excluded.
  return groupBy !== 'customer';
}

export function labelOf({ groupLabel }: ReceivableFollowupRow): string {
  // `||` replaces an empty label as well as null and undefined.
  return groupLabel || UNKNOWN_LABEL;
}

/** Finds the whole query, not its single words. A query of digits also finds detail codes. */
export function rowsMatchingLabel(
  rows: readonly ReceivableFollowupRow[],
  query: string,
): ReceivableFollowupRow[] {
  // A blank query becomes an empty string, which every label includes, so all rows stay.
  const wanted = folded(query);
  // `\d` matches only the digits 0 to 9, so the query has to be folded first; ۲۴ is then tested as
  // 24. The match may lie anywhere in a code: 24 finds 1024.
  const isCode = /^\d+$/.test(wanted);
  return rows.filter(
    row => folded(labelOf(row)).includes(wanted) || (isCode && textOf(row.detailCode).includes(wanted)),
  );
}

/**
 * Both the query and the labels go through this, so Arabic and Persian forms of a letter compare
 * as equal.
 */
function folded(text: string): string {
  return foldKeyboards(text).trim();
}

/**
 * Gives one slice per bucket, empty ones included, in bucket order. Missing or non-numeric amounts
 * become 0, and negative ones are raised to 0, since a segment can't have a negative width. The
 * shares are therefore parts of the positive amounts, not of `totalAmount`.
 */
export function agingSlicesOf(row: ReceivableFollowupRow) {
  const slices = AGING_BUCKETS.map(bucket => ({
    ...bucket,
    amount: Math.max(Number(row[bucket.field]) || 0, 0),
  }));
  const total = slices.reduce((sum, { amount }) => sum + amount, 0);
  // With no positive amount every share is 0; the check avoids dividing 0 by 0, which would give
  // NaN widths.
  return slices.map(slice => ({ ...slice, share: total > 0 ? slice.amount / total : 0 }));
}

export function formatPenaltyRate(rate: number): string {
  // The digits are converted first and the point is replaced after that: 1.5 becomes ۱٫۵٪.
  return `${toPersianDigits(rate).replace('.', '٫')}٪`;
}
