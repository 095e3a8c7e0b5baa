/*
 * Checks the password form and converts it for sending. Only the code is trimmed and converted to
 * Latin digits; the passwords are compared and sent exactly as typed.
 */
import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { errorText } from '@/core/server/apiError';

import { OTP_LENGTH } from '../signIn/rules';

export interface PasswordForm {
  otp: string;
  newPassword: string;
  confirmPassword: string;
}

/** The server expects the code as a number, so "0123" is sent as 123. */
export interface PasswordChange extends Omit<PasswordForm, 'otp'> {
  otp: number;
}

export function passwordProblem({ otp, newPassword, confirmPassword }: PasswordForm): string | null {
  const code = toLatinDigits(otp.trim());
  // Tested after the conversion, because `\D` matches Persian digits too.
  if (code.length !== OTP_LENGTH || /\D/.test(code)) {
    return `کد پیامکی ${toPersianDigits(OTP_LENGTH)} رقمی را وارد کنید.`;
  }
  if (newPassword === '') return 'رمز عبور جدید را وارد کنید.';
  return confirmPassword === newPassword ? null : 'تکرار رمز عبور با رمز جدید یکسان نیست.';
}

/**
 * Needs a form that `passwordProblem` accepts: a code such as "12a4" would become `NaN`.
 */
export function passwordChangeOf({ otp, ...passwords }: PasswordForm): PasswordChange {
  return { otp: Number(toLatinDigits(otp.trim())), ...passwords };
}

export function failureText(failure: unknown): string {
  return errorText(failure, 'انجام نشد؛ دوباره تلاش کنید.');
}
