import { formatJalaliDateTime, type ServerDateInput } from '../format/dates';
import { isolateCode, toPersianDigits } from '../format/digits';
import { formatMoney, MISSING } from '../format/money';
import { arrayOf } from './lists';

/** One node of the description that an answer gives of its own columns, in display order. */
export interface ColumnMeta {
  field?: string | null;
  headerName?: string | null;
  /** Makes the node a group, whose own `field` means nothing. */
  children?: ColumnDescription;
}

export type ColumnDescription = readonly (ColumnMeta | null)[] | null | undefined;

export interface LeafColumn {
  field: string;
  /** With its group's title in front. */
  header: string;
}

/** A value may come twice: as it is, and as the server's ready text under the same name with "Str". */
export type TableRow = Readonly<Record<string, unknown>>;

const MISSING_VALUE = MISSING;

/** The word for a serial number ends in the one for Rial. */
const AMOUNT_WORDS = /مبلغ|(?<!س)ریال|بدهکار|بستانکار|کارمزد|جمع/;
const DATE_START = /^\d{4}-\d{2}-\d{2}/;

/** A leaf carries the title of its nearest group only. */
export function flattenMeta(meta: ColumnDescription, groupTitle?: string | null): LeafColumn[] {
  return arrayOf(meta).flatMap(({ field, headerName, children }) => {
    if (children?.length) return flattenMeta(children, headerName);
    if (!field) return [];
    const header = headerName ?? field;
    return [{ field, header: groupTitle ? `${groupTitle} · ${header}` : header }];
  });
}

export function startsWithDate(text: string): boolean {
  return DATE_START.test(text);
}

/** The Jalali date, and the time unless it is midnight. */
export function jalaliText(value: ServerDateInput): string {
  const { date, time } = formatJalaliDateTime(value);
  return time ? `${date} ${time}` : date;
}

/** The text of one cell: the server's ready text where there is one, else the value as its kind is shown. */
function displayValue(row: TableRow, field: string, formatNumber: (value: number) => string): string {
  const readyText = row[`${field}Str`] ?? row[`${field}str`];
  if (typeof readyText === 'string' && readyText) return isolateCode(readyText);

  const value = row[field];
  if (value == null || value === '') return MISSING_VALUE;
  if (typeof value === 'number') return formatNumber(value);
  if (value === true || value === 'true') return 'بله';
  if (value === false || value === 'false') return 'خیر';
  const text = String(value);
  return startsWithDate(text) ? jalaliText(text) : isolateCode(text);
}

export function amountText(row: TableRow, field: string): string {
  return displayValue(row, field, formatMoney);
}

function codeText(row: TableRow, field: string): string {
  return displayValue(row, field, toPersianDigits);
}

/** The description names no types: only its header tells an amount from a code. */
export function columnText(row: TableRow, { field, header }: LeafColumn): string {
  return AMOUNT_WORDS.test(header) ? amountText(row, field) : codeText(row, field);
}

/** A row for a phone's screen: one labelled line for each column. */
export function cellsOf(row: TableRow, columns: readonly LeafColumn[]): { label: string; value: string }[] {
  return columns.map(column => ({ label: column.header, value: columnText(row, column) }));
}
