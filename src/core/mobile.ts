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

export function isValidMobile(text: string): boolean {
  return /^09\d{9}$/.test(normalizeMobile(text));
}

export const mobileNumberRules = {
  required: 'شماره موبایل را وارد کنید',
  validate: (text: string) => isValidMobile(text) || 'شماره موبایل معتبر نیست',
};
