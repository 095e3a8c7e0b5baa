/*
 * Fetches the sales figures of one item and fills the gaps in the answer, so that callers needn't
 * check for a missing body or list. The question goes out in one POST, and the result is built
 * field by field: a missing quantity becomes 0, a missing price null, and a missing list an empty
 * one. The rows of `lastSales` keep their own gaps, while the points of `priceTrend` are
 * normalized one by one.
 */
import { api } from './api';
import { arrayOf } from './lists';
import { type Sparse, textOf } from './records';

export type ItemSale = Sparse<{
  orderHeaderId: string;
  insertDate: string;
  insertDateStr: string;
  invoiceNo: number | string;
  buyerBusinessName: string;
  buyerFullName: string;
  sellerUserName: string;
  saleType: string;
  price: number;
  discountPercent: number;
  discountPercentStr: string;
  assignmentQty: number;
  assignmentValue: number;
}>;

/** The sales of one item: to all customers and, if the question names a customer, to them and in their city. */
export interface ItemSalesAnalytics {
  customerCity: string | null;
  yearAssignmentQty: number;
  cityAssignmentQty: number;
  customerAssignmentQty: number;
  /**
   * This is 0 if the server sent no average, while the text fields below are null then.
   */
  yearAvgDiscountPercent: number;
  yearAvgDiscountPercentStr: string | null;
  cityAvgDiscountPercentStr: string | null;
  customerAvgDiscountPercentStr: string | null;
  /** `minPrice` and `maxPrice` are those of the last ten sales. */
  minPrice: number | null;
  maxPrice: number | null;
  lastSales: ItemSale[];
  /**
   * Passed on as received, so unlike the other fields it can be undefined.
   */
  lastSalesTotalRecords?: number | null;
  /**
   * A point without a price keeps null, which differs from a price of 0.
   */
  priceTrend: { dateStr: string; weightedAvgPrice: number | null }[];
}

export interface ItemSalesQuestion {
  /** The seller's item id. */
  partId: string;
  /** Null for all customers. */
  ownerNetworkId: string | null;
  /** Null for goods. */
  category: string | null;
}

export async function fetchItemSales(
  question: ItemSalesQuestion,
  signal: AbortSignal,
): Promise<ItemSalesAnalytics> {
  // A failed call isn't caught here, so it rejects for the caller instead of looking like an item
  // without sales.
  const { data } = await api.sal.post<Sparse<ItemSalesAnalytics> | null>(
    'report/itemCustomerSalesAnalytics',
    { ...question, agGridRequest: null },
    { signal },
  );
  return {
    customerCity: data?.customerCity ?? null,
    yearAssignmentQty: data?.yearAssignmentQty ?? 0,
    cityAssignmentQty: data?.cityAssignmentQty ?? 0,
    customerAssignmentQty: data?.customerAssignmentQty ?? 0,
    yearAvgDiscountPercent: data?.yearAvgDiscountPercent ?? 0,
    yearAvgDiscountPercentStr: data?.yearAvgDiscountPercentStr ?? null,
    cityAvgDiscountPercentStr: data?.cityAvgDiscountPercentStr ?? null,
    customerAvgDiscountPercentStr: data?.customerAvgDiscountPercentStr ?? null,
    minPrice: data?.minPrice ?? null,
    maxPrice: data?.maxPrice ?? null,
    lastSales: arrayOf(data?.lastSales),
    lastSalesTotalRecords: data?.lastSalesTotalRecords,
    priceTrend: arrayOf(data?.priceTrend).map(({ dateStr, weightedAvgPrice }) => ({
      dateStr: textOf(dateStr),
      weightedAvgPrice: weightedAvgPrice ?? null,
    })),
  };
}
