import { formatCode } from '@/core/format/money';
import type { Sparse } from '@/core/server/records';
import type { Tone } from '@/design';

export const REQUISITION_KIND = {
  sale: 'b59f10bf-442f-4ae6-9634-0ade9bf1c893',
  purchaseReceipt: '4ad19791-3abd-41db-b37a-a67f0a9be010',
  warehouseTransfer: 'a2d8568b-a02f-49a6-a8e9-9f81cec4ac6f',
  returnedPurchase: '658a6fcc-dbe1-4749-8feb-7ffbb847aa18',
  returnedSale: 'c9a6afab-e0a8-47d2-9d5c-9600e8456550',
  initialStock: 'a379a47c-bad7-478d-a03b-1c9148c3d1af',
} as const;

/** The state of a requisition that is ready for collection. */
export const STATE_COLLECTION = 'd7097fcc-c558-4ec1-a21e-8778f0eb575c';
/** The state of a collected requisition that waits for a carrier and a bill of lading. */
export const STATE_SHIPPING = 'a89042d4-9e4b-401d-8aed-badd2d923e8b';
/** Sent instead of a bill's number, to get the bills that wait for their permanent receipt. */
export const PERMANENT_LIST_BOL = 'bol';

export const DESCRIPTION_MAX = 255;
export const RETURN_DESCRIPTION_MAX = 500;

interface RequisitionFields {
  /** The requisition's own number. */
  factorId: string;
  referenceId: number;
  referenceInsertUserName: string;
  orderHeaderId: string;
  orderHeaderReturnId: string;
  invoiceNo: number;
  requisitionKind: string;
  requisitionKindDesc: string;
  insertDate: string;
  /** Bills have this date instead of `insertDate`. */
  orderDate: string;
  rdCountRows: number;
  rdSumQty: number;
  fromWarehouseId: string;
  fromWarehouseName: string;
  toWarehouseId: string;
  toWarehouseName: string;
  /** The warehouse where a bill arrives. */
  warehouseName: string;
  toWarehouseAddress: string;
  warehouseAddress: string;
  warehouseDesc: string;
  /** The customer. */
  detailOwnerBusinessId: string;
  detailOwnerBusinessName: string;
  /** The supplier. */
  ownerSourceId: string;
  ownerSourceName: string;
  buyerMobile: string;
  billOfLanding: string;
  transporterCompanyName: string;
  /** Rial. */
  transportationCost: number;
  description: string;
  collectionWarehouses: string;
  /** The destination's province. */
  prev: string;
  city: string;
}

export interface RequisitionRow extends Sparse<RequisitionFields> {
  requisitionHeaderId: string;
}

interface ItemFields {
  partNumber: string;
  itemName: string;
  sourceName: string;
  /** The requested quantity. */
  assignmentQty: number;
  /** The collected quantity; on a receipt, the received one. */
  qty: number;
  omsbiLocation: string;
}

export interface RequisitionItem extends Sparse<ItemFields> {
  requisitionDetailId: string;
}

export type BolSummaryRow = Sparse<{
  sellerName: string;
  requisitionCount: number;
  warehouseName: string;
  warehouseCity: string;
}>;

export interface CarrierFields {
  transporterCompanyName?: string;
  billOfLanding?: string;
  transportationCost?: number;
}

export interface RequisitionStateChange extends CarrierFields {
  requisitionHeaderId: string;
  /** False sends the requisition back. */
  stateForward: boolean;
  description?: string;
  currentState?: string;
}

export function isWarehouseTransfer({ requisitionKind }: RequisitionRow): boolean {
  return requisitionKind?.toLowerCase() === REQUISITION_KIND.warehouseTransfer;
}

export function kindToneOf(row: RequisitionRow): Tone {
  return isWarehouseTransfer(row) ? 'info' : 'neutral';
}

export function isInitialStock({ requisitionKind }: RequisitionRow): boolean {
  return requisitionKind?.toLowerCase() === REQUISITION_KIND.initialStock;
}

export function isReturnDocument(row: RequisitionRow): boolean {
  return !!row.orderHeaderReturnId;
}

export function hasPrintableDocument(row: RequisitionRow): boolean {
  return !!row.orderHeaderId || isReturnDocument(row);
}

export function isAwaitingInvoice(row: RequisitionRow): boolean {
  return !!row.orderHeaderId && !row.invoiceNo;
}

export function canPrintDocument(row: RequisitionRow): boolean {
  return isReturnDocument(row) || (!!row.orderHeaderId && !!row.invoiceNo);
}

export function requisitionTitleOf({ factorId }: RequisitionRow): string {
  return `درخواست ${formatCode(factorId)}`;
}

export function destinationOf({ prev, city }: RequisitionRow): string {
  return [prev, city].filter(Boolean).join('، ');
}

/** The sender of a bill: a warehouse, a supplier, or a customer who returns goods. */
export function originOf(row: RequisitionRow): string | null {
  return row.fromWarehouseName || row.ownerSourceName || row.detailOwnerBusinessName || null;
}

export function findRequisition(
  rows: readonly RequisitionRow[] | undefined,
  id: string,
): RequisitionRow | undefined {
  return rows?.find(({ requisitionHeaderId }) => requisitionHeaderId === id);
}

export function isReduced({ assignmentQty, qty }: RequisitionItem): boolean {
  return assignmentQty != null && (qty ?? 0) < assignmentQty;
}

export function reducedItemRows(items: readonly RequisitionItem[]): RequisitionItem[] {
  return items.filter(isReduced);
}
