import { focusManager, onlineManager } from '@tanstack/react-query';
import { NavigationContext } from 'expo-router/react-navigation';
import { use, useEffect, useEffectEvent } from 'react';

import type { Read } from '@/core/server/read';

/** A longer list isn't renewed: the user is working in it, and each of its pages would cost a request. */
const MOST_PAGES = 3;
/** After this time, the user isn't working in the list any more, and it is renewed whatever its length. */
const LONG_AGO_MS = 5 * 60_000;
/** The app needs this time to render what has become stale. */
const CATCH_UP_MS = 300;

/**
 * Renews stale reads when the user returns to the screen, or to the app while the screen is in front. Tabs and covered
 * screens stay mounted, so mounting doesn't renew them, and the cache itself would renew all of them at once.
 */
export function useRenewOnReturn(...reads: Read<unknown>[]): void {
  const navigation = use(NavigationContext);
  // `isStale` has to be read while rendering: the cache only reports changes of the fields that a render has used.
  const stale = reads.filter(({ data, error, isStale }) => (data !== undefined || error) && isStale);
  const renew = useEffectEvent(() =>
    stale.filter(isWorthRenewing).forEach(read => void read.refetch({ cancelRefetch: false })),
  );
  useEffect(() => navigation?.addListener('focus', () => renew()), [navigation]);
  useEffect(() => {
    const renewInFront = () => {
      if (navigation?.isFocused() ?? true) renew();
    };
    const renewSoon = (isBack: boolean) => void (isBack && setTimeout(renewInFront, CATCH_UP_MS));
    const subscriptions = [focusManager.subscribe(renewSoon), onlineManager.subscribe(renewSoon)];
    return () => subscriptions.forEach(unsubscribe => unsubscribe());
  }, [navigation]);
}

function isWorthRenewing({ data, dataUpdatedAt = 0 }: Read<unknown>): boolean {
  const { pages = [] } = (data ?? {}) as { pages?: unknown[] };
  return pages.length <= MOST_PAGES || Date.now() - dataUpdatedAt > LONG_AGO_MS;
}
