import { useEffect, useState } from 'react';

const TICK_MS = 1000;

/** The countdown until questions are accepted again. It uses the clock, since timers stop while the app sleeps. */
export function useRateLimit() {
  const [wait, setWait] = useState({ until: 0, now: 0 });
  const retrySeconds = Math.max(0, Math.ceil((wait.until - wait.now) / 1000));
  const isCounting = retrySeconds > 0;

  useEffect(() => {
    if (!isCounting) return undefined;
    const timer = setInterval(() => setWait(({ until }) => ({ until, now: Date.now() })), TICK_MS);
    return () => clearInterval(timer);
  }, [isCounting]);

  function waitFor(seconds: number) {
    const now = Date.now();
    setWait({ until: now + seconds * 1000, now });
  }

  return { retrySeconds, waitFor };
}
