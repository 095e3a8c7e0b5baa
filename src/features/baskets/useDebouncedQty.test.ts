/*
 * Checks with fake timers when a set quantity reaches `commit` and which quantity shows in the
 * meantime. `stepper` renders the hook with the value 3 and its default delay of 700 ms; the tests
 * then set quantities, let time pass, unmount or hand in a new value.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useDebouncedQty } from './useDebouncedQty';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function stepper() {
  const commit = jest.fn();
  const hook = renderHook(({ value }: { value: number }) => useDebouncedQty(value, commit), {
    initialProps: { value: 3 },
  });
  return { commit, ...hook, change: (qty: number) => act(() => hook.result.current[1](qty)) };
}

test('quick presses are committed once, with the last quantity', () => {
  const { commit, result, change } = stepper();
  change(4);
  act(() => jest.advanceTimersByTime(600));
  change(5);
  // By now 1299 ms have passed since the first press but only 699 since the second, which
  // restarted the wait. The one millisecond below completes the 700.
  act(() => jest.advanceTimersByTime(699));
  expect(commit).not.toHaveBeenCalled();
  expect(result.current[0]).toBe(5);
  act(() => jest.advanceTimersByTime(1));
  expect(commit.mock.calls).toEqual([[5]]);
});

test('a quantity set just before leaving is committed on leaving, and only then', () => {
  const { commit, unmount, change } = stepper();
  change(7);
  unmount();
  expect(commit.mock.calls).toEqual([[7]]);
  jest.runAllTimers();
  expect(commit).toHaveBeenCalledTimes(1);
});

test('an answer to an earlier change leaves what is being set; a later one shows', () => {
  const { result, rerender, change } = stepper();
  change(8);
  // The 8 is still pending, so the 4 doesn't replace it. Once the timers have run, nothing is
  // pending and the 6 does.
  rerender({ value: 4 });
  expect(result.current[0]).toBe(8);
  act(() => jest.runAllTimers());
  rerender({ value: 6 });
  expect(result.current[0]).toBe(6);
});
