import type { Tone } from '../../theme/tones';

export interface ToastMessage {
  id: number;
  text: string;
  tone: Tone;
}

let lastId = 0;
let current: ToastMessage | null = null;
const listeners = new Set<() => void>();
/** The windows above the app's own; the last one is the uppermost. */
const openWindows: string[] = [];

/** Can be called from anywhere. The new toast replaces the current one, and stays if its screen is left. */
export function showToast(text: string, tone: Tone = 'success'): void {
  lastId += 1;
  publish({ id: lastId, text, tone });
}

export function currentToast(): ToastMessage | null {
  return current;
}

/** Only the uppermost window gets the toast, because it covers the others. */
export function toastIn(window: string | undefined): ToastMessage | null {
  return openWindows.at(-1) === window ? current : null;
}

/** Returns the function to call when the window closes. */
export function enterWindow(window: string): () => void {
  openWindows.push(window);
  publish(current);
  return () => {
    openWindows.splice(openWindows.indexOf(window), 1);
    publish(current);
  };
}

/** Hides the toast, unless a newer one has replaced it. */
export function expireToast(id: number): void {
  if (current?.id === id) publish(null);
}

export function subscribeToToasts(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function publish(toast: ToastMessage | null): void {
  current = toast;
  listeners.forEach(listener => listener());
}
