/*
 * Exercises the hook in strict mode through a small wrapper: updates in a row, an owner that
 * refuses a change, and a value that gains an owner after mount.
 */
import { act, renderHook } from '@testing-library/react-native';
import { StrictMode } from 'react';

import { useControllableState, type ControllableStateOptions } from './useControllableState';

type Options = Partial<ControllableStateOptions<string[]>>;

/**
 * Options come last in the spread, so a test names only what it needs. A rerender replaces the
 * earlier options instead of merging with them.
 */
function renderState(initialProps: Options) {
  return renderHook(
    (options: Options) => useControllableState({ defaultValue: [], warnOnSwitchKey: 'test', ...options }),
    { initialProps, wrapper: StrictMode },
  );
}

it('reports each update once, to the latest callback, and builds it on the previous one', () => {
  const [stale, onChange] = [jest.fn(), jest.fn()];
  const { result, rerender } = renderState({ defaultValue: ['a'], onChange: stale });
  const [, setFirst] = result.current;
  rerender({ defaultValue: ['ignored'], onChange });

  // Both updates run before the next render, so the second has to find `b` without one.
  act(() => {
    setFirst(list => [...list, 'b'], { source: 'test' });
    setFirst(list => [...list, 'c']);
  });

  expect(result.current[0]).toEqual(['a', 'b', 'c']);
  expect(onChange.mock.calls).toEqual([
    [['a', 'b'], { source: 'test' }],
    [['a', 'b', 'c'], undefined],
  ]);
  expect(stale).not.toHaveBeenCalled();
});

it('forgets a change that the owner ignores', () => {
  const onChange = jest.fn();
  const { result } = renderState({ value: ['a'], onChange });
  const [, set] = result.current;

  act(() => set(list => [...list, 'refused']));
  // A separate `act` lets a render restore `['a']` first, so `refused` is gone from the next
  // result.
  act(() => set(list => [...list, 'b']));

  expect(result.current[0]).toEqual(['a']);
  expect(onChange).toHaveBeenLastCalledWith(['a', 'b'], undefined);
});

it('accepts a new owner, with a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { result, rerender } = renderState({});

  rerender({ value: ['owned'] });

  expect(result.current[0]).toEqual(['owned']);
  // Warnings are given once a key, so no earlier test here may trigger one for `test`.
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
