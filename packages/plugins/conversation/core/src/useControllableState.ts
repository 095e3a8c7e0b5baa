import { warnOnce } from '@qandor/core';
import { useCallback, useEffect, useInsertionEffect, useReducer, useRef, useState } from 'react';

import type { ChangeMeta } from './records';

export interface ControllableStateOptions<Value> {
  /** If given, the caller owns the value, and has to pass back each value that `onChange` reports. */
  value?: Value;
  defaultValue: Value;
  onChange?: (next: Value, meta?: ChangeMeta) => void;
  warnOnSwitchKey: string;
}

/** A function counts as an updater. To set a value that is a function itself, pass an updater that returns it. */
export type SetControllable<Value> = (
  next: Exclude<Value, (...args: never[]) => unknown> | ((current: Value) => Value),
  meta?: ChangeMeta,
) => void;

/**
 * A value that the caller may own, and a setter that stays the same function. Several updates in a row build on each
 * other, even before the owner has rendered the first one.
 */
export function useControllableState<Value>(
  options: ControllableStateOptions<Value>,
): [Value, SetControllable<Value>] {
  const { value, defaultValue, onChange, warnOnSwitchKey } = options;
  const [internalValue, setInternalValue] = useState(() => defaultValue);
  const isControlled = value !== undefined;
  const shown = isControlled ? value : internalValue;
  const [, renderAgain] = useReducer((renders: number) => renders + 1, 0);
  const internal = useRef(internalValue);
  const owner = useRef({ isControlled, value: shown, onChange });

  useInsertionEffect(() => {
    owner.current = { isControlled, value: shown, onChange };
  });
  useSwitchWarning(isControlled, warnOnSwitchKey);

  const setValue = useCallback<SetControllable<Value>>((next, meta) => {
    const isOwned = owner.current.isControlled;
    const current = isOwned ? owner.current.value : internal.current;
    const result = typeof next === 'function' ? (next as (current: Value) => Value)(current) : next;

    if (isOwned) {
      owner.current.value = result;
      // The next render restores the owner's value, in case the owner ignores the change.
      renderAgain();
    } else {
      internal.current = result;
      setInternalValue(() => result);
    }
    owner.current.onChange?.(result, meta);
  }, []);

  return [shown, setValue];
}

function useSwitchWarning(isControlled: boolean, key: string): void {
  const [wasControlled] = useState(isControlled);
  useEffect(() => {
    if (isControlled === wasControlled) return;
    warnOnce(
      key,
      'Switched between controlled and uncontrolled after mount; this is not supported (05-api-conventions.md).',
    );
  }, [isControlled, wasControlled, key]);
}
