import { useEffect, useState } from 'react';

/** Counts down by the clock, so that a visit to another app (to read the text message) costs no seconds. */
export function useSecondsUntil(deadline: number): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);

  return Math.max(0, Math.round((deadline - now) / 1000));
}
