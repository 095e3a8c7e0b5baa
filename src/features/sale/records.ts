import type { Sparse } from '@/core/server/records';

export type OrderHeader = Sparse<{
  orderHeaderId: string;
  orderState: string;
  orderType: number;
  /** The customer's id in the seller's network; missing for a walk-in customer. */
  ownerNetworkId: string;
  ownerNetworkGradeId: string;
  poNo: number | string;
  invoiceNoStr: string;
  fullName: string;
  detailCode: number | string;
  tel: string;
  address: string;
  insertDate: string;
  /** Missing for services, and for goods that are handed over at the counter. */
  warehouseId: string;
  orderOriginType: string;
  factorDescription: string;
}>;

/** A row of the pending list, or the summary of an open invoice. Fields that end in Str are texts to show. */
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
  /** The number of lines. */
  itemCount: number;
  totalItems: number;
  assignmentQty: number;
  /** The value of the allocated quantity, before discounts. */
  assignmentAmount: number;
  /** The sum of the lines' discounts. */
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

/** Undefined until it has loaded; null if the server has none. */
export type InvoiceSummary = OrderSummaryRow | null | undefined;

export type OrderLine = { orderDetailId: string } & Sparse<{
  rowNumber: number;
  /** The seller's item id. Item records call it `ownerMarketSourceBaseItemId`. */
  itemNumber: string;
  partNumber: string;
  itemDesc: string;
  producer: string;
  qty: number;
  price: number;
  /** Rial. */
  discount: number;
  assignmentQty: number;
  /** The value of the allocated quantity. A percentage discount refers to it. */
  assignmentAmt: number;
  amount: number;
  amountStr: string;
  netAmountStr: string;
  netAssignmentAmtStr: string;
  /** A text with the warehouses and the quantity from each. */
  warehouseQty: string;
  /** This flag and the next one both mean that the goods have a sale policy. */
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
  /** The minimum quantity of an order. */
  mrq: number;
  hasDisplayColor: boolean;
}>;

/** `qty` is the warehouse's free stock, `assignmentQty` what the line already has from it. */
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
  /** Missing for the invoice's first customer. */
  oldValue: string;
  oldValueDisplay: string;
  newValueDisplay: string;
  reason: string;
  insertUserName: string;
  insertDate: string;
}>;

/** A buyer in the seller's network, from the buyer lists. */
export type BuyerLovEntry = Sparse<{
  /** The same id as an invoice's `ownerNetworkId`. */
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
