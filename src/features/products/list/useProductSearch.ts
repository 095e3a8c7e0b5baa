import { useEffect, useState } from 'react';

import { normalizeSearch, SEARCH_DEBOUNCE_MS } from '../priceView';

interface ProductSearch {
  text: string;
  /** What the list is searched for: follows the text once the typing pauses, and at once when nothing is left. */
  applied: string | null;
  change: (text: string) => void;
}

export function useProductSearch(): ProductSearch {
  const [text, setText] = useState('');
  const [applied, setApplied] = useState<string | null>(null);

  useEffect(() => {
    const timer = setTimeout(() => setApplied(normalizeSearch(text)), SEARCH_DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  function change(next: string) {
    setText(next);
    if (normalizeSearch(next) === null) setApplied(null);
  }

  return { text, applied, change };
}
