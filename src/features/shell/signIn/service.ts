/*
 * Holds the sign-in's requests to the platform. `fetchCaptcha`, `sendOtp` and `login` run before
 * there is a session, so they pass `skipAuth`. `checkSession` asks about the session itself and
 * goes without that flag.
 */
import { api } from '@/core/server/api';
import { recordOf } from '@/core/server/records';

import {
  type CaptchaChallenge,
  type CheckAnswer,
  interpretLogin,
  type LoginCredentials,
  type LoginOutcome,
  type OtpRequest,
} from './rules';

export async function fetchCaptcha(): Promise<CaptchaChallenge> {
  const { data } = await api.sec.get<CaptchaChallenge>('captcha', { skipAuth: true });
  return recordOf(data);
}

/** Outside production the answer may be the code itself. */
export async function sendOtp(request: OtpRequest): Promise<unknown> {
  const { mobileNumber, captchaId, captchaAnswer, changePassword = false } = request;
  // Names each field, so that extra properties of the request object aren't sent. `changePassword`
  // is false unless the caller sets it.
  const body = { mobileNumber, captchaId, captchaAnswer, changePassword };
  const { data } = await api.sec.post<unknown>('sentOtp', body, { skipAuth: true });
  return data;
}

export async function login(credentials: LoginCredentials): Promise<LoginOutcome> {
  const { otp, mobileNumber, shopId, password, ownerUserInfoId } = credentials;
  const body = { otp, mobileNumber, shopId, password, ownerUserInfoId };
  const { data } = await api.sec.post<unknown>('login', body, { skipAuth: true });
  // A list becomes a choice of profiles, and an answer with a token a signed-in user. Anything
  // else becomes an empty choice.
  return interpretLogin(data);
}

/** Which business the session belongs to. */
export async function checkSession(): Promise<CheckAnswer> {
  const { data } = await api.sec.post<CheckAnswer>('check');
  return recordOf(data);
}
