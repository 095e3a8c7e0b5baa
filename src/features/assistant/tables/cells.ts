import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { formatCode, formatMoney, MISSING } from '@/core/format/money';

import type { CellValue, TableColumn, TableRow } from '../payloads';

const isEmpty = (value: CellValue): value is null | undefined | '' => value == null || value === '';

export function isNumericColumn({ type }: Pick<TableColumn, 'type'>): boolean {
  return type === 'money' || type === 'number' || type === 'percent';
}

const PLAIN_NUMBER = /^[+-]?(\d+|\d{1,3}([,٬ ]\d{3})+)(\.\d+)?(e[+-]?\d+)?( ?(ریال|عدد))?$/i;

/** A cell as a number. Separators and a plain unit are allowed; NaN if there is more text: "12.5 میلیون", "3 از 12". */
export function numberOf(value: CellValue): number {
  if (typeof value !== 'string') return value ?? NaN;
  const text = toLatinDigits(value).replace('٫', '.').replace('−', '-').trim();
  return PLAIN_NUMBER.test(text) ? parseFloat(text.replace(/[,٬ ]/g, '')) : NaN;
}

export function formatCell(column: Pick<TableColumn, 'type'>, value: CellValue): string {
  if (isEmpty(value)) return MISSING;
  if (!isNumericColumn(column)) return formatCode(value);
  const number = column.type === 'percent' ? Number(value) : numberOf(value);
  if (Number.isNaN(number)) return String(value);
  return column.type === 'percent' ? `${toPersianDigits(number).replace('.', '٫')}٪` : formatMoney(number);
}

export interface SortState {
  key: string;
  direction: 'asc' | 'desc';
}

/** Taps sort numbers descending, then ascending, then not at all; texts alphabetically, then not at all. */
export function nextSort(current: SortState | null, column: TableColumn): SortState | null {
  const { key } = column;
  if (current?.key !== key) return { key, direction: isNumericColumn(column) ? 'desc' : 'asc' };
  return current.direction === 'desc' ? { key, direction: 'asc' } : null;
}

/** Empty values come last in either direction. */
export function sortRows(rows: readonly TableRow[], sort: SortState | null): readonly TableRow[] {
  if (!sort) return rows;
  const { compare } = new Intl.Collator('fa');
  const sign = sort.direction === 'asc' ? 1 : -1;
  return [...rows].sort(({ [sort.key]: one }, { [sort.key]: other }) => {
    if (isEmpty(one) || isEmpty(other)) return Number(isEmpty(one)) - Number(isEmpty(other));
    const areNumbers = typeof one === 'number' && typeof other === 'number';
    return sign * (areNumbers ? one - other : compare(String(one), String(other)));
  });
}
