import { toLatinDigits } from './digits';

export const MOBILE_LENGTH = 11;

/** The number as the platform knows it ("09…"), or the cleaned text when it isn't recognisably a mobile number. */
export function normalizeMobile(text: string): string {
  const cleaned = toLatinDigits(text).replace(/[\s()-]/g, '');
  if (cleaned.startsWith('+98')) return `0${cleaned.slice(3)}`;
  if (cleaned.startsWith('0098')) return `0${cleaned.slice(4)}`;
  if (cleaned.startsWith('98') && cleaned.length === 12) return `0${cleaned.slice(2)}`;
  if (cleaned.startsWith('9') && cleaned.length === 10) return `0${cleaned}`;
  return cleaned;
}

/**
 * What a mobile field holds after a change. The country's code gives way to the leading zero as soon as it is there, key by
 * key as well as pasted: until then its plus stays, and its digits aren't taken for the start of a number.
 */
export function typedMobile(text: string): string {
  const typed = toLatinDigits(text).replace(/[^\d+]/g, '');
  return normalizeMobile(typed.replace(/^989/, '09'))
    .replace(/(?!^)\+/g, '')
    .slice(0, MOBILE_LENGTH);
}

export function isValidMobile(text: string): boolean {
  return /^09\d{9}$/.test(normalizeMobile(text));
}

export const mobileNumberRules = {
  required: 'شماره موبایل را وارد کنید',
  validate: (text: string) => isValidMobile(text) || 'شماره موبایل معتبر نیست',
};
