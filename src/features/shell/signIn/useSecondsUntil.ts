import { useEffect, useState } from 'react';

/** Counts down by the clock, since timers may stop while the user reads the text message in another app. */
export function useSecondsUntil(deadline: number): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);

  return Math.max(0, Math.round((deadline - now) / 1000));
}
