import { useState } from 'react';

/** The value, or while there is none the last one: what a sheet shows while it slides out. */
export function useLastShown<Value>(value: Value | null | undefined): Value | null {
  const [last, setLast] = useState(value ?? null);
  if (value != null && value !== last) setLast(value);
  return value ?? last;
}
