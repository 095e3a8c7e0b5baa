import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ApiError } from '@/core/server/apiError';
import { createQueryClient } from '@/core/server/queryClient';
import { sessionGeneration } from '@/core/session/sessionStore';
import { currentToast } from '@/design/components/feedback/toasts';

import type { ChangeRecipe } from './GuardedChange';
import { useChange } from './useChange';
import { useSavedValue, useSettleValues } from './useSavedValue';

const REFUSED = new ApiError('validation', 'موجودی کافی نیست.');
const LOST = new ApiError('server', 'مشکلی پیش آمد!', { status: 504 });

let queryClient = createQueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const after = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

beforeEach(() => {
  jest.useFakeTimers();
  queryClient = createQueryClient();
});
afterEach(() => jest.useRealTimers());

describe('a guarded change', () => {
  function sheet(recipe: Omit<ChangeRecipe<number>, 'key' | 'title'>) {
    const onDone = jest.fn();
    const hook = renderHook(() => useChange({ key: ['pay'], title: 'پرداخت', ...recipe }, { onDone }), {
      wrapper,
    });
    return { ...hook, onDone, press: (amount: number) => act(() => void hook.result.current.run(amount)) };
  }

  test('is not started again by a sheet that was closed and opened while it saves', async () => {
    const send = jest.fn(() => after(1_000));
    const first = sheet({ send });
    first.press(5);
    first.unmount();
    const second = sheet({ send });
    expect(second.result.current.isBusy).toBe(true);
    second.press(5);
    second.press(6);
    await pass(1_000);
    expect(send.mock.calls).toEqual([[5]]);
    expect([first.onDone.mock.calls.length, second.onDone.mock.calls.length]).toEqual([0, 1]);
  });

  test('tells its refusal to whoever has left, but not to the next user', async () => {
    const send = () => after(1_000).then(() => Promise.reject(REFUSED));
    const left = sheet({ send });
    left.press(5);
    left.unmount();
    await pass(1_000);
    const told = currentToast();
    expect(told).toMatchObject({ text: 'پرداخت انجام نشد. موجودی کافی نیست.', tone: 'danger' });

    const signedOut = sheet({ send });
    signedOut.press(5);
    signedOut.unmount();
    sessionGeneration.begin();
    await pass(1_000);
    expect(currentToast()).toBe(told);
  });

  test.each([
    ['a lost answer that had arrived', LOST, true, 1],
    ['a lost answer that had not', LOST, false, 2],
    ['a refusal', REFUSED, true, 2],
  ])('after %s', async (_title, failure, isThere, sent) => {
    const send = jest.fn().mockRejectedValueOnce(failure).mockResolvedValue(undefined);
    const { press, result, onDone } = sheet({ send, hasArrived: async () => isThere });
    press(5);
    await pass();
    expect(result.current.message).toBe(failure.message);
    press(5);
    await pass();
    expect(send).toHaveBeenCalledTimes(sent);
    expect(onDone).toHaveBeenCalledTimes(1);
  });

  test('is done only after the re-read, and stops sending before it', async () => {
    renderHook(() => useQuery({ queryKey: ['list'], queryFn: () => after(500).then(() => 1) }), { wrapper });
    await pass(500);
    const { press, result, onDone } = sheet({ send: async () => {}, stale: [['list']] });
    press(5);
    await pass(499);
    expect(result.current).toMatchObject({ isBusy: true, isSending: false });
    await pass(1);
    expect(onDone).toHaveBeenCalled();
  });
});

describe('a saved value', () => {
  function stepper(save: jest.Mock = jest.fn(async () => {})) {
    const onFailure = jest.fn();
    const hook = renderHook(
      ({ saved }: { saved: number }) => ({
        ...useSavedValue<number>(
          { key: ['order', 'qty'], title: 'تغییر تعداد', saved, save, delayMs: 700 },
          onFailure,
        ),
        settle: useSettleValues(['order']),
      }),
      { wrapper, initialProps: { saved: 3 } },
    );
    return { ...hook, save, onFailure, change: (qty: number) => act(() => hook.result.current.change(qty)) };
  }

  test('quick presses are sent once, with the last quantity', async () => {
    const { save, result, change } = stepper();
    change(4);
    await pass(600);
    change(5);
    await pass(699);
    expect(save).not.toHaveBeenCalled();
    expect(result.current.value).toBe(5);
    await pass(1);
    expect(save.mock.calls).toEqual([[5]]);
  });

  test('a quantity set just before leaving is sent on leaving, and only then', async () => {
    const { save, unmount, change } = stepper();
    change(7);
    unmount();
    expect(save.mock.calls).toEqual([[7]]);
    await pass(1_000);
    expect(save).toHaveBeenCalledTimes(1);
  });

  test('an answer to an earlier change leaves what is being set; a later one shows', async () => {
    const { result, rerender, change } = stepper();
    change(8);
    rerender({ saved: 4 });
    expect(result.current.value).toBe(8);
    await pass(700);
    rerender({ saved: 6 });
    expect(result.current.value).toBe(6);
  });

  test('what the server lowered shows lowered, and a refusal returns to it', async () => {
    const { result, change, onFailure } = stepper(
      jest.fn().mockResolvedValueOnce(6).mockRejectedValue(REFUSED),
    );
    change(9);
    await pass(700);
    change(7);
    expect(await act(result.current.settle)).toBe(false);
    expect(result.current.value).toBe(6);
    expect(onFailure).toHaveBeenCalledWith(REFUSED.message, REFUSED);
  });

  test('after a lost answer, settling sets the quantity that shows', async () => {
    const { save, result, change } = stepper(
      jest.fn().mockRejectedValueOnce(LOST).mockResolvedValue(undefined),
    );
    change(9);
    await pass(700);
    expect(await act(result.current.settle)).toBe(true);
    expect(save.mock.calls).toEqual([[9], [3]]);
  });
});
