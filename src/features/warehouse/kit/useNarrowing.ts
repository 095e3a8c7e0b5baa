import { useState } from 'react';

export interface Narrowing<Filters> {
  text: string;
  filters: Filters;
  filterCount: number;
  isNarrowed: boolean;
  setText: (text: string) => void;
  setFilters: (filters: Filters) => void;
  clear: () => void;
}

/** The search text and the filters of a list that is loaded completely and filtered on the device. */
export function useNarrowing<Filters extends Record<string, string | null>>(
  none: Filters,
): Narrowing<Filters> {
  const [text, setText] = useState('');
  const [filters, setFilters] = useState(none);
  const filterCount = Object.values(filters).filter(value => value !== null).length;

  function clear() {
    setText('');
    setFilters(none);
  }

  return {
    text,
    filters,
    filterCount,
    isNarrowed: filterCount > 0 || text.trim() !== '',
    setText,
    setFilters,
    clear,
  };
}
