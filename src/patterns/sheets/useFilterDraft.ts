import { useState } from 'react';

/** What the user does in a filter sheet before he applies it. */
export function useFilterDraft<Filters extends object>(inForce: Filters) {
  const [filters, setFilters] = useState(inForce);
  return { filters, edit: (change: Partial<Filters>) => setFilters(last => ({ ...last, ...change })) };
}
