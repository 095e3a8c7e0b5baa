import { useState } from 'react';

/** The value, or the last one if it's gone: a sheet still shows it while it slides out. */
export function useLastShown<Value>(value: Value | null | undefined): Value | null {
  const [last, setLast] = useState(value ?? null);
  if (value != null && value !== last) setLast(value);
  return value ?? last;
}
