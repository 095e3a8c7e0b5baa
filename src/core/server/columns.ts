import { formatJalaliDateTime, type ServerDateInput } from '../format/dates';
import { isolateCode, toPersianDigits } from '../format/digits';
import { formatMoney, MISSING } from '../format/money';
import { arrayOf } from './lists';

/** One column or group of columns, as an answer describes them in display order. */
export interface ColumnMeta {
  field?: string | null;
  headerName?: string | null;
  /** Makes this a group of columns, whose own `field` has no meaning. */
  children?: ColumnDescription;
}

export type ColumnDescription = readonly (ColumnMeta | null)[] | null | undefined;

export interface LeafColumn {
  field: string;
  /** The title of the group, then the title of the column. */
  header: string;
}

/** Some values come twice: as they are, and as text to show, under the same name with "Str". */
export type TableRow = Readonly<Record<string, unknown>>;

const MISSING_VALUE = MISSING;

/** The Persian word for a serial number ends in the word for Rial. */
const AMOUNT_WORDS = /مبلغ|(?<!س)ریال|بدهکار|بستانکار|کارمزد|جمع/;
const DATE_START = /^\d{4}-\d{2}-\d{2}/;

/** Lists the columns of all groups. A column's header contains only the title of its nearest group. */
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

/** The text of one cell: the server's own text if there is one, else the formatted value. */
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

/** The server doesn't tell the type of a column, so its header decides whether it shows amounts or codes. */
export function columnText(row: TableRow, { field, header }: LeafColumn): string {
  return AMOUNT_WORDS.test(header) ? amountText(row, field) : codeText(row, field);
}

/** A row for the phone's screen: one line with a label for each column. */
export function cellsOf(row: TableRow, columns: readonly LeafColumn[]): { label: string; value: string }[] {
  return columns.map(column => ({ label: column.header, value: columnText(row, column) }));
}
