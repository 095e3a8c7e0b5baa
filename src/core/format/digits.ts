const PERSIAN_DIGITS = '۰۱۲۳۴۵۶۷۸۹';

/** For everything shown. Signs, points and separators stay as they are. */
export function toPersianDigits(value: unknown): string {
  return String(value).replace(/[0-9]/g, digit => PERSIAN_DIGITS[Number(digit)]);
}

/** For everything typed, before it is parsed, compared or sent: keyboards give Persian or Arabic-Indic digits. */
export function toLatinDigits(text: string): string {
  // Both alphabets begin at a multiple of 16, so the lowest four bits are the digit's value.
  return text.replace(/[۰-۹٠-٩]/g, digit => String(digit.charCodeAt(0) & 0xf));
}

/** The Latin digits that a typed text spells; every other character goes. */
export function digitsOnly(text: string): string {
  return toLatinDigits(text).replace(/\D/g, '');
}

/** A typed number in Latin digits, without its grouping, and with a point for whichever decimal mark it has. */
export function plainNumber(text: string): string {
  return toLatinDigits(text)
    .replace(/[,٬،\s]/g, '')
    .replace(/[٫/]/g, '.');
}

/** Sets a code or a number apart from the Persian text around it, or its groups would line up from the right. */
export function leftToRight(text: string): string {
  return `\u2066${text}\u2069`;
}

const SIGNED_NUMBER = /(^|[\s(])([-−+×][\d۰-۹](?:[٬٫,.]?[\d۰-۹])*٪?)(?=$|[\s)،؛])/g;

/** Keeps each sign at the left of its number, as on paper. A Persian line would put it at the right, where "+" looks like a nought. */
export function withSignsLeft(text: string): string {
  return text.replace(SIGNED_NUMBER, (_, before: string, number: string) => before + leftToRight(number));
}

/** For a Persian line that begins with a Latin code, which would otherwise turn all of it left to right. */
export function rightToLeft(line: string): string {
  return line && `\u200f${line}`;
}

/** An account or card number inside a Persian line. One without dashes or blanks needs no setting apart. */
export function inlineNumber(text: string): string {
  return /[- ]/.test(text) ? leftToRight(text) : text;
}

/** The same text whatever keyboard it was typed on: Latin digits, and the Persian yeh and kaf for the Arabic ones. */
export function foldKeyboards(text: string): string {
  return toLatinDigits(text).replace(/ي/g, 'ی').replace(/ك/g, 'ک');
}
