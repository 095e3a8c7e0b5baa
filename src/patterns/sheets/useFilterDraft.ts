import { useState } from 'react';

/** The filters that the user edits in a sheet, before they are applied. */
export function useFilterDraft<Filters extends object>(inForce: Filters) {
  const [filters, setFilters] = useState(inForce);
  return { filters, edit: (change: Partial<Filters>) => setFilters(last => ({ ...last, ...change })) };
}
