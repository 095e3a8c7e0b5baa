import { type RefObject, useEffect, useRef } from 'react';

/** The value of the latest drawing. `useEffectEvent` would keep the first one in a memoised component, such as a list's card. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
