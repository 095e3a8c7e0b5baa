import { useSyncExternalStore } from 'react';

/** A code that has been sent. It outlives the screen, which the user may leave before typing the code. */
export interface PasswordFlow {
  mobile: string;
  /** By the device's clock, in milliseconds. */
  sentAt: number;
  devOtp: string | null;
}

let remembered: PasswordFlow | null = null;
const readers = new Set<() => void>();

/** Null if the code was sent to another number. */
export function getPasswordFlow(mobile: string): PasswordFlow | null {
  return remembered?.mobile === mobile ? remembered : null;
}

export function setPasswordFlow(flow: PasswordFlow | null): void {
  remembered = flow;
  readers.forEach(notify => notify());
}

export function usePasswordFlow(mobile: string): PasswordFlow | null {
  const read = () => getPasswordFlow(mobile);
  return useSyncExternalStore(subscribe, read, read);
}

function subscribe(notify: () => void): () => void {
  readers.add(notify);
  return () => void readers.delete(notify);
}
