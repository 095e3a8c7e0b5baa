import type { Maybe } from '../server/records';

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

/** For a text that may be a code or words: codes are stored in Latin digits, words in those that were typed. */
export function codeInLatinDigits(text: string): string {
  const code = toLatinDigits(text);
  return /[آ-ی]/.test(code) ? text : code;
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

const GROUPS_OF_THREE = /^[1-9]\d{0,2}(\D\d{3})+$/;

/**
 * The same for an amount of money, as people and programs write it. Groups of three are thousands there, whatever parts
 * them: on paper, five million is "5/000/000".
 */
export function plainAmount(text: string): string {
  const typed = toLatinDigits(text)
    .replace(/ریال|\p{Cf}/gu, '')
    .trim();
  return GROUPS_OF_THREE.test(typed) ? digitsOnly(typed) : plainNumber(typed);
}

/** Sets a code or a number apart from the Persian text around it, or its groups would line up from the right. */
export function leftToRight(text: string): string {
  return `\u2066${text}\u2069`;
}

const SIGNED_NUMBER = /(^|[\s(])([-−+×][\d۰-۹](?:[٬٫,.]?[\d۰-۹])*٪?)(?=$|[\s)،؛])/g;

/** Of a Latin code that ends in a digit, before a number with its Persian word. */
const CODE_BEFORE_NUMBER = /[A-Za-z][\w۰-۹./-]*[\d۰-۹](?= [\d۰-۹.,٫٬/]+ ?[آ-ی])/g;

/**
 * Sets a line as it stands on paper: each sign at the left of its number, where a Persian line would put it at the right
 * and "+" look like a nought; a number after the code before it ("10W-40 20 لیتری"); and no «ریال» alone on a line.
 */
export function typeset(line: string): string {
  return line
    .replace(SIGNED_NUMBER, (_, before: string, number: string) => before + leftToRight(number))
    .replace(CODE_BEFORE_NUMBER, '$&\u200f')
    .replaceAll(' ریال', '\u00a0ریال');
}

/** For a Persian line that begins with a Latin code, which would otherwise turn all of it left to right. */
export function rightToLeft(line: string): string {
  return line && `\u200f${line}`;
}

/** Digits that only these signs part keep their order by themselves, and so do plain words and what is held already. */
const KEEPS_ORDER = /^[\d۰-۹.,:/]*$|^[A-Za-z— ]*$|\u2066/;
/** Persian letters, and a time after its date. */
const READS_FROM_RIGHT = /[آ-ی]|^[\d۰-۹]{4}\/[\d۰-۹/]+ /;

/**
 * A code as a Persian line shows it, which would otherwise swap its groups ("58101-2SA70", "0 986 452 041"), or run from
 * the left when it begins with it. For showing only: what is searched, copied or sent has no such marks in it.
 */
export function isolateCode(code: Maybe<string | number>): string {
  const text = String(code ?? '');
  return KEEPS_ORDER.test(text) || READS_FROM_RIGHT.test(text) ? text : rightToLeft(leftToRight(text));
}

/** The same for a code in a line that the server has put together. */
export function withIsolatedCode(line: string, code: Maybe<string>): string {
  return code ? line.replace(code, isolateCode) : line;
}

const WORD_FROM_DIGIT = /(?<=^|[\s(«*:])[\d۰-۹][\w۰-۹./-]*[\w۰-۹]/gm;
/** A range or a date with slashes has neither a letter nor two dashes. */
const IS_CODE = /[a-z]|-.+-/i;

/** The same for all codes in words of the server's own. One that begins with a letter keeps its order by itself. */
export function withIsolatedCodes(text: string): string {
  return text.replace(WORD_FROM_DIGIT, word => (IS_CODE.test(word) ? isolateCode(word) : word));
}

/** Splits a line into what lies around its codes, at even places, and the codes without their marks, at odd ones. */
export function splitAtCodes(line: string): string[] {
  return line.split(/\u200f\u2066([^\u2069]*)\u2069/);
}

/** The same text whatever keyboard it was typed on: Latin digits, and the Persian yeh and kaf for the Arabic ones. */
export function foldKeyboards(text: string): string {
  return toLatinDigits(text).replace(/ي/g, 'ی').replace(/ك/g, 'ک');
}
