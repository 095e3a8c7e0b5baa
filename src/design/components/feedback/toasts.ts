import type { Tone } from '../../theme/tones';

export interface ToastMessage {
  id: number;
  text: string;
  tone: Tone;
}

let lastId = 0;
let current: ToastMessage | null = null;
const listeners = new Set<() => void>();

/** Callable from anywhere; the new message replaces the one on show, and outlives the screen that sent it. */
export function showToast(text: string, tone: Tone = 'success'): void {
  lastId += 1;
  publish({ id: lastId, text, tone });
}

export function currentToast(): ToastMessage | null {
  return current;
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
