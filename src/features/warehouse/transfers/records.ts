import type { Sparse } from '@/core/server/records';
import type { StateHistoryRow } from '@/core/server/stateHistory';

export type TransferStatus = 'draft' | 'final';

interface TransferFields {
  transferBetweenWarehouseNo: number;
  senderWarehouseId: string;
  senderWarehouseName: string;
  receiverWarehouseId: string;
  receiverWarehouseName: string;
  /** A draft has it already; its number comes with the issue. */
  senderRequisitionHeaderId: string;
  senderRequisitionNo: number;
  senderRequisitionNoStr: string;
  receiverRequisitionHeaderId: string;
  receiverRequisitionNo: number;
  receiverRequisitionNoStr: string;
  insertDate: string;
  insertUser: string;
  isApproved: boolean;
  /** Of the lines. */
  itemCount: number;
  /** The sum of their quantities. */
  totalItems: number;
}

export interface TransferRow extends Sparse<TransferFields> {
  transferBetweenWarehouseId: string;
}

interface Product extends Sparse<{ partNumber: string; baseItemName: string }> {
  ownerMarketSourceBaseItemId: string;
}

export interface TransferItem extends Product {
  senderRequisitionHeaderId?: string | null;
  qty: number;
}

export interface InventoryRow extends Product {
  display?: string | null;
  /** What lies in the warehouse. */
  invQty?: number | null;
  /** What of it isn't reserved. */
  onHandOty?: number | null;
}

export interface NewTransfer {
  senderWarehouseId: string;
  receiverWarehouseId: string;
}

export type RequisitionStateHistoryRow = StateHistoryRow & Sparse<{ actorText: string }>;
