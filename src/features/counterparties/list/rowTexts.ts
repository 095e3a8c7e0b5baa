/*
 * Decides what the list shows of a row: which columns count as values, how name and city are
 * joined, how a value becomes text, and which icon a column gets. The functions keep no state and
 * accept fields of unexpected types, because rows come from the server unchecked.
 */
import { formatJalaliDate } from '@/core/format/dates';
import { formatCode, formatMoney, MISSING } from '@/core/format/money';
import {
  type ColumnDescription,
  flattenMeta,
  type LeafColumn,
  startsWithDate,
  type TableRow,
} from '@/core/server/columns';
import type { FA_ICONS, Tone } from '@/design';

/**
 * Only a choice of fields: the columns keep the order that flattenMeta gives them.
 */
const VALUE_FIELDS = [
  'creditAmountStr',
  'creditStr',
  'debitStr',
  'remCreditStr',
  'remDebitStr',
  'maxOverdueDays',
];

export function valueLeavesOf(meta: ColumnDescription): LeafColumn[] {
  return flattenMeta(meta).filter(({ field }) => VALUE_FIELDS.includes(field));
}

export function nameWithCity(name: unknown, city: unknown): string {
  const shownName = typeof name === 'string' ? name : '';
  const shownCity = typeof city === 'string' ? city.trim() : '';
  return shownCity ? `${shownName} | ${shownCity}` : shownName;
}

export function isMoneyField(field: string): boolean {
  return field.endsWith('Str');
}

/** Unlike the accountants' tables, this list shows all digits in Persian, and dates without a time. */
export function displayValueOf(
  row: TableRow,
  field: string,
  format: (amount: number) => string = formatMoney,
): string {
  // A ready text beside the value wins, in either spelling of the suffix. For maxOverdueDays 45
  // with maxOverdueDaysStr ' 45 روز ', the result is '۴۵ روز'. A blank text is passed over.
  const readyText = row[`${field}Str`] ?? row[`${field}str`];
  if (typeof readyText === 'string' && readyText.trim()) return formatCode(readyText.trim());

  const value = row[field];
  // Only money gets separators: 1500 is '۱٬۵۰۰' in debitStr but '۱۵۰۰' in maxOverdueDays.
  if (typeof value === 'number') return isMoneyField(field) ? format(value) : formatCode(value);
  if (typeof value === 'boolean') return value ? 'بله' : 'خیر';
  // Null, undefined, objects and the empty string all end here.
  if (typeof value !== 'string' || value === '') return MISSING;
  return startsWithDate(value) ? formatJalaliDate(value) : formatCode(value);
}

/** Only the column's header tells what the column means. */
export function columnLookOf(header: string): { icon: keyof typeof FA_ICONS; tone: Tone } {
  const has = (word: string) => header.includes(word);
  // The order of these tests matters, because a header can hold several of the words. 'مانده
  // اعتبار' must meet the credit test before the balance test, and 'مانده · بستانکار' the balance
  // test before the one for creditors. The first two words are spellings of the same term.
  if (has('تأخیر') || has('تاخیر') || has('روز')) return { icon: 'calendarClock', tone: 'accent' };
  if (has('اعتبار')) return { icon: 'coins', tone: 'info' };
  if (has('مانده')) return { icon: 'wallet', tone: has('بستانکار') ? 'success' : 'danger' };
  if (has('بدهکار')) return { icon: 'arrowUp', tone: 'danger' };
  if (has('بستانکار')) return { icon: 'arrowDown', tone: 'success' };
  return { icon: 'wallet', tone: 'neutral' };
}
