import { useState } from 'react';

import type { ProductFilters } from '../filters';

interface Draft {
  /** The filters from which this draft started; null while the sheet is closed. */
  seed: ProductFilters | null;
  filters: ProductFilters;
  /** The user has tried to apply it, so from now on its errors show. */
  isTried: boolean;
}

interface FilterDraft extends Omit<Draft, 'seed'> {
  edit: (change: Partial<ProductFilters>) => void;
  markTried: () => void;
}

/** What the user does in the sheet, started afresh from the filters in force at every opening. */
export function useFilterDraft(isOpen: boolean, inForce: ProductFilters): FilterDraft {
  const [draft, setDraft] = useState<Draft>({ seed: null, filters: inForce, isTried: false });

  if (isOpen && draft.seed !== inForce) setDraft({ seed: inForce, filters: inForce, isTried: false });
  if (!isOpen && draft.seed) setDraft({ ...draft, seed: null });

  return {
    filters: draft.filters,
    isTried: draft.isTried,
    edit: change => setDraft(last => ({ ...last, filters: { ...last.filters, ...change } })),
    markTried: () => setDraft(last => ({ ...last, isTried: true })),
  };
}
