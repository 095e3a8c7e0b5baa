import { useState } from 'react';

export interface FilterDraft<Filters> {
  filters: Filters;
  /** The user has tried to apply it, so from now on its errors show. */
  isTried: boolean;
  edit: (change: Partial<Filters>) => void;
  markTried: () => void;
}

/** What the user does in a filter sheet, started afresh from the filters in force at every opening. */
export function useFilterDraft<Filters extends object>(
  isOpen: boolean,
  inForce: Filters,
): FilterDraft<Filters> {
  const [draft, setDraft] = useState({ isOpen, filters: inForce, isTried: false });
  if (isOpen !== draft.isOpen)
    setDraft(isOpen ? { isOpen, filters: inForce, isTried: false } : { ...draft, isOpen });

  return {
    filters: draft.filters,
    isTried: draft.isTried,
    edit: change => setDraft(last => ({ ...last, filters: { ...last.filters, ...change } })),
    markTried: () => setDraft(last => ({ ...last, isTried: true })),
  };
}
