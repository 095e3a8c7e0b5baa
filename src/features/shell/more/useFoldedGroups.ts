/*
 * Keeps the ids of the folded groups in state and in the device preferences. The stored list is
 * read once on mount; after that, every toggle writes the whole new list back.
 */
import { useEffect, useState } from 'react';

import { preferences } from '@/core/device/preferences';

import { parseFoldedGroups } from './rules';

const KEY = 'more.foldedGroups';

export function useFoldedGroups() {
  const [folded, setFolded] = useState<string[]>([]);
  const [isRestored, setIsRestored] = useState(false);

  useEffect(() => {
    let isShown = true;
    void preferences.get(KEY).then(text => {
      // The read may end after unmounting; then neither the state nor the stored text is touched.
      if (!isShown) return;
      // Null leaves the current list as it is and writes nothing.
      const stored = parseFoldedGroups(text);
      if (stored) {
        setFolded(stored);
        store(stored);
      }
      setIsRestored(true);
    });
    return () => {
      isShown = false;
    };
  }, []);

  function toggle(id: string) {
    const next = folded.includes(id) ? folded.filter(other => other !== id) : [...folded, id];
    setFolded(next);
    // Until the stored list has been read, a new one must not replace it.
    if (isRestored) store(next);
  }

  return { folded, toggle };
}

function store(folded: string[]): void {
  void preferences.set(KEY, JSON.stringify(folded));
}
