import { formatMoney } from '@/core/format/money';
import { isJsonObject } from '@/core/server/fields';

/** What a screen has to bear at worst: the longest names, amounts of fifteen digits and codes in groups; or nothing to list. */
export type Extreme = 'long' | 'empty';

const LONG_ENDING = ' شرکت بازرگانی و پخش قطعات یدکی خودروهای سنگین شمال‌غرب کشور';
const LARGE_AMOUNT = 888_888_888_888_888;
/** Counts and quantities of the sample business stay below this, its amounts above. */
const LEAST_AMOUNT = 90_000;

/** Their groups would change places in a Persian line that doesn't hold them. */
export const GROUPED_CODES = ['58101-2SA70', '849-810-2345671', '0 986 452 041'];

const FREE_TEXT = /(name|address|description|itemDesc|fullDesc|producer|reason)$/i;
const NO_AMOUNT = /(code|id|no|number|bytes|date)$/i;
const CODE = /(code|no|number|serial|sayadi|mobile|tell?|sheba|landing|factorId)(str)?$/i;
/** With a digit, and without the length of an id. */
const CODE_TEXT = /^(?=.*\d).{3,25}$/;
/** Some services write an amount into a text in Latin digits, others in Persian ones. */
const LATIN_AMOUNT = /\d{1,3}(,\d{3}){2,}/;
const PERSIAN_AMOUNT = /[۰-۹]{1,3}(٬[۰-۹]{3}){2,}/;

function lengthened(value: unknown, field = ''): unknown {
  // The names of columns are the platform's own.
  if (field === 'meta') return value;
  if (Array.isArray(value)) return value.map(entry => lengthened(entry, field));
  if (isJsonObject(value)) return withFields(value, lengthened);
  if (typeof value === 'number' && Math.abs(value) >= LEAST_AMOUNT && !NO_AMOUNT.test(field)) {
    return Math.sign(value) * LARGE_AMOUNT;
  }
  if (typeof value !== 'string') return value;
  if (CODE.test(field) && CODE_TEXT.test(value)) return GROUPED_CODES[field.length % GROUPED_CODES.length];
  if (FREE_TEXT.test(field) && /\p{Script=Arabic}/u.test(value)) return value + LONG_ENDING;
  return value
    .replace(LATIN_AMOUNT, LARGE_AMOUNT.toLocaleString('en'))
    .replace(PERSIAN_AMOUNT, formatMoney(LARGE_AMOUNT));
}

function emptied(value: unknown, field = ''): unknown {
  if (Array.isArray(value)) return ['data', 'list', 'rows'].includes(field) ? [] : value;
  return isJsonObject(value) ? withFields(value, emptied) : value;
}

function withFields(record: Record<string, unknown>, change: (value: unknown, field: string) => unknown) {
  return Object.fromEntries(Object.entries(record).map(([field, value]) => [field, change(value, field)]));
}

/** The body of a JSON answer, taken to the extreme. Its figures no longer add up. */
export function toExtreme(body: unknown, extreme: Extreme): unknown {
  return extreme === 'long' ? lengthened(body) : emptied(body);
}
