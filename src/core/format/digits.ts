import type { Maybe } from '../server/records';

const PERSIAN_DIGITS = '۰۱۲۳۴۵۶۷۸۹';

/** For text on the screen. Signs, points and separators stay as they are. */
export function toPersianDigits(value: unknown): string {
  return String(value).replace(/[0-9]/g, digit => PERSIAN_DIGITS[Number(digit)]);
}

/** For typed text, before it is parsed, compared or sent: keyboards type Persian or Arabic-Indic digits. */
export function toLatinDigits(text: string): string {
  // Both sets of digits begin at a multiple of 16, so the lowest four bits are the digit's value.
  return text.replace(/[۰-۹٠-٩]/g, digit => String(digit.charCodeAt(0) & 0xf));
}

/** For a text that is either a code or words. Codes are stored in Latin digits, words with the digits as typed. */
export function codeInLatinDigits(text: string): string {
  // In Unicode, the signs ٪ ٫ ٬ stand among the Persian letters.
  return /[آ-يپ-ی]/.test(text) ? text : toLatinDigits(text);
}

/** Converts the digits of a typed text to Latin ones, and removes all other characters. */
export function digitsOnly(text: string): string {
  return toLatinDigits(text).replace(/\D/g, '');
}

/** A typed number in Latin digits, without thousands separators, and with a point as its decimal mark. */
export function plainNumber(text: string): string {
  return toLatinDigits(text)
    .replace(/[,٬،\s]/g, '')
    .replace(/[٫/]/g, '.');
}

const GROUPS_OF_THREE = /^[1-9]\d{0,2}(\D\d{3})+$/;

/**
 * The same for an amount of money. Groups of three digits are thousands there, whatever separates them: on paper, five
 * million is "5/000/000".
 */
export function plainAmount(text: string): string {
  const typed = toLatinDigits(text)
    .replace(/ریال|\p{Cf}/gu, '')
    .trim();
  return GROUPS_OF_THREE.test(typed) ? digitsOnly(typed) : plainNumber(typed);
}

/**
 * Isolates a code or a number from the Persian text around it, which would otherwise reverse the order of its groups.
 */
export function leftToRight(text: string): string {
  return `\u2066${text}\u2069`;
}

const SIGNED_NUMBER = /(^|[\s(])([-−+×][\d۰-۹](?:[٬٫,.]?[\d۰-۹])*٪?)(?=$|[\s)،؛])/g;

/** A Latin code that ends in a digit, if a number with a Persian word follows. */
const CODE_BEFORE_NUMBER = /[A-Za-z][\w۰-۹./-]*[\d۰-۹](?= [\d۰-۹.,٫٬/]+ ?[آ-ی])/g;

/**
 * Keeps a line in order, as on paper: each sign at the left of its number (a Persian line would put it at the right,
 * where "+" looks like a zero), a number after its code ("10W-40 20 لیتری"), and «ریال» on the line of its amount.
 */
export function typeset(line: string): string {
  return line
    .replace(SIGNED_NUMBER, (_, before: string, number: string) => before + leftToRight(number))
    .replace(CODE_BEFORE_NUMBER, '$&\u200f')
    .replaceAll(' ریال', '\u00a0ریال');
}

/** For a Persian line that begins with a Latin code: without the mark, the whole line would run left to right. */
export function rightToLeft(line: string): string {
  return line && `\u200f${line}`;
}

/** Text that keeps its order: digits with only these signs, Latin words, or text that already has marks. */
const KEEPS_ORDER = /^[\d۰-۹.,:/]*$|^[A-Za-z— ]*$|\u2066/;
/** Text with Persian letters, or a date that is followed by its time. */
const READS_FROM_RIGHT = /[آ-ی]|^[\d۰-۹]{4}\/[\d۰-۹/]+ /;

/**
 * A code with marks that keep its groups in order in a Persian line ("58101-2SA70", "0 986 452 041"), and that keep a
 * line which begins with it right to left. Only for showing, not for text that is searched, copied or sent.
 */
export function isolateCode(code: Maybe<string | number>): string {
  const text = String(code ?? '');
  return KEEPS_ORDER.test(text) || READS_FROM_RIGHT.test(text) ? text : rightToLeft(leftToRight(text));
}

/** The same for a code inside a text of the server. */
export function withIsolatedCode(line: string, code: Maybe<string>): string {
  return code ? line.replace(code, isolateCode) : line;
}

const WORD_FROM_DIGIT = /(?<=^|[\s(«*:])[\d۰-۹][\w۰-۹./-]*[\w۰-۹]/gm;
/** Tells a code from a range or a date with slashes, which have neither a letter nor two dashes. */
const IS_CODE = /[a-z]|-.+-/i;

/** The same for all codes in a text of the server. A code that begins with a letter keeps its order without marks. */
export function withIsolatedCodes(text: string): string {
  return text.replace(WORD_FROM_DIGIT, word => (IS_CODE.test(word) ? isolateCode(word) : word));
}

/** Splits a line at its codes. Even indexes hold the text between the codes, odd ones the codes without their marks. */
export function splitAtCodes(line: string): string[] {
  return line.split(/\u200f\u2066([^\u2069]*)\u2069/);
}

/** Makes texts from all keyboards comparable: Latin digits, and Persian yeh and kaf instead of the Arabic ones. */
export function foldKeyboards(text: string): string {
  return toLatinDigits(text).replace(/ي/g, 'ی').replace(/ك/g, 'ک');
}
