/*
 * Sends the requests for transfers and their items to the inventory API. The reads take an
 * optional abort signal, and those that return rows of this feature pass the answer through
 * `listOf`. Creating a transfer yields the id that adding, changing and deleting items and
 * finalizing then need. Most writes go through `sendProbed` and report whether a message came
 * along; `updateTransferItem` returns a quantity instead. Requisition states are left to the
 * requisitions service.
 */
import { api } from '@/core/server/api';
import { defaultFiscalYearOf, fetchFiscalYears } from '@/core/server/fiscalYears';
import { listOf } from '@/core/server/lists';
import type { MessageProbe } from '@/core/server/messageProbe';

import { sendProbed } from '../probed';
import type { RequisitionRow } from '../requisitions/rules';
import { changeRequisitionState, fetchRequisitionsIn } from '../requisitions/service';
import type {
  InventoryRow,
  NewTransfer,
  RequisitionStateHistoryRow,
  TransferItem,
  TransferRow,
} from './records';
import { acceptedQtyOf, STATE_PRIORITY_COLLECTION } from './rules';

// The server distinguishes capitals and small letters in these paths.

export async function fetchTransfers(isDraft: boolean, signal?: AbortSignal): Promise<TransferRow[]> {
  // The server selects by approval, so drafts are asked for with `isApproved: false`.
  const body = { transferBetweenWarehousesDto: { isApproved: !isDraft } };
  const { data } = await api.inv.post('transferbetweenwarehouses/list', body, { signal });
  return listOf(data);
}

/** One line for each product, with the sum of its purchase batches. */
export async function fetchTransferItems(
  transferBetweenWarehouseId: string,
  signal?: AbortSignal,
): Promise<TransferItem[]> {
  const body = { transferBetweenWarehouseId, withoutSource: true };
  const { data } = await api.inv.post('transferbetweenwarehousesDetails/list', body, { signal });
  // `TransferItem` promises a number for `qty`, so a missing one becomes 0 here and callers
  // needn't check.
  return listOf<TransferItem>(data).map(item => ({ ...item, qty: item.qty ?? 0 }));
}

export async function fetchDefaultFiscalYearId(signal?: AbortSignal): Promise<string | null> {
  // React Query treats undefined from a query function as an error. Null is valid data, by which
  // `useWarehouseProducts` recognizes that there is no default year.
  return defaultFiscalYearOf(await fetchFiscalYears(signal))?.fiscalYearId ?? null;
}

/**
 * Both ids have to be known; the hook that calls this stays disabled while one of them is empty.
 */
export async function fetchWarehouseProducts(
  warehouseId: string,
  fiscalYearId: string,
  signal?: AbortSignal,
): Promise<InventoryRow[]> {
  const body = { warehouseId, fiscalYearId, onlyInStock: true, withoutSource: true };
  const { data } = await api.inv.post('warehouse/repinv', body, { signal });
  return listOf(data);
}

/**
 * The rows are requisitions in that state, not transfers, so they carry no draft or final status.
 */
export function fetchTransfersInProgress(signal?: AbortSignal): Promise<RequisitionRow[]> {
  return fetchRequisitionsIn(STATE_PRIORITY_COLLECTION, signal);
}

export async function fetchRequisitionStateHistory(
  requisitionHeaderId: string,
  signal?: AbortSignal,
): Promise<RequisitionStateHistoryRow[]> {
  // The id becomes a part of the path, so it is encoded to keep a character such as a slash from
  // changing the route.
  const { data } = await api.inv.get(`requisition/stateHistory/${encodeURIComponent(requisitionHeaderId)}`, {
    signal,
  });
  return listOf(data);
}

/**
 * The id is null if the request succeeded but the answer named no transfer. Callers have to handle
 * that before they add items.
 */
export interface CreatedTransfer extends MessageProbe {
  transferBetweenWarehouseId: string | null;
}

export async function createTransfer(body: NewTransfer): Promise<CreatedTransfer> {
  const { data, hadMessage } = await sendProbed<Partial<TransferRow> | null>(
    'post',
    'transferbetweenwarehouses',
    body,
  );
  // `||` rather than `??`, so that an empty id becomes null too. The answer itself may be null.
  return { transferBetweenWarehouseId: data?.transferBetweenWarehouseId || null, hadMessage };
}

export function deleteTransfer(transferBetweenWarehouseId: string): Promise<MessageProbe> {
  return sendProbed('post', 'transferbetweenwarehousesHeader/del', { transferBetweenWarehouseId });
}

/**
 * Sends the id alone, without items or quantities, so changes to items have to be saved before
 * this call.
 */
export function finalizeTransfer(transferBetweenWarehouseId: string): Promise<MessageProbe> {
  return sendProbed('put', 'updatetransferbetweenwarehouses', { transferBetweenWarehouseId });
}

/** Also succeeds if there was no free stock left, and the server has added nothing. */
export function addTransferItem(
  transferBetweenWarehouseId: string,
  ownerMarketSourceBaseItemId: string,
  qty: number,
): Promise<MessageProbe> {
  return sendProbed('post', 'transferbetweenwarehousesdetails', {
    transferBetweenWarehouseId,
    ownerMarketSourceBaseItemId,
    purchaseOwnerMarketSourceBaseItemId: null,
    qty,
  });
}

/**
 * Names one line for both changing and deleting. Pass an item as it was read from the server: its
 * product id may differ from the one that was sent when it was added, and the requisition id comes
 * from it as well.
 */
function itemKeyOf(transferBetweenWarehouseId: string, item: TransferItem) {
  const { senderRequisitionHeaderId, ownerMarketSourceBaseItemId } = item;
  return {
    transferBetweenWarehouseId,
    senderRequisitionHeaderId,
    senderRequisitionDetailId: null,
    ownerMarketSourceBaseItemId,
  };
}

/** Returns the quantity that the server has accepted: at most the sender's free stock. */
export async function updateTransferItem(
  transferId: string,
  item: TransferItem,
  qty: number,
): Promise<number> {
  const { data } = await api.inv.put('transferbetweenwarehousesdetails', {
    ...itemKeyOf(transferId, item),
    qty,
  });
  // If 10 were asked and the answer is 7, this returns 7, which `cappedNoticeOf` can turn into a
  // notice. An answer without a number counts as full acceptance.
  return acceptedQtyOf(data, qty);
}

/** In spite of its path, it deletes only one item, not the transfer. */
export function deleteTransferItem(transferId: string, item: TransferItem): Promise<MessageProbe> {
  return sendProbed('post', 'transferbetweenwarehouses/del', itemKeyOf(transferId, item));
}

/**
 * Names the same state by which `fetchTransfersInProgress` selects its rows, so the two have to
 * stay in step.
 */
export function collectTransferInProgress(requisitionHeaderId: string): Promise<MessageProbe> {
  return changeRequisitionState({
    requisitionHeaderId,
    stateForward: true,
    currentState: STATE_PRIORITY_COLLECTION,
  });
}
