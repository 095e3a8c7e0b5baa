import { useInsertionEffect, useRef, type RefObject } from 'react';

/** What the latest render was given, for operations that are made once and outlive their render. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
