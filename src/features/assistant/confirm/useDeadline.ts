import { useEffect, useState } from 'react';

import { parseServerDate } from '@/core/format/dates';

const TICK_MS = 15_000;

/** Whether a proposal's deadline has passed. Until then also its time, in the time zone of the service. */
export function useDeadline(expiresAt: string) {
  const [now, setNow] = useState(Date.now);
  const deadline = parseServerDate(expiresAt);
  const hasPassed = deadline !== null && now > deadline.getTime();
  const isRunning = deadline !== null && !hasPassed;

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, [isRunning]);

  return { hasPassed, time: isRunning ? tehranTimeOf(deadline) : null };
}

function tehranTimeOf(moment: Date): string {
  return moment.toLocaleTimeString('fa-IR', { hour: '2-digit', minute: '2-digit', timeZone: 'Asia/Tehran' });
}
