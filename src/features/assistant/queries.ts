/** The bottom bar uses this file, so everything that it imports is loaded when the app starts. */
import { useQuery } from '@tanstack/react-query';

import { lasting } from '@/core/server/queryClient';
import { useSession } from '@/core/session/SessionProvider';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { AssistantUnavailableError } from './errors';
import { fetchCapabilities, fetchWelcome } from './service';

const FRESH_MS = 300_000;

export const assistantKeys = {
  all: ['assistant'] as const,
  capabilities: (shopId: ShopId) => [...assistantKeys.all, 'capabilities', shopId],
  welcomes: ['assistant', 'welcome'] as const,
  welcome: (shopId: ShopId, period = 'year') => [...assistantKeys.welcomes, shopId, period],
  boot: (userId: unknown, counter: number) => [...assistantKeys.all, 'boot', userId, counter],
};

/** What the assistant may do for this account. If a renewal fails, the old answer stays, unless it was switched off. */
export function useAssistantCapabilities() {
  const { status } = useSession();
  const read = useQuery({
    queryKey: assistantKeys.capabilities(useShopId()),
    queryFn: ({ signal }) => fetchCapabilities(signal),
    enabled: status === 'signedIn',
    ...lasting(FRESH_MS),
    retry: false,
  });
  const unavailable = read.error instanceof AssistantUnavailableError;
  return { read, unavailable, available: !unavailable && !!read.data?.tools.length };
}

export function useAssistantWelcome(enabled: boolean, period?: string) {
  return useQuery({
    queryKey: assistantKeys.welcome(useShopId(), period),
    queryFn: ({ signal }) => fetchWelcome(period, signal),
    enabled,
    staleTime: FRESH_MS,
    retry: false,
  });
}
