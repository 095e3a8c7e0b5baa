import { digitsOnly, plainAmount, plainNumber } from './digits';

/** The most decimals that a price may have. */
const PRICE_DECIMALS = 3;

interface NumberReading {
  /** Null when nothing is typed, or nothing that can be read. */
  value: number | null;
  /** What is wrong, in words for the user. */
  error?: string;
}

/** Reads what a user types into a number field, in any of the alphabets' digits and separators. */
export function parseNumberInput(text: string, decimals = PRICE_DECIMALS): NumberReading {
  const typed = plainNumber(text);
  if (typed === '') return { value: null };

  const parts = /^\d+(?:\.(\d*))?$/.exec(typed);
  if (!parts) return { value: null, error: 'فقط عدد وارد کنید.' };

  const [, fraction = ''] = parts;
  if (fraction.length <= decimals) return { value: Number(typed) };
  return {
    value: null,
    error: decimals === 0 ? 'عدد اعشاری مجاز نیست.' : `حداکثر ${decimals} رقم اعشار مجاز است.`,
  };
}

/** Reads a typed amount of money, in whole Rial unless the field takes decimals. */
export function parseAmount(text: string, decimals = 0): NumberReading {
  return parseNumberInput(plainAmount(text).replace(/\.0+$/, ''), decimals);
}

/** Prices may be finer than a Rial. */
export function parsePrice(text: string): NumberReading {
  return parseAmount(text, PRICE_DECIMALS);
}

/** The text with which a form field starts for a stored number. */
export function inputOf(value: number | null | undefined): string {
  return value == null ? '' : String(value);
}

/** The whole number that the text's digits spell; every other character is passed over. */
export function parseQty(text: string): number | null {
  const digits = digitsOnly(text);
  const qty = Number(digits);
  return digits && Number.isFinite(qty) ? qty : null;
}
