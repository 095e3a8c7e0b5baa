import { useEffect, useState } from 'react';

import { toLatinDigits } from '@/core/format/digits';

const SEARCH_PAUSE_MS = 400;

interface SearchSettings {
  delayMs?: number;
  /** Off, an emptied field applies at once. */
  waitsWhenCleared?: boolean;
  /** For texts that people have written themselves, and that hold whichever digits they typed. */
  keepsDigits?: boolean;
}

interface Search {
  text: string;
  /** What is searched for, once the typing has paused: the trimmed text, in the Latin digits that servers hold. */
  applied: string;
  change: (text: string) => void;
}

export function useSearch({
  delayMs = SEARCH_PAUSE_MS,
  waitsWhenCleared = false,
  keepsDigits = false,
}: SearchSettings = {}): Search {
  const [text, setText] = useState('');
  const [applied, setApplied] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setApplied(text.trim()), delayMs);
    return () => clearTimeout(timer);
  }, [text, delayMs]);

  function change(next: string) {
    setText(next);
    if (!waitsWhenCleared && next.trim() === '') setApplied('');
  }

  return { text, applied: keepsDigits ? applied : toLatinDigits(applied), change };
}
