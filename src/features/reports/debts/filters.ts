/*
 * Takes the debt filters from typed text to the server's request. debtListFiltersOf first cleans
 * the search, the flag choice and the sheet's fields into DebtListFilters, where null means no
 * filter. filterModelOf then turns the flag and the advanced fields into grid filters, both for
 * the request and for the count, so the two agree. The search and the aging bucket travel beside
 * that model. Zero is a real value throughout, so the checks compare with null instead of testing
 * for truth.
 */
import { toServerDate } from '@/core/format/dates';
import { codeInLatinDigits, toLatinDigits } from '@/core/format/digits';
import { parseAmount } from '@/core/format/numberInput';
import { containing, type GridFilterModel, gridFilters, setFilter } from '@/core/server/gridRequest';
import { rowsRequest } from '@/core/server/rowPages';

import { AGING_BUCKET_LABELS } from '../aging';

const PAGE_SIZE = 20;
/**
 * Not a code: it fails the aging pattern and finds a null flag, so both kinds of chips end as no
 * filter.
 */
export const ALL = 'all';

export const FLAG_CHOICES = [
  { value: ALL, label: 'همه', flag: null },
  { value: 'overdue', label: 'تاخیر', flag: -1 },
  { value: 'today', label: 'امروز', flag: 0 },
  { value: 'remaining', label: 'مانده', flag: 1 },
];

/**
 * A chip's value is its label's index as text, so the order of the labels decides which code is
 * sent.
 */
export const AGING_CHOICES = [
  { value: ALL, label: 'همه بازه‌ها' },
  ...AGING_BUCKET_LABELS.map((label, code) => ({ value: String(code), label })),
];

/** The filter sheet's fields, exactly as typed. */
export const EMPTY_SHEET_FILTERS = {
  aging: ALL,
  buyerDetailCode: '',
  /** The purchase invoice's number, which the server stores in a debt's description. */
  description: '',
  salesInvoiceNo: '',
  amountFrom: '',
  amountTo: '',
  overdueFrom: '',
  overdueTo: '',
  dueFrom: null as Date | null,
  dueTo: null as Date | null,
};

export type DebtSheetFilters = typeof EMPTY_SHEET_FILTERS;
/**
 * Derived from advancedOf, so a field added there reaches the filters' type by itself.
 */
type DebtAdvancedFilters = ReturnType<typeof advancedOf>;
export type DebtListRequest = ReturnType<typeof debtListRequest>;

export interface DebtListFilters {
  search: string | null;
  flag: number | null;
  agingBucket: number | null;
  advanced: DebtAdvancedFilters;
}

export function debtListFiltersOf(
  search: string,
  flagChoice: string,
  sheet: DebtSheetFilters,
): DebtListFilters {
  // A blank search becomes null. The pattern lets aging "0" through and turns "all" into null, and
  // the flag 0 for today survives ?? as it would not survive ||.
  return {
    search: search.trim() || null,
    flag: FLAG_CHOICES.find(({ value }) => value === flagChoice)?.flag ?? null,
    agingBucket: /^[0-6]$/.test(sheet.aging) ? Number(sheet.aging) : null,
    advanced: advancedOf(sheet),
  };
}

/** A text that isn't a number is ignored. Days may be negative, for a debt that isn't due yet. */
function numberOf(text: string): number | null {
  // Removes spaces and both Latin and Persian separators but keeps a minus sign, so "-1,200"
  // becomes -1200.
  const typed = toLatinDigits(text).replace(/[\s,٬،]/g, '');
  // Number('') is 0, so an empty field has to be caught first or it would filter for zero. "12a"
  // gives NaN and therefore null.
  return typed !== '' && Number.isFinite(Number(typed)) ? Number(typed) : null;
}

function advancedOf(draft: DebtSheetFilters) {
  return {
    buyerDetailCode: numberOf(draft.buyerDetailCode),
    description: codeInLatinDigits(draft.description).trim() || null,
    salesInvoiceNo: toLatinDigits(draft.salesInvoiceNo).trim() || null,
    amountFrom: parseAmount(draft.amountFrom).value,
    amountTo: parseAmount(draft.amountTo).value,
    overdueFrom: numberOf(draft.overdueFrom),
    overdueTo: numberOf(draft.overdueTo),
    dueFrom: draft.dueFrom && toServerDate(draft.dueFrom),
    dueTo: draft.dueTo && toServerDate(draft.dueTo),
  };
}

/** A range counts as one filter. The flag counts, too, although its chips are outside the sheet. */
export function activeFilterCount(filters: DebtListFilters): number {
  // gridFilters leaves out null entries, so the remaining keys are the filters in force. The aging
  // bucket isn't among them and is added by hand: "today" with aging 0 gives 1 + 1 = 2.
  return Object.keys(filterModelOf(filters)).length + Number(filters.agingBucket !== null);
}

/**
 * startRow is a row offset, not a page number. With 20 rows a page, a start of 19 asks for rows up
 * to 39.
 */
export function debtListRequest(filters: DebtListFilters, startRow: number) {
  return {
    agGridRequest: rowsRequest(startRow, PAGE_SIZE, filterModelOf(filters)),
    isSeller: true,
    isReceipt: false,
    onlyOpen: true,
    detailId: null,
    agingBucket: filters.agingBucket,
    searchText: filters.search,
  };
}

/**
 * The due dates are widened to whole days. An end of 2026-05-01 becomes 2026-05-01T23:59:59, so
 * debts due during that last day are still included.
 */
function filterModelOf({ flag, advanced }: DebtListFilters): GridFilterModel {
  const { buyerDetailCode: code, dueFrom, dueTo } = advanced;
  return gridFilters({
    flag: flag === null ? null : setFilter(flag),
    buyerDetailCode: code === null ? null : { filterType: 'number', type: 'equals', filter: code },
    description: containing(advanced.description),
    salesInvoiceNo: containing(advanced.salesInvoiceNo),
    amountStr: range('number', advanced.amountFrom, advanced.amountTo),
    overdueDays: range('number', advanced.overdueFrom, advanced.overdueTo),
    paymentDate: range('date', dueFrom && `${dueFrom}T00:00:00`, dueTo && `${dueTo}T23:59:59`),
  });
}

/**
 * Two bounds give inRange, one gives an open-ended comparison and none gives null. A bound of 0
 * counts. The bounds aren't put in order: 1500000 to 9 is sent just so.
 */
function range<Kind extends 'number' | 'date', Bound>(
  filterType: Kind,
  from: Bound | null,
  to: Bound | null,
) {
  if (from !== null && to !== null)
    return { filterType, type: 'inRange', filter: from, filterTo: to } as const;
  if (from !== null) return { filterType, type: 'greaterThanOrEqual', filter: from } as const;
  return to === null ? null : ({ filterType, type: 'lessThanOrEqual', filter: to } as const);
}
