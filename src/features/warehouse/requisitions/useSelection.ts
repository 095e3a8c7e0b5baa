import { useState } from 'react';

import { showToast } from '@/design';

import type { RequisitionRow } from './rules';
import { EMPTY_SELECTION, isOutsideGroup, keepExisting, toggleInGroup } from './selection';

interface SelectionSettings {
  /** When this becomes false, the selection is emptied. */
  isSelecting: boolean;
  rows: readonly RequisitionRow[];
  groupKeyOf: (row: RequisitionRow) => string;
  /** The toast for a row that can't be printed together with the selected ones. */
  refusalText: string;
}

/** The selected rows of a list. After a renewal, rows that are still in the list stay selected. */
export function useSelection({ isSelecting, rows, groupKeyOf, refusalText }: SelectionSettings) {
  const [chosen, setChosen] = useState(EMPTY_SELECTION);
  if (!isSelecting && chosen !== EMPTY_SELECTION) setChosen(EMPTY_SELECTION);

  const loadedIds = rows.map(row => row.requisitionHeaderId);
  const selection = keepExisting(chosen, loadedIds);

  function toggle(row: RequisitionRow) {
    const next = toggleInGroup(selection, row.requisitionHeaderId, groupKeyOf(row));
    if (next.rejected) showToast(refusalText, 'warning');
    else setChosen(next.selection);
  }

  function markOf(row: RequisitionRow) {
    if (!isSelecting) return undefined;
    return {
      selected: selection.ids.includes(row.requisitionHeaderId),
      faded: isOutsideGroup(selection, groupKeyOf(row)),
    };
  }

  return { ids: selection.ids, toggle, markOf };
}
