export interface TokenSet {
  accessToken: string;
  refreshToken: string;
  /** Epoch milliseconds of the device's clock. */
  expiresAt: number;
}

const RENEWAL_MARGIN_MS = 600_000;

export function toTokenSet(
  accessToken: string,
  refreshToken: string,
  expiresInMinutes: number,
  now = Date.now(),
): TokenSet {
  return { accessToken, refreshToken, expiresAt: now + expiresInMinutes * 60_000 };
}

export function shouldRefreshSoon(tokens: TokenSet, now = Date.now()): boolean {
  return tokens.expiresAt - now < RENEWAL_MARGIN_MS;
}

export interface RefreshCoordinator {
  /** Returns the new access token. During a refresh, further calls get the result of that refresh. */
  refresh(): Promise<string>;
  readonly isRefreshing: boolean;
}

export function createRefreshCoordinator(run: () => Promise<string>): RefreshCoordinator {
  let flight: Promise<string> | null = null;
  return {
    refresh() {
      flight ??= run().finally(() => {
        flight = null;
      });
      return flight;
    },
    get isRefreshing() {
      return flight !== null;
    },
  };
}
