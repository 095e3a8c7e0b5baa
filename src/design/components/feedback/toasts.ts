import type { Tone } from '../../theme/tones';

export interface ToastMessage {
  id: number;
  text: string;
  tone: Tone;
}

let lastId = 0;
let current: ToastMessage | null = null;
const listeners = new Set<() => void>();
/** Those above the app's own, the uppermost last. */
const openWindows: string[] = [];

/** Callable from anywhere; the new message replaces the one on show, and outlives the screen that sent it. */
export function showToast(text: string, tone: Tone = 'success'): void {
  lastId += 1;
  publish({ id: lastId, text, tone });
}

export function currentToast(): ToastMessage | null {
  return current;
}

/** Each window draws the toast only within itself, so the uppermost has it. */
export function toastIn(window: string | undefined): ToastMessage | null {
  return openWindows.at(-1) === window ? current : null;
}

/** Gives the function to call when the window closes. */
export function enterWindow(window: string): () => void {
  openWindows.push(window);
  publish(current);
  return () => {
    openWindows.splice(openWindows.indexOf(window), 1);
    publish(current);
  };
}

/** Clears the toast that has run out, unless a newer one has taken its place. */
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
