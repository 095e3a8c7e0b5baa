import { useEffect, useState } from 'react';

import { parseServerDate } from '@/core/format/dates';

const TICK_MS = 15_000;

/** A proposal's deadline as the service's own clock shows it, and whether it has passed. */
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

  return { hasPassed, time: deadline && tehranTimeOf(deadline) };
}

function tehranTimeOf(moment: Date): string {
  return moment.toLocaleTimeString('fa-IR', { hour: '2-digit', minute: '2-digit', timeZone: 'Asia/Tehran' });
}
