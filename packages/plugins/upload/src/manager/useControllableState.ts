/*
 * Holds a value in React state unless the caller passes one, and gives back a setter that keeps
 * its identity for the life of the component. The setter reads the current mode and callback from
 * a ref, so it never calls an outdated `onChange`.
 */
import { warnOnce } from '@qandor/core';
import { useCallback, useEffect, useInsertionEffect, useRef, useState } from 'react';

interface ControllableState<T> {
  /** Given if the caller owns the value. */
  value: T | undefined;
  defaultValue: T;
  onChange: ((value: T) => void) | undefined;
  warningKey: string;
}

/** A value that the caller may own. Each change is reported in both cases. */
export function useControllableState<T extends object>(state: ControllableState<T>): [T, (next: T) => void] {
  const { value, defaultValue, onChange, warningKey } = state;
  const isControlled = value !== undefined;
  const [ownValue, setOwnValue] = useState(defaultValue);
  const [wasControlled] = useState(isControlled);

  const latest = useRef({ isControlled, onChange });
  // Insertion effects run before layout effects, so a setter that is called from an effect already
  // sees this render's options.
  useInsertionEffect(() => {
    latest.current = { isControlled, onChange };
  });

  useEffect(() => {
    if (isControlled === wasControlled) return;
    warnOnce(
      warningKey,
      'Switched between controlled and uncontrolled after mount; this is not supported (05-api-conventions.md).',
    );
  }, [isControlled, wasControlled, warningKey]);

  const setValue = useCallback((next: T) => {
    // A controlled value changes only when the caller passes the new one back.
    if (!latest.current.isControlled) setOwnValue(next);
    latest.current.onChange?.(next);
  }, []);

  return [value ?? ownValue, setValue];
}
