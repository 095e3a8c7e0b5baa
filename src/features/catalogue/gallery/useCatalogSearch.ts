import { useEffect, useState } from 'react';

const TYPING_PAUSE_MS = 300;

interface CatalogSearch {
  text: string;
  /** What the catalogue is searched for: the text as it was when the typing last paused. */
  applied: string;
  change: (text: string) => void;
  /** Takes effect at once. */
  clear: () => void;
}

export function useCatalogSearch(): CatalogSearch {
  const [text, setText] = useState('');
  const [applied, setApplied] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setApplied(text), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  function clear() {
    setText('');
    setApplied('');
  }

  return { text, applied, change: setText, clear };
}
