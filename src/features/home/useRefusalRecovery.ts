import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { errorText } from '@/core/server/apiError';
import type { Read } from '@/core/server/read';
import { useShopId } from '@/core/session/useShopId';
import { type HomeDashboardKind, isNotAllowedMessage } from '@/features/dashboards/kinds';
import { homeKeys } from '@/features/dashboards/queries';

import { rememberedKind } from './rememberedKind';

/**
 * If the server refuses the shown kind, the user's roles have changed. Forgets the choice, and asks which kinds are
 * allowed now; only once for each kind, since the server may name a refused one again.
 */
export function useRefusalRecovery(
  kind: HomeDashboardKind | null,
  { error, isFetching }: Read<unknown>,
): void {
  const queryClient = useQueryClient();
  const shop = useShopId();
  const askedAbout = useRef(new Set<string>());
  const isRefused = !isFetching && isNotAllowedMessage(errorText(error, ''));

  useEffect(() => {
    if (!isRefused) return;
    void rememberedKind.set(null);
    const refusal = `${shop} ${kind}`;
    if (askedAbout.current.has(refusal)) return;
    askedAbout.current.add(refusal);
    void queryClient.invalidateQueries({ queryKey: homeKeys.resolve(shop) });
  }, [isRefused, kind, shop, queryClient]);
}
