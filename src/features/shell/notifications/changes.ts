import { useMutation, useQueryClient } from '@tanstack/react-query';

import { useShopId } from '@/core/session/useShopId';
import { useChange } from '@/patterns';

import { notificationKeys } from './queries';
import type { NotificationMessage } from './rules';
import { markAllMessagesSeen, markMessageSeen } from './service';

/** A tapped message counts as seen at once; a refusal takes that back. No `useChange`: several may be on their way. */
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
