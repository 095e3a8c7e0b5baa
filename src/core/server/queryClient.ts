import {
  focusManager,
  notifyManager,
  onlineManager,
  QueryClient,
  type QueryKey,
} from '@tanstack/react-query';
import { AppState } from 'react-native';

import { watchConnection } from '../device/connection';
import { ApiError } from './apiError';

export function createQueryClient(): QueryClient {
  // A button must know that its request is under way before a second tap reaches it.
  notifyManager.setScheduler(queueMicrotask);
  return new QueryClient({
    defaultOptions: {
      queries: {
        retry: (failureCount, error) => failureCount < 1 && error instanceof ApiError && error.isRetryable,
        refetchOnReconnect: true,
        // Every hidden tab would ask at once: the screen in front renews itself, by `useRenewOnReturn`.
        refetchOnWindowFocus: false,
        staleTime: 30_000,
      },
      // Offline, a paused mutation would be sent later, unseen: it fails now instead.
      mutations: { retry: false, networkMode: 'always' },
    },
  });
}

/** Ties the cache to the device: online by its connection, focused while the app is in front. */
export function bindQueryManagers(queryClient: QueryClient): () => void {
  onlineManager.setEventListener(watchConnection);
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') noticeAge(queryClient);
    focusManager.setFocused(state === 'active');
  });
  return () => subscription.remove();
}

/** Answers grow old by a timer, and Android's timers stand still while the phone sleeps: the clock tells. */
function noticeAge(queryClient: QueryClient): void {
  const queries = queryClient.getQueryCache().getAll();
  notifyManager.batch(() =>
    queries.forEach(({ observers }) => observers.forEach(observer => observer.updateResult())),
  );
}

/** The freshness of a read that no change of the business touches, such as a list of choices or of rights. */
export function lasting(staleTime: number) {
  return { staleTime, meta: { outlastsChanges: true } };
}

/**
 * One business stands behind all screens: a sale changes stock, orders, ledger and dashboard alike. So any change makes
 * the answers stale, and they are read again when they are next looked at. What the change itself has put into the
 * cache, after `begunAt`, stays fresh.
 */
export function makeStale(queryClient: QueryClient, begunAt: number): void {
  void queryClient.invalidateQueries({
    refetchType: 'none',
    predicate: ({ meta, state }) => state.dataUpdatedAt < begunAt && !meta?.outlastsChanges,
  });
}

/**
 * Lets a record's own screen open with the row that a list has of it. The row is as old as the list's answer, so that the
 * screen renews it when it is due, and it never takes the place of something newer.
 */
export function openWithRow(
  queryClient: QueryClient,
  row: unknown,
  { listKey, recordKey }: { listKey: QueryKey; recordKey: QueryKey },
): void {
  const list = queryClient.getQueryState(listKey);
  const updatedAt = list?.dataUpdatedAt ?? 0;
  if ((queryClient.getQueryState(recordKey)?.dataUpdatedAt ?? 0) > updatedAt) return;
  queryClient.setQueryData(recordKey, row, { updatedAt });
  if (list?.isInvalidated) void queryClient.invalidateQueries({ queryKey: recordKey });
}
