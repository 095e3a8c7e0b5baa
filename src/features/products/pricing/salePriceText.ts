import { plainAmount, toLatinDigits } from '@/core/format/digits';
import { parsePrice } from '@/core/format/numberInput';

/** Keeps only the digits and the decimal points of a typed price. */
export function salePriceText(typed: string): string {
  return toLatinDigits(typed)
    .replace(/[٫/]/g, '.')
    .replace(/[^0-9.]/g, '');
}

/** Multiplies a typed price by 1000. Any other text stays as it is. */
export function timesThousand(text: string): string {
  if (parsePrice(text).value === null) return text;
  const [whole, fraction = ''] = plainAmount(text).split('.');
  return (whole + fraction.padEnd(3, '0')).replace(/^0+(?=\d)/, '');
}
