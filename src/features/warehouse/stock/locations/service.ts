/*
 * Reads, saves and deletes the location records of warehouse items. Both reads post a body made by
 * allocateListBody through readPage, which turns the answer into complete rows of texts. Saving
 * and deleting go through sendProbed and hand back its MessageProbe. A row that was read carries
 * the record id that later decides between changing a record and creating one.
 */
import { api } from '@/core/server/api';
import { arrayOf } from '@/core/server/lists';
import type { MessageProbe } from '@/core/server/messageProbe';
import { textOf } from '@/core/server/records';
import type { RowPage } from '@/core/server/rowPages';

import { sendProbed } from '../../probed';
import {
  allocateListBody,
  type AllocationFilters,
  type AllocationRow,
  NO_FILTERS,
  type WarehouseItem,
} from './rules';

const LOCATIONS = 'warehouseOmsbi';

/**
 * The fields may be missing or null, so readPage and rowOf fill the gaps before anything else sees
 * the data.
 */
interface SentPage {
  list?: Partial<AllocationRow>[] | null;
  totalRecords?: number | null;
}

export function fetchAllocatePage(
  filters: AllocationFilters,
  page: number,
  signal: AbortSignal,
): Promise<RowPage<AllocationRow>> {
  return readPage(allocateListBody(filters, page), signal);
}

export async function fetchAllocateRow(
  item: WarehouseItem,
  signal?: AbortSignal,
): Promise<AllocationRow | null> {
  const { warehouseId, ownerMarketSourceBaseItemId } = item;
  // Asks for page 1 of the warehouse with no filters, and puts the item id beside the usual
  // fields. The answer is still searched for that id below, so another item's row is never
  // returned; no match gives null.
  const body = { ...allocateListBody({ ...NO_FILTERS, warehouseId }, 1), ownerMarketSourceBaseItemId };
  const { rows } = await readPage(body, signal);
  return rows.find(row => row.ownerMarketSourceBaseItemId === ownerMarketSourceBaseItemId) ?? null;
}

/** Changes the row's location record, or creates it. */
export function saveAllocate(row: AllocationRow, omsbiLocation: string): Promise<MessageProbe> {
  const { warehouseOmsbiId, warehouseId, ownerMarketSourceBaseItemId } = row;
  // An empty id is falsy, so a row without a saved record takes the post. The put names the record
  // by its own id and sends the location as it was read next to the new one; the post has no
  // record to name and sends the warehouse and item ids instead.
  return warehouseOmsbiId
    ? sendProbed('put', LOCATIONS, {
        warehouseOmsbiId,
        omsbiLocation,
        currentOmsbiLocation: row.omsbiLocation,
      })
    : sendProbed('post', LOCATIONS, { warehouseId, ownerMarketSourceBaseItemId, omsbiLocation });
}

export function deleteAllocate({
  warehouseId,
  ownerMarketSourceBaseItemId,
}: WarehouseItem): Promise<MessageProbe> {
  return sendProbed('post', `${LOCATIONS}/del`, { warehouseId, ownerMarketSourceBaseItemId });
}

async function readPage(body: object, signal?: AbortSignal): Promise<RowPage<AllocationRow>> {
  const { data } = await api.inv.post<SentPage | null>(`${LOCATIONS}/list`, body, { signal });
  // A null answer or a missing total counts as 0.
  return { rows: arrayOf(data?.list).map(rowOf), totalRows: data?.totalRecords ?? 0 };
}

/**
 * Names and part numbers are trimmed for display. The ids and the location are not, so that
 * saveAllocate sends back as currentOmsbiLocation the text that was read, spaces included.
 */
function rowOf(sent: Partial<AllocationRow>): AllocationRow {
  return {
    warehouseId: textOf(sent.warehouseId),
    warehouseName: textOf(sent.warehouseName),
    ownerMarketSourceBaseItemId: textOf(sent.ownerMarketSourceBaseItemId),
    ownerMarketSourceBaseItemName: textOf(sent.ownerMarketSourceBaseItemName).trim(),
    partNumber: textOf(sent.partNumber).trim(),
    warehouseOmsbiId: textOf(sent.warehouseOmsbiId),
    omsbiLocation: textOf(sent.omsbiLocation),
  };
}
