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
        // All hidden tabs would renew their data at once. `useRenewOnReturn` renews only the screen in front.
        refetchOnReconnect: ({ state }) => state.data === undefined,
        refetchOnWindowFocus: false,
        staleTime: 30_000,
      },
      // Offline, a paused mutation would be sent later, without the user's knowledge. This way it fails at once.
      mutations: { retry: false, networkMode: 'always' },
    },
  });
}

/** Tells the cache whether the device is online, and whether the app is in front. */
export function bindQueryManagers(queryClient: QueryClient): () => void {
  onlineManager.setEventListener(watchConnection);
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') noticeAge(queryClient);
    focusManager.setFocused(state === 'active');
  });
  return () => subscription.remove();
}

/** The cache marks reads as stale by timers, but Android stops them while the phone sleeps. This checks the clock. */
function noticeAge(queryClient: QueryClient): void {
  const queries = queryClient.getQueryCache().getAll();
  notifyManager.batch(() =>
    queries.forEach(({ observers }) => observers.forEach(observer => observer.updateResult())),
  );
}

/** For a read that no change makes stale, such as a list of choices or the user's rights. */
export function lasting(staleTime: number) {
  return { staleTime, meta: { outlastsChanges: true } };
}

/**
 * All screens show the same business: a sale changes its stock, orders, ledger and dashboard. So every change makes all
 * reads stale, except `lasting` ones. Each is renewed when the user next looks at it. Data that has come into the cache
 * after the given time stays fresh.
 */
export function makeStale(queryClient: QueryClient, since: number): void {
  void queryClient.invalidateQueries({
    refetchType: 'none',
    predicate: ({ meta, state }) => state.dataUpdatedAt < since && !meta?.outlastsChanges,
  });
}

/**
 * Opens a record's screen with the row that a list has already loaded. The row counts as old as the list's answer, so
 * the screen renews it in time. It never replaces newer data.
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
