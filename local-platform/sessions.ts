import { randomUUID } from 'node:crypto';

import type { Account, AccountProfile } from './accounts';

export interface Session {
  account: Account;
  profile: AccountProfile;
}

export interface TokenAnswer {
  token: string;
  refreshToken: string;
  expiresInMinutes: number;
}

const LIFETIME_MINUTES = 60;

/** Who is signed in, by access token and by refresh token. */
export class Sessions {
  private readonly byAccessToken = new Map<string, { session: Session; expiresAt: number }>();
  private readonly byRefreshToken = new Map<string, Session>();

  open(session: Session): TokenAnswer {
    const token = randomUUID();
    const refreshToken = randomUUID();
    this.byAccessToken.set(token, { session, expiresAt: Date.now() + LIFETIME_MINUTES * 60_000 });
    this.byRefreshToken.set(refreshToken, session);
    return { token, refreshToken, expiresInMinutes: LIFETIME_MINUTES };
  }

  /** Null if the access token is unknown or has expired. */
  of(accessToken: string): Session | null {
    const held = this.byAccessToken.get(accessToken);
    return held && held.expiresAt > Date.now() ? held.session : null;
  }

  /** Returns new tokens. The old refresh token stays valid, so that a lost answer doesn't end the session. */
  renew(refreshToken: string): TokenAnswer | null {
    const session = this.byRefreshToken.get(refreshToken);
    return session ? this.open(session) : null;
  }

  close(accessToken: string): void {
    const session = this.of(accessToken);
    for (const [token, held] of this.byAccessToken) {
      if (held.session === session) this.byAccessToken.delete(token);
    }
    for (const [token, held] of this.byRefreshToken) {
      if (held === session) this.byRefreshToken.delete(token);
    }
  }

  expireAccessTokens(): void {
    this.byAccessToken.clear();
  }
}
