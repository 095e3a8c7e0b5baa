import { useInsertionEffect, useRef, type RefObject } from 'react';

/** The value of the latest render, for callbacks that are created only once. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
