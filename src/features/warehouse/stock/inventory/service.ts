/*
 * Fetches the inventory report and turns each sent row into an InventoryRow. Text fields go
 * through textOf, and the search text is built here once, so that filtering needn't normalise
 * every row again on each search.
 */
import { api } from '@/core/server/api';
import { listOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';
import { normalizeSearchText } from '@/design/search';

import type { InventoryQuery, InventoryRow } from './rules';

interface SentRow extends Partial<InventoryRow> {
  ownerMarketSourceBaseItemId?: string | null;
  /** The purchase batch; missing if the row has the sums of several. */
  purchaseOwnerMarketSourceBaseItemId?: string | null;
}

export async function fetchInventoryReport(
  query: InventoryQuery,
  signal: AbortSignal,
): Promise<InventoryRow[]> {
  const { data } = await api.inv.post<unknown>(
    'warehouse/repInv',
    { ...query, includeImage: true },
    { signal },
  );
  return listOf<SentRow>(data).map(toInventoryRow);
}

/**
 * The sent row is spread first so that the prepared fields replace the raw ones. The key prefers
 * the batch id, because rows of several batches can share an item id; with neither id, the
 * position gives "row-0", "row-1" and so on.
 */
export function toInventoryRow(row: SentRow, position: number): InventoryRow {
  const partNumber = textOf(row.partNumber).trim();
  const baseItemName = textOf(row.baseItemName).trim();
  return {
    ...row,
    rowKey: row.purchaseOwnerMarketSourceBaseItemId || row.ownerMarketSourceBaseItemId || `row-${position}`,
    partNumber,
    baseItemName,
    sourceName: textOf(row.sourceName).trim(),
    sellerName: textOf(row.sellerName).trim(),
    coverImagePath: textOf(row.coverImagePath),
    searchText: normalizeSearchText(`${partNumber} ${baseItemName}`),
  };
}
