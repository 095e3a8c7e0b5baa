/*
 * Signs in to the local platform with a real request and shapes the result into name and value
 * pairs. Tokens and personal details come from the answer, while the shop and the mobile number
 * come from the account's own data.
 */
import { toTokenSet } from '@/core/session/tokens';

import { type AccountName, accounts } from '../../local-platform/accounts';

interface LoginAnswer {
  token: string;
  refreshToken: string;
  expiresInMinutes: number;
  userId: string;
  firstName: string;
  lastName: string;
  mobileNumber: string;
  profileImage: string;
  ownerTypeCode: string;
}

/** The entries that the app stores on the device after this account has signed in. */
export async function storedSession(platformPort: number, name: AccountName) {
  const { mobileNumber, password, profiles } = accounts[name];
  // The first profile is the one signed in with; an account without profiles fails here, before
  // the request.
  const [{ shopId, ownerUserInfoId, title, logoUrl }] = profiles;
  const response = await fetch(`http://127.0.0.1:${platformPort}/api/sec/login`, {
    method: 'POST',
    body: JSON.stringify({ mobileNumber, password, shopId, ownerUserInfoId }),
  });
  const { data } = (await response.json()) as { data: LoginAnswer };
  const { userId, firstName, lastName, profileImage, ownerTypeCode } = data;
  const entries = {
    tokens: toTokenSet(data.token, data.refreshToken, data.expiresInMinutes),
    profile: { shopId, ownerUserInfoId, title, logoUrl, ownerTypeCode },
    user: { userId, firstName, lastName, mobileNumber, profileImage },
  };
  // The key becomes part of the name: tokens is stored as korva.auth.tokens.
  return Object.entries(entries).map(([key, value]) => ({
    name: `korva.auth.${key}`,
    value: JSON.stringify(value),
  }));
}
