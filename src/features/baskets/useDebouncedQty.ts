import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

interface Change {
  qty: number;
  /** Still to be handed to `commit`. */
  isPending: boolean;
}

/** What every stepper on the screen still has to commit. */
const pendingCommits = new Map<object, () => void>();

/** For what needs the quantities as they show, such as sending the basket. */
export function commitPendingQtys(): void {
  pendingCommits.forEach(commit => commit());
}

/**
 * Shows a quantity as the user sets it and commits it once, a while after the last change, or at once when the screen or
 * the app is left before that. Between changes it follows the server's value.
 */
export function useDebouncedQty(
  value: number,
  commit: (qty: number) => void,
  delay = 700,
): [shownQty: number, change: (qty: number) => void] {
  const [override, setOverride] = useState<Change | null>(null);
  const [lastValue, setLastValue] = useState(value);
  const pending = useRef<{ qty: number; timer: ReturnType<typeof setTimeout> } | null>(null);
  const latestCommit = useRef(commit);

  if (value !== lastValue) {
    setLastValue(value);
    if (!override?.isPending) setOverride(null);
  }

  useEffect(() => {
    latestCommit.current = commit;
  }, [commit]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', commitPending);
    return () => {
      subscription.remove();
      commitPending();
    };
  }, []);

  function commitPending() {
    if (!pending.current) return;
    const { qty, timer } = pending.current;
    clearTimeout(timer);
    pending.current = null;
    pendingCommits.delete(pending);
    setOverride({ qty, isPending: false });
    latestCommit.current(qty);
  }

  function change(qty: number) {
    clearTimeout(pending.current?.timer);
    setOverride({ qty, isPending: true });
    pending.current = { qty, timer: setTimeout(commitPending, delay) };
    pendingCommits.set(pending, commitPending);
  }

  return [override?.qty ?? value, change];
}
