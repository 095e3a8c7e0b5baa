/*
 * Puts the app to sleep and wakes it to check when `useRenewOnReturn` reads an infinite list
 * again. One cache and one rendered hook serve all the expectations, so their order matters: each
 * sleep starts from the pages and read times that the steps before it left.
 */
import { QueryClientProvider, useInfiniteQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { bindQueryManagers, createQueryClient } from '@/core/server/queryClient';

import { useRenewOnReturn } from './useRenewOnReturn';

jest.mock('@/core/device/connection', () => ({ watchConnection: () => () => {} }));

const MINUTE_MS = 60_000;
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

/** A phone that sleeps stops the timers too: only the clock goes on. */
async function sleep(ms: number) {
  const turn = (state: AppStateStatus) =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
  turn('background');
  jest.setSystemTime(Date.now() + ms);
  turn('active');
  await pass();
  // Outlasts the 300 ms that the hook waits after the return before it renews.
  await pass(1_000);
}

test('after a sleep, old rows are read again; a list that was scrolled far, only after a while', async () => {
  jest.useFakeTimers();
  const queryClient = createQueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  bindQueryManagers(queryClient);
  const readPage = jest.fn(async () => []);
  const { result } = renderHook(
    () => {
      const read = useInfiniteQuery({
        queryKey: ['rows'],
        queryFn: readPage,
        initialPageParam: 1,
        getNextPageParam: (_, pages) => pages.length + 1,
      });
      // No navigator surrounds the hook, so the screen counts as in front.
      useRenewOnReturn(read);
      return read;
    },
    { wrapper },
  );
  const readsAfter = async (ms: number) => {
    readPage.mockClear();
    await sleep(ms);
    return readPage.mock.calls.length;
  };

  await pass();
  expect(await readsAfter(MINUTE_MS)).toBe(1);
  for (let page = 2; page <= 4; page++) await act(() => result.current.fetchNextPage());
  // Four pages exceed the limit of three, and one minute is less than five: nothing is read.
  expect(await readsAfter(MINUTE_MS)).toBe(0);
  // After an hour the length no longer counts, and the refetch calls `readPage` once per page.
  expect(await readsAfter(60 * MINUTE_MS)).toBe(4);
});
