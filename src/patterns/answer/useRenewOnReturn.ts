import { focusManager } from '@tanstack/react-query';
import { NavigationContext } from 'expo-router/react-navigation';
import { use, useEffect, useEffectEvent } from 'react';

import type { Read } from '@/core/server/read';

/** Whoever is deeper in a list is working in it; reading it anew would cost a request for every page. */
const MOST_PAGES = 3;
/** Rows older than this aren't being worked in any more, and cost what they must. */
const LONG_AGO_MS = 5 * 60_000;
/** The drawings that tell which answers have grown old come first. */
const CATCH_UP_MS = 300;

/**
 * Renews what has grown old when the user comes back to the screen, or to the app while the screen is in front. Tabs and
 * covered screens stay mounted: nothing else would do it, or all of them at once.
 */
export function useRenewOnReturn(...reads: Read<unknown>[]): void {
  const navigation = use(NavigationContext);
  // Asked while drawing: the cache only reports a change of what a drawing has looked at.
  const stale = reads.filter(({ data, error, isStale }) => (data !== undefined || error) && isStale);
  const renew = useEffectEvent(() =>
    stale.filter(isWorthRenewing).forEach(read => void read.refetch({ cancelRefetch: false })),
  );
  useEffect(() => navigation?.addListener('focus', () => renew()), [navigation]);
  useEffect(() => {
    const renewInFront = () => {
      if (navigation?.isFocused() ?? true) renew();
    };
    return focusManager.subscribe(isAppInFront => {
      if (isAppInFront) setTimeout(renewInFront, CATCH_UP_MS);
    });
  }, [navigation]);
}

function isWorthRenewing({ data, dataUpdatedAt = 0 }: Read<unknown>): boolean {
  const { pages = [] } = (data ?? {}) as { pages?: unknown[] };
  return pages.length <= MOST_PAGES || Date.now() - dataUpdatedAt > LONG_AGO_MS;
}
