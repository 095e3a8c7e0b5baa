/*
 * Reads the messages of the current shop, repeating this every minute while the user is signed in.
 * The key is exported so that changes can find the same cached list.
 */
import { useQuery } from '@tanstack/react-query';

import { useSession } from '@/core/session/SessionProvider';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { fetchMessages } from './service';

const POLLING_MS = 60_000;

export const notificationKeys = {
  list: (shopId: ShopId) => ['notifications', 'list', shopId] as const,
};

export function useMessages() {
  const { status } = useSession();
  return useQuery({
    queryKey: notificationKeys.list(useShopId()),
    // Passing the signal on lets a cancelled query abort its request.
    queryFn: ({ signal }) => fetchMessages(signal),
    enabled: status === 'signedIn',
    refetchInterval: POLLING_MS,
    refetchOnWindowFocus: true,
    retry: false,
  });
}
