import { plainAmount, toLatinDigits } from '@/core/format/digits';
import { parsePrice } from '@/core/format/numberInput';

/** What the price field keeps of a typed text: digits and decimal marks. */
export function salePriceText(typed: string): string {
  return toLatinDigits(typed)
    .replace(/[٫/]/g, '.')
    .replace(/[^0-9.]/g, '');
}

/** Moves the decimal mark of a price three places on; any other text stays as it is. */
export function timesThousand(text: string): string {
  if (parsePrice(text).value === null) return text;
  const [whole, fraction = ''] = plainAmount(text).split('.');
  return (whole + fraction.padEnd(3, '0')).replace(/^0+(?=\d)/, '');
}
