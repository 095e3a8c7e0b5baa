import type { Sparse } from '@/core/server/records';

export type OrderHeader = Sparse<{
  orderHeaderId: string;
  orderState: string;
  orderType: number;
  /** The customer's link in the seller's network; a walk-in customer has none. */
  ownerNetworkId: string;
  ownerNetworkGradeId: string;
  poNo: number | string;
  invoiceNoStr: string;
  fullName: string;
  detailCode: number | string;
  tel: string;
  address: string;
  insertDate: string;
  /** None for services and for goods that are handed over the counter. */
  warehouseId: string;
  orderOriginType: string;
  factorDescription: string;
}>;

/** A card of the pending list, and the summary of an open invoice. Texts ending in Str are formatted by the server. */
export type OrderSummaryRow = { orderHeaderId: string } & Sparse<{
  poNo: number | string;
  ownerBusinessName: string;
  insertDate: string;
  insertUserBusinessName: string;
  saleTypeDesc: string;
  /** The province. */
  prev: string;
  warehouseCity: string;
  isRejected: boolean;
  hasReturn: boolean;
  /** Lines. */
  itemCount: number;
  totalItems: number;
  assignmentQty: number;
  /** The value of what is allocated, before discounts. */
  assignmentAmount: number;
  /** Of the lines. */
  totalDiscount: number;
  /** The discount on the whole invoice. */
  leakage: number;
  vat: number;
  vatStr: string;
  totalNetAssignmentAmt: number;
  totalNetAssignmentAmtStr: string;
  totalNetAssignmentPayableAmt: number;
  totalNetAssignmentPayableAmtStr: string;
  orderStateId: string;
  orderState: string;
  orderStateDesc: string;
  legalType: number | string;
  purchaseNo: string;
  hasPurchaseOrder: boolean;
  orderOriginType: string;
  pullProcurementStatus: string;
  pullOwnerSourceId: string;
  pullOwnerSourceName: string;
  requestedOwnerSourceId: string;
  requestedOwnerSourceName: string;
  warehouseId: string;
}>;

/** Undefined until it has been read; null where the server lists none. */
export type InvoiceSummary = OrderSummaryRow | null | undefined;

export type OrderLine = { orderDetailId: string } & Sparse<{
  rowNumber: number;
  /** The seller's item id: an item's `ownerMarketSourceBaseItemId`. */
  itemNumber: string;
  partNumber: string;
  itemDesc: string;
  producer: string;
  qty: number;
  price: number;
  /** Rial. */
  discount: number;
  assignmentQty: number;
  /** The value of what is allocated: the base of the line's discount. */
  assignmentAmt: number;
  amount: number;
  amountStr: string;
  netAmountStr: string;
  netAssignmentAmtStr: string;
  /** Names the warehouses and what is allocated from each. */
  warehouseQty: string;
  /** Either flag marks goods under the seller's sale policy. */
  redFlag: boolean;
  hasDisplayColor: boolean;
}>;

export interface InvoiceLines {
  rows: OrderLine[];
  total: number;
}

export type ItemSearchRow = Sparse<{
  ownerMarketSourceBaseItemId: string;
  marketSourceBaseItemId: string;
  partNumber: string;
  baseItemName: string;
  itemDesc: string;
  display: string;
  salePrice: number;
  /** The minimum order. */
  mrq: number;
  hasDisplayColor: boolean;
}>;

/** `qty` is what the warehouse can still give, `assignmentQty` what the line already has from it. */
export type LineWarehouseRow = { warehouseId: string } & Sparse<{
  warehouseName: string;
  qty: number;
  assignmentQty: number;
}>;

export type InvoiceTotalsAnswer = Sparse<{
  headerDiscountBase: number;
  totalDiscount: number;
  headerDiscountAmt: number;
  vatStr: string;
  totalStr: string;
  discountPercent: number;
}>;

export type CustomerChangeEntry = Sparse<{
  changeLogId: string;
  /** None at the first registration. */
  oldValue: string;
  oldValueDisplay: string;
  newValueDisplay: string;
  reason: string;
  insertUserName: string;
  insertDate: string;
}>;

/** A buyer of the seller's network, as the buyer lists give it. */
export type BuyerLovEntry = Sparse<{
  /** What an invoice calls `ownerNetworkId`. */
  shopNetworkId: string;
  /** 1 a person, 2 a company. */
  legalType: number;
  firstName: string;
  lastName: string;
  shopName: string;
  fullName: string;
  detailCode: number | string;
  mobileNumber: string;
  tell: string;
  address: string;
  city: string;
  province: string;
  isActive: boolean;
  remDebit: number;
  remDebitStr: string;
  remCreditStr: string;
}>;
