import type { RequisitionRow } from './rules';

/** Requisitions to print together. They all belong to the group of the first one, whose key is `anchor`. */
interface RequisitionSelection {
  /** In the order of selection. */
  ids: readonly string[];
  anchor: string | null;
}

export const EMPTY_SELECTION: RequisitionSelection = { ids: [], anchor: null };

/** A row without a warehouse or business at the other end forms a group of its own. */
function otherSideOf(row: RequisitionRow, warehouseId: string | null | undefined): string {
  return warehouseId || row.ownerSourceId || row.detailOwnerBusinessId || `solo:${row.requisitionHeaderId}`;
}

export function collectionGroupKey(row: RequisitionRow): string {
  return `${otherSideOf(row, row.toWarehouseId)}|${row.fromWarehouseId ?? ''}`;
}

export function receiptGroupKey(row: RequisitionRow): string {
  return `${otherSideOf(row, row.fromWarehouseId)}|${row.toWarehouseId ?? ''}`;
}

export function isOutsideGroup({ anchor }: RequisitionSelection, key: string): boolean {
  return anchor !== null && anchor !== key;
}

export function toggleInGroup(
  selection: RequisitionSelection,
  id: string,
  key: string,
): { selection: RequisitionSelection; rejected: boolean } {
  if (selection.ids.includes(id))
    return { selection: keepOnly(selection, each => each !== id), rejected: false };
  if (isOutsideGroup(selection, key)) return { selection, rejected: true };
  return { selection: { ids: [...selection.ids, id], anchor: key }, rejected: false };
}

export function keepExisting(
  selection: RequisitionSelection,
  loadedIds: readonly string[],
): RequisitionSelection {
  return keepOnly(selection, id => loadedIds.includes(id));
}

function keepOnly(selection: RequisitionSelection, isKept: (id: string) => boolean): RequisitionSelection {
  const ids = selection.ids.filter(isKept);
  if (ids.length === selection.ids.length) return selection;
  return ids.length > 0 ? { ...selection, ids } : EMPTY_SELECTION;
}
