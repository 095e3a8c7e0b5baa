import { useQuery } from '@tanstack/react-query';

import { useSession } from '@/core/SessionProvider';

import { fetchCapabilities } from './service';

export const assistantKeys = {
  capabilities: (shopId?: string) => ['assistant', 'capabilities', shopId] as const,
};

/** What the assistant may do for this account; without any tool it isn't offered. */
export function useAssistantCapabilities() {
  const { status, profile } = useSession();
  const query = useQuery({
    queryKey: assistantKeys.capabilities(profile?.shopId),
    queryFn: ({ signal }) => fetchCapabilities(signal),
    enabled: status === 'signedIn',
    staleTime: 300_000,
    retry: false,
  });
  return { ...query, available: (query.data?.tools?.length ?? 0) > 0 };
}
