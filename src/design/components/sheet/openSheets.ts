import { useSyncExternalStore } from 'react';

let openCount = 0;
const listeners = new Set<() => void>();

function count(change: number): void {
  openCount += change;
  listeners.forEach(listener => listener());
}

/** Returns the function to call when the sheet closes or unmounts. */
export function enterSheet(): () => void {
  count(1);
  return () => count(-1);
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** False as soon as the last open sheet begins to close. */
export function useIsSheetOpen(): boolean {
  return useSyncExternalStore(subscribe, () => openCount > 0);
}
