import { toLatinDigits } from './digits';

export const MOBILE_LENGTH = 11;

/** The number in the platform's form ("09…"), or the cleaned text if it isn't recognised as a mobile number. */
export function normalizeMobile(text: string): string {
  const cleaned = toLatinDigits(text).replace(/[\s()-]/g, '');
  if (cleaned.startsWith('+98')) return `0${cleaned.slice(3)}`;
  if (cleaned.startsWith('0098')) return `0${cleaned.slice(4)}`;
  if (cleaned.startsWith('98') && cleaned.length === 12) return `0${cleaned.slice(2)}`;
  if (cleaned.startsWith('9') && cleaned.length === 10) return `0${cleaned}`;
  return cleaned;
}

/**
 * The text of a mobile field after a change. A country code becomes the leading zero as soon as it is complete, typed
 * or pasted. Until then, the field keeps it as typed.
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
