import { digitsOnly, plainAmount, plainNumber } from './digits';

const MAX_PRICE_DECIMALS = 3;

interface NumberReading {
  /** Null if the text is empty or invalid. */
  value: number | null;
  /** The message for the user. */
  error?: string;
}

/** Reads the text of a number field, which may have Persian, Arabic or Latin digits and separators. */
export function parseNumberInput(text: string, decimals = MAX_PRICE_DECIMALS): NumberReading {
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

/** Reads a typed amount of money. It has to be in whole Rial, unless the field allows decimals. */
export function parseAmount(text: string, decimals = 0): NumberReading {
  return parseNumberInput(plainAmount(text).replace(/\.0+$/, ''), decimals);
}

/** Unlike an amount, a price may have fractions of a Rial. */
export function parsePrice(text: string): NumberReading {
  return parseAmount(text, MAX_PRICE_DECIMALS);
}

/** The text with which a form field starts for a stored number. */
export function inputOf(value: number | null | undefined): string {
  return value == null ? '' : String(value);
}

/** Reads the text's digits as one whole number, and ignores all other characters. */
export function parseQty(text: string): number | null {
  const digits = digitsOnly(text);
  const qty = Number(digits);
  return digits && Number.isFinite(qty) ? qty : null;
}
