/*
 * Tests the checks of the password form and its conversion for sending. Each case overrides a few
 * fields of one valid form.
 */
import { passwordChangeOf, passwordProblem } from './rules';

/**
 * The Persian digits need converting and start with a zero; the space inside the password must
 * survive.
 */
const form = { otp: '۰۱۲۳', newPassword: 'a b', confirmPassword: 'a b' };

test.each([
  ['three digits', { otp: '123' }, 'کد پیامکی ۴ رقمی را وارد کنید.'],
  ['a letter', { otp: '12a4', newPassword: '' }, 'کد پیامکی ۴ رقمی را وارد کنید.'],
  ['no password', { newPassword: '', confirmPassword: '' }, 'رمز عبور جدید را وارد کنید.'],
  ['a space too many', { confirmPassword: 'a b ' }, 'تکرار رمز عبور با رمز جدید یکسان نیست.'],
  ['nothing wrong', { otp: ' ۰۱۲۳ ' }, null],
])('%s', (_title, change, problem) => {
  expect(passwordProblem({ ...form, ...change })).toBe(problem);
});

test('the code is sent as a number, the passwords as typed', () => {
  expect(passwordChangeOf(form)).toEqual({ otp: 123, newPassword: 'a b', confirmPassword: 'a b' });
});
