/*
 * Answers the sign-in calls of the development server by joining two objects that the caller
 * passes in. The desk handles captchas, codes, credentials and passwords, and the sessions lead
 * from a token to an account and one of its profiles. Login is the step that opens a session.
 * Later calls find it again by the access token of the request, and the grants they return depend
 * on the profile that was chosen at login.
 */
import { DevFixtureRefusal, type DevFixtureRequest, registerDevFixture } from '@/core/server/devFixtures';

import type { AccountProfile } from './accounts';
import { grantsOf } from './grants';
import type { Session, Sessions } from './sessions';
import type { CodeRequest, Credentials, PasswordChange, SignInDesk } from './SignInDesk';

interface LoginBody extends Credentials {
  /**
   * With several profiles, both ids have to match one of them. An account with a single profile
   * ignores them.
   */
  shopId?: string;
  ownerUserInfoId?: string;
}

export const SESSION_ENDED = 'نشست شما به پایان رسیده است. دوباره وارد شوید.';

/** The calls of the security service, and those of the user service about the signed-in person. */
export function registerSignInFixtures(desk: SignInDesk, sessions: Sessions): void {
  // Throws instead of returning null, so the handlers below can read the account and profile
  // without a check of their own. An unknown token and an expired one get the same refusal.
  const sessionOf = ({ accessToken }: DevFixtureRequest): Session => {
    const session = sessions.of(accessToken);
    if (!session) throw new DevFixtureRefusal(401, SESSION_ENDED);
    return session;
  };

  registerDevFixture('sec', 'GET', 'captcha', () => desk.captcha());
  registerDevFixture<CodeRequest>('sec', 'POST', 'sentOtp', body => desk.sendCode(body));
  // The two ids are taken out of the body first, so the desk gets the credentials without them.
  registerDevFixture<LoginBody>('sec', 'POST', 'login', ({ shopId, ownerUserInfoId, ...credentials }) => {
    const account = desk.identify(credentials);
    const { profiles } = account;
    const profile =
      profiles.length === 1
        ? profiles[0]
        : profiles.find(each => each.shopId === shopId && each.ownerUserInfoId === ownerUserInfoId);
    // No session is open at this point. The answer is a list of choices without tokens, and the
    // client has to repeat the login with the ids of one of them.
    if (!profile) return profiles.map(profileChoice);
    const session = { account, profile };
    return { ...sessions.open(session), ...userRecord(session), ...grantsOf(profile) };
  });
  // Looks at the refresh token alone, so it still works after the access token has expired.
  registerDevFixture<{ refreshToken: string }>('sec', 'POST', 'refreshToken', ({ refreshToken }) => {
    const tokens = sessions.renew(refreshToken);
    if (!tokens) throw new DevFixtureRefusal(401, SESSION_ENDED);
    return tokens;
  });
  // Doesn't go through sessionOf, so a token that leads to no session gets null as well, not a
  // 401.
  registerDevFixture('sec', 'POST', 'logout', (_body, _path, { accessToken }) => {
    sessions.close(accessToken);
    return null;
  });
  registerDevFixture<PasswordChange>('sec', 'POST', 'changePassword', (body, _path, request) => {
    desk.changePassword(sessionOf(request).account, body);
    return null;
  });

  registerDevFixture('sec', 'POST', 'check', (_body, _path, request) => {
    const { profile } = sessionOf(request);
    const { shopId, ownerUserInfoId } = profile;
    return { shopId, ownerUserInfoId, roleList: grantsOf(profile).roleList };
  });
  registerDevFixture('user', 'GET', 'menus', (_body, _path, request) => {
    return grantsOf(sessionOf(request).profile).menuList;
  });
  registerDevFixture('user', 'GET', 'profile', (_body, _path, request) => {
    const { account, profile } = sessionOf(request);
    return { ...account.person, ownerBusinessName: profile.businessName };
  });
}

/**
 * Names the fields one by one, so that the rest of the profile, such as the business name, stays
 * out of the answer.
 */
function profileChoice({ shopId, ownerUserInfoId, title, logoUrl, shopTypeDesc }: AccountProfile) {
  return { shopId, ownerUserInfoId, title, logoUrl, shopTypeDesc };
}

/**
 * The person comes from the account but the owner type from the chosen profile, so it can differ
 * between two logins of one person.
 */
function userRecord({ account, profile }: Session) {
  const { userId, firstName, lastName, mobileNumber, profileImage } = account.person;
  const { ownerTypeCode, ownerTypeDesc } = profile;
  return { userId, firstName, lastName, mobileNumber, profileImage, ownerTypeCode, ownerTypeDesc };
}
