import { useEffect, useState } from 'react';

import { codeInLatinDigits } from '@/core/format/digits';

const SEARCH_PAUSE_MS = 400;

interface SearchSettings {
  delayMs?: number;
  /** If false, an empty text applies at once. */
  waitsWhenCleared?: boolean;
  /** For codes and numbers, which the server stores in Latin digits. */
  inLatinDigits?: boolean;
}

interface Search {
  text: string;
  /** The trimmed text to search for, updated when the user stops typing. */
  applied: string;
  change: (text: string) => void;
}

export function useSearch({
  delayMs = SEARCH_PAUSE_MS,
  waitsWhenCleared = false,
  inLatinDigits = false,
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

  return { text, applied: inLatinDigits ? codeInLatinDigits(applied) : applied, change };
}
