import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';
import type { ServerMenuItem } from '@/core/session/access';

export const OTP_LENGTH = 4;
export const CAPTCHA_LENGTH = 4;
export const OTP_SECONDS = 120;

export interface CaptchaChallenge {
  captchaId: string;
  imageDataUri: string;
}

export interface OtpRequest {
  mobileNumber: string;
  captchaId: string;
  captchaAnswer: string;
  /** True if the code is for a change of the password. */
  changePassword?: boolean;
}

/** A password or a one-time code. After the choice of a profile, also its two ids. */
export interface LoginCredentials {
  mobileNumber: string;
  password?: string;
  otp?: string;
  shopId?: string;
  ownerUserInfoId?: string;
}

export interface LoginUser {
  token: string;
  refreshToken: string;
  expiresInMinutes?: number | null;
  userId: string | number;
  firstName: string;
  lastName: string;
  mobileNumber: string;
  profileImage?: string | null;
  ownerTypeCode?: string | null;
  ownerTypeDesc?: string | null;
  roleList?: string[] | null;
  menuList?: ServerMenuItem[] | null;
}

/** One of the businesses that a mobile number belongs to. */
export interface LoginProfile {
  shopId: string;
  ownerUserInfoId: string;
  /** "name - market", or the name alone. */
  title?: string | null;
  logoUrl?: string | null;
  shopTypeDesc?: string | null;
}

export type LoginOutcome =
  { kind: 'signedIn'; user: LoginUser } | { kind: 'chooseProfile'; profiles: LoginProfile[] };

export interface CheckAnswer {
  shopId: string;
  ownerUserInfoId: string;
}

/** The platform answers with a signed-in user, or with the profiles to choose from. */
export function interpretLogin(answer: unknown): LoginOutcome {
  if (Array.isArray(answer)) return { kind: 'chooseProfile', profiles: arrayOf(answer) };
  const user = answer as LoginUser | null | undefined;
  return user?.token ? { kind: 'signedIn', user } : { kind: 'chooseProfile', profiles: [] };
}

export function splitProfileTitle(title?: string | null): { name: string; market: string } {
  const [name, ...market] = textOf(title).split(' - ');
  return { name, market: market.join(' - ') };
}

/** For example "02:00". */
export function formatCountdown(seconds: number): string {
  return [Math.floor(seconds / 60), seconds % 60].map(part => String(part).padStart(2, '0')).join(':');
}
