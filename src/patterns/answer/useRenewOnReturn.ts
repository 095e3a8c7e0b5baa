import { NavigationContext } from 'expo-router/react-navigation';
import { use, useEffect, useEffectEvent } from 'react';

import type { Read } from '@/core/server/read';

/** Whoever is deeper in a list is working in it; reading it anew would cost a request for every page. */
const MOST_PAGES = 3;

/** Tabs and covered screens stay mounted, so nothing would renew what has grown old there when the user comes back. */
export function useRenewOnReturn(...reads: Read<unknown>[]): void {
  const navigation = use(NavigationContext);
  // Asked while drawing: the cache only reports a change of what a drawing has looked at.
  const outdated = reads.filter(isWorthRenewing);
  const renew = useEffectEvent(() => outdated.forEach(read => void read.refetch({ cancelRefetch: false })));
  useEffect(() => navigation?.addListener('focus', () => renew()), [navigation]);
}

function isWorthRenewing({ data, isStale }: Read<unknown>): boolean {
  const { pages = [] } = (data ?? {}) as { pages?: unknown[] };
  return data !== undefined && isStale && pages.length <= MOST_PAGES;
}
