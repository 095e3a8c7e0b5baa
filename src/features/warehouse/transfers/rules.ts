/*
 * Holds the decisions about transfers that need neither the server nor React: which status a row
 * has, which line a product belongs to, which quantity is valid and which options a form offers.
 * Typed text goes through `parseQty` and then `validateTransferQty`; the server's answer to a
 * change goes through `acceptedQtyOf`. The functions keep no state and leave their arguments
 * unchanged.
 */
import { isolateCode, toLatinDigits, withIsolatedCode } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { isJsonObject } from '@/core/server/fields';
import type { WarehouseRecord } from '@/core/server/warehouses';
import type { SelectOption } from '@/design';

import type { InventoryRow, TransferItem, TransferRow, TransferStatus } from './records';
import { countText } from './texts';

/** The state of a transfer's requisition after its issue, before it goes to collection. */
export const STATE_PRIORITY_COLLECTION = '23a9b17d-307a-489f-94a4-e23fdeacb0b5';
export const FINALIZE_ROLE = 'FinalizeWarehouseTransfer';

export function isTransferStatus(value: unknown): value is TransferStatus {
  return value === 'draft' || value === 'final';
}

export function findTransfer(rows: readonly TransferRow[] | undefined, id: string): TransferRow | undefined {
  return rows?.find(({ transferBetweenWarehouseId }) => transferBetweenWarehouseId === id);
}

/** If a row has no `isApproved`, its list decides the status. */
export function locateTransfer(
  id: string,
  drafts: readonly TransferRow[] | undefined,
  issued: readonly TransferRow[] | undefined,
): { row: TransferRow; status: TransferStatus } | null {
  const draft = findTransfer(drafts, id);
  const row = draft ?? findTransfer(issued, id);
  // The row's own flag comes first. Without it, a row found in the drafts is a draft and one from
  // the other list is final. If an id is in both lists, the row from the drafts is taken.
  return row ? { row, status: (row.isApproved ?? !draft) ? 'final' : 'draft' } : null;
}

/**
 * A missing part number becomes an empty string, so null and undefined give the same key, such as
 * 'a|'.
 */
export function lineKeyOf({ ownerMarketSourceBaseItemId, partNumber }: TransferItem): string {
  return `${ownerMarketSourceBaseItemId}|${partNumber ?? ''}`;
}

/** The server may store a product under another id than was sent. Then the part number identifies it. */
export function findLine(
  items: readonly TransferItem[],
  productId: string,
  partNumber?: string | null,
): TransferItem | undefined {
  // The check that `partNumber` isn't empty matters: without it, a product with a null part number
  // would match the first item that has none either. The first item that meets either condition
  // wins, even if a later one has the same id.
  return items.find(
    item => item.ownerMarketSourceBaseItemId === productId || (partNumber && item.partNumber === partNumber),
  );
}

export function isItemAdded(
  items: readonly TransferItem[],
  productId: string,
  partNumber?: string | null,
): boolean {
  return findLine(items, productId, partNumber) !== undefined;
}

/** Null if the text has anything but digits and separators, such as a sign or a decimal point. */
export function parseQty(text: string): number | null {
  // The digits are converted first because `\d` matches only Latin ones. '۱٬۲۰۰' becomes '1200',
  // while '-3' and '2.5' keep their sign or point and fail the test below. An empty text fails
  // too, as at least one digit is required.
  const digits = toLatinDigits(text).replace(/[,٬\s]/g, '');
  return /^\d+$/.test(digits) ? Number(digits) : null;
}

export function validateTransferQty(qty: number | null, onHand?: number | null): true | string {
  // Returns true or the message to show, so compare the result with `true`: a message is truthy as
  // well.
  if (qty === null || !Number.isInteger(qty) || qty < 1) return 'مقدار معتبری جهت انتقال وارد کنید.';
  // Null or undefined stock means that the limit is unknown, and the quantity passes. Stock of 0
  // is a limit and refuses everything.
  return onHand == null || qty <= onHand || 'تعداد انتقال بیشتر از موجودی در دست است.';
}

/**
 * The server may answer with a bare value or with an object that has it in `data`. Asked for 10,
 * the answer { data: '7' } gives 7, and one without a usable number gives 10.
 */
export function acceptedQtyOf(answer: unknown, asked: number): number {
  const value = isJsonObject(answer) ? answer.data : answer;
  // `Number('')` is 0, so without the `trim` check a blank answer would pass for an accepted
  // quantity of zero.
  const qty = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof qty === 'number' && Number.isFinite(qty) ? qty : asked;
}

export function warehouseOptionsOf(warehouses: readonly WarehouseRecord[]): SelectOption<string>[] {
  return warehouses.map(({ warehouseId, warehouseName }) => ({
    value: warehouseId,
    label: warehouseName || MISSING,
  }));
}

export function receiverOptionsOf(
  warehouses: readonly WarehouseRecord[],
  senderId: string | null,
): SelectOption<string>[] {
  // With no sender chosen, `senderId` is null and all warehouses stay.
  return warehouseOptionsOf(warehouses.filter(({ warehouseId }) => warehouseId !== senderId));
}

function productLabelOf({ display, baseItemName, partNumber }: InventoryRow): string {
  // `||` also skips empty strings, so the label is never blank.
  return withIsolatedCode(display || baseItemName || partNumber || MISSING, partNumber);
}

/** The products that the sender still has free and that aren't in the transfer yet. */
export function productOptionsOf(
  stock: readonly InventoryRow[],
  items: readonly TransferItem[],
): SelectOption<string>[] {
  // The free stock decides, not `invQty`: a product whose whole stock is reserved isn't offered. A
  // missing value counts as 0.
  return stock
    .filter(
      row => (row.onHandOty ?? 0) > 0 && !isItemAdded(items, row.ownerMarketSourceBaseItemId, row.partNumber),
    )
    .map(row => ({
      value: row.ownerMarketSourceBaseItemId,
      label: productLabelOf(row),
      detail: `${row.partNumber ? `کد ${isolateCode(row.partNumber)} · ` : ''}موجودی در دست: ${countText(row.onHandOty)}`,
    }));
}
