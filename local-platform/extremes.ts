import { formatMoney } from '@/core/format/money';
import { isJsonObject } from '@/core/server/fields';

/** "long" means long names, amounts of fifteen digits and grouped codes; "empty" means lists without rows. */
export type Extreme = 'long' | 'empty';

const LONG_ENDING = ' شرکت بازرگانی و پخش قطعات یدکی خودروهای سنگین شمال‌غرب کشور';
const LARGE_AMOUNT = 888_888_888_888_888;
/** In the sample data, counts and quantities are smaller than this, and amounts of money are larger. */
const LEAST_AMOUNT = 90_000;

/** In a Persian line, the groups of these codes change places unless the app prevents it. */
export const GROUPED_CODES = ['58101-2SA70', '849-810-2345671', '0 986 452 041'];

const FREE_TEXT = /(name|address|description|itemDesc|fullDesc|producer|reason)$/i;
const NO_AMOUNT = /(code|id|no|number|bytes|date)$/i;
const CODE = /(code|no|number|serial|sayadi|mobile|tell?|sheba|landing|factorId)(str)?$/i;
/** Contains a digit, and is shorter than an id. */
const CODE_TEXT = /^(?=.*\d).{3,25}$/;
/** In their texts, some services write amounts with Latin digits, others with Persian ones. */
const LATIN_AMOUNT = /\d{1,3}(,\d{3}){2,}/;
const PERSIAN_AMOUNT = /[۰-۹]{1,3}(٬[۰-۹]{3}){2,}/;

function lengthened(value: unknown, field = ''): unknown {
  // These are the platform's column names, not data.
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

/** Makes the body of a JSON answer long or empty. Its totals are wrong after that. */
export function toExtreme(body: unknown, extreme: Extreme): unknown {
  return extreme === 'long' ? lengthened(body) : emptied(body);
}
