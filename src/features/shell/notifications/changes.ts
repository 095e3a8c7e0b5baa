import { useMutation, useQueryClient } from '@tanstack/react-query';

import { useShopId } from '@/core/session/useShopId';
import { useChange } from '@/patterns';

import { notificationKeys } from './queries';
import type { NotificationMessage } from './rules';
import { markAllMessagesSeen, markMessageSeen } from './service';

/** Shows a message as seen at once; an error undoes this. No `useChange`, since several can be under way at a time. */
export function useMarkMessageSeen() {
  const queryClient = useQueryClient();
  const listKey = notificationKeys.list(useShopId());

  return useMutation({
    mutationFn: markMessageSeen,
    async onMutate(userMessageId) {
      // An older request would put the old state back into the cache.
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
