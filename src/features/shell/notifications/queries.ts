import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { useSession } from '@/core/session/SessionProvider';
import { type ShopId, useShopId } from '@/core/session/useShopId';
import { useChange } from '@/patterns';

import type { NotificationMessage } from './rules';
import { fetchMessages, markAllMessagesSeen, markMessageSeen } from './service';

const POLLING_MS = 60_000;

export const notificationKeys = {
  all: ['notifications'] as const,
  list: (shopId: ShopId) => ['notifications', 'list', shopId] as const,
};

export function useMessages() {
  const { status } = useSession();
  return useQuery({
    queryKey: notificationKeys.list(useShopId()),
    queryFn: ({ signal }) => fetchMessages(signal),
    enabled: status === 'signedIn',
    refetchInterval: POLLING_MS,
    retry: false,
  });
}

/** The message counts as seen from the tap on; a refusal takes that back. No `useChange`: several may be on their way at once. */
export function useMarkMessageSeen() {
  const queryClient = useQueryClient();
  const listKey = notificationKeys.list(useShopId());

  return useMutation({
    mutationFn: markMessageSeen,
    async onMutate(userMessageId) {
      // An answer already on its way would bring the old state back.
      await queryClient.cancelQueries({ queryKey: listKey });
      const before = queryClient.getQueryData<NotificationMessage[]>(listKey);
      queryClient.setQueryData<NotificationMessage[]>(listKey, messages =>
        messages?.map(message =>
          message.userMessageId === userMessageId ? { ...message, isSeen: true } : message,
        ),
      );
      return { before };
    },
    onError: (_failure, _id, context) => {
      if (context?.before) queryClient.setQueryData(listKey, context.before);
    },
    onSettled: () => queryClient.invalidateQueries({ queryKey: listKey }),
  });
}

export function useMarkAllMessagesSeen() {
  const listKey = notificationKeys.list(useShopId());
  return useChange(
    {
      key: [...listKey, 'seenAll'],
      title: 'علامت‌گذاری پیام‌ها',
      send: markAllMessagesSeen,
      stale: [listKey],
      doneText: () => null,
    },
    { failureAs: 'toast' },
  );
}
