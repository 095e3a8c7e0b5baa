import { type RefObject, useEffect, useRef } from 'react';

/**
 * The value of the latest render. In a memoised component, such as a list's card, `useEffectEvent` keeps the first one.
 */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
