/*
 * Runs the toasts' clock and passes server messages into the toast store, while `ToastLayer` does
 * the drawing.
 */
import { useEffect, useSyncExternalStore } from 'react';

import { setApiHandlers } from '@/core/server/api';

import { ToastLayer } from './ToastLayer';
import { currentToast, expireToast, showToast, subscribeToToasts } from './toasts';

const SHOWN_FOR = 3500;

/** Hides each toast after its time, and shows the server's own messages as toasts. */
export function ToastHost() {
  const toast = useSyncExternalStore(subscribeToToasts, currentToast);

  useEffect(() => {
    setApiHandlers({
      onServerMessage: ({ description }) => {
        if (description) showToast(description);
      },
    });
  }, []);

  // Each new toast clears the old timer and starts a full one. Opening a window publishes the same
  // toast object again, so the countdown goes on undisturbed.
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => expireToast(toast.id), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [toast]);

  return <ToastLayer />;
}
