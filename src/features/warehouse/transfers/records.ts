import type { Sparse } from '@/core/server/records';
import type { StateHistoryRow } from '@/core/server/stateHistory';

export type TransferStatus = 'draft' | 'final';

interface TransferFields {
  transferBetweenWarehouseNo: number;
  senderWarehouseId: string;
  senderWarehouseName: string;
  receiverWarehouseId: string;
  receiverWarehouseName: string;
  /** A draft already has this id. It gets the number when it is issued. */
  senderRequisitionHeaderId: string;
  senderRequisitionNo: number;
  senderRequisitionNoStr: string;
  receiverRequisitionHeaderId: string;
  receiverRequisitionNo: number;
  receiverRequisitionNoStr: string;
  insertDate: string;
  insertUser: string;
  isApproved: boolean;
  itemCount: number;
  /** The sum of the items' quantities. */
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
  /** The stock in the warehouse. */
  invQty?: number | null;
  /** The part of the stock that isn't reserved. */
  onHandOty?: number | null;
}

export interface NewTransfer {
  senderWarehouseId: string;
  receiverWarehouseId: string;
}

export type RequisitionStateHistoryRow = StateHistoryRow & Sparse<{ actorText: string }>;
