import { foldKeyboards, toLatinDigits } from '@/core/format/digits';

export type BasketView = 'draft' | 'rejected';

/** Grants baskets and catalogue. */
export const BASKET_PAGE = { path: '/buyer/basket', title: 'سبد خرید' };
export const BASKET_TITLE_MAX = 150;
export const QUICK_SEARCH_MIN = 3;

export interface BasketRow {
  orderHeaderId: string;
  /** The seller, as `SellerLink` names it in `ownerNetworkId`. */
  storeId: string;
  storeName?: string | null;
  title?: string | null;
  isRejected?: boolean;
  itemCount?: number | null;
  /** Rial; shown when the server's text is absent. */
  total?: number | null;
  totalStr?: string | null;
  insertDate?: string | null;
  /** Why the seller returned the basket. */
  editStateBackDesc?: string | null;
}

export interface BasketHeader {
  orderHeaderId?: string;
  itemCount?: number | null;
  basketNumber?: number | string;
  /** The sum of the quantities. */
  totalItems?: number | null;
  /** Rial; shown when the server's text is absent. */
  totalAmount?: number | null;
  totalAmountStr?: string | null;
  /** Where a goods basket is to be delivered. */
  warehouseId?: string | null;
  isPullProcurementFinalized?: boolean;
}

export interface OrderLine {
  orderDetailId: string;
  /** The market item; a catalogue item calls it `marketSourceBaseItemId`. */
  msbiId?: string | null;
  partNumber?: string | null;
  itemDesc?: string | null;
  producer?: string | null;
  qty?: number | null;
  /** The minimum order; counts only above 0. */
  mrq?: number | null;
  price?: number;
  /** Without digits when the price is withheld. */
  priceStr?: string | null;
  amount?: number;
  amountStr?: string | null;
  netAmount?: number;
  netAmountStr?: string | null;
  /** The line is under the seller's sale policy. */
  redFlag?: boolean;
  hasDisplayColor?: boolean;
}

export interface BasketLinesPage {
  header: BasketHeader;
  lines: OrderLine[];
  /** How many lines match the query, on all pages. */
  totalRecords: number;
}

/** A seller from whom the shop may order. */
export interface SellerLink {
  ownerNetworkId: string;
  masterOwnerBusinessName?: string | null;
}

/** A list of goods that a seller keeps ready to start a basket from. */
export interface DefaultListRow {
  id: string;
  listName?: string | null;
}

export interface ItemSearchRow {
  ownerMarketSourceBaseItemId: string;
  marketSourceBaseItemId: string;
  display?: string | null;
  itemPartNumber?: string | null;
  producer?: string | null;
  mrq?: number | null;
  salePrice?: number | null;
  salePriceDisplay?: string | null;
  /** The price is withheld under the seller's sale policy. */
  hasDisplayColor?: boolean;
  /** A quantity to start from. */
  currentQty?: number | null;
  partNumber?: string | null;
  baseItemName?: string | null;
  itemDesc?: string | null;
}

/** What a basket has to know of an item of the catalogue. */
export interface OfferedItem {
  marketSourceBaseItemId?: string | null;
  title?: string | null;
  /** The minimum order; counts only above 0. */
  mrq?: number | null;
}

export type LineSortField = 'itemDesc' | 'partNumber' | 'producer' | 'price' | 'netAmount';

export interface LineQuery {
  partNumber: string;
  itemDesc: string;
  producer: string;
  /** Null leaves the lines in the server's order. */
  sortField: LineSortField | null;
  sortDir: 'asc' | 'desc';
}

export const EMPTY_LINE_QUERY: LineQuery = {
  partNumber: '',
  itemDesc: '',
  producer: '',
  sortField: null,
  sortDir: 'asc',
};

export type GalleryChange =
  | { kind: 'add'; marketSourceBaseItemId: string; qty: number }
  | { kind: 'remove'; orderDetailId: string }
  | { kind: 'update'; orderDetailId: string; qty: number };

export function canEditBasketTitle({
  isDraft,
  header,
}: {
  isDraft: boolean;
  header?: BasketHeader | null;
}): boolean {
  return isDraft && header?.isPullProcurementFinalized !== true;
}

/** The seller tells this line's price only on request. */
export function isSalePolicyLine({ redFlag, hasDisplayColor, priceStr }: OrderLine): boolean {
  return redFlag === true || hasDisplayColor === true || !/[0-9]/.test(toLatinDigits(priceStr ?? ''));
}

export function minQtyOf({ mrq }: Pick<OrderLine, 'mrq'>): number {
  return typeof mrq === 'number' && mrq > 0 ? mrq : 0;
}

export function qtyOfItem(lines: readonly OrderLine[], marketItemId: string | null | undefined): number {
  return (marketItemId && qtyByItem(lines).get(marketItemId)) || 0;
}

/** The summed quantity of every market item. */
export function qtyByItem(lines: readonly OrderLine[]): ReadonlyMap<string, number> {
  const sums = new Map<string, number>();
  for (const { msbiId, qty } of lines) {
    if (msbiId) sums.set(msbiId, (sums.get(msbiId) ?? 0) + (qty ?? 0));
  }
  return sums;
}

export function linesByItem(lines: readonly OrderLine[]): ReadonlyMap<string, OrderLine> {
  return new Map(lines.flatMap(line => (line.msbiId ? [[line.msbiId, line] as const] : [])));
}

/** What brings a basket's line to the chosen quantity; null when there is nothing to do. */
export function galleryCommit(
  marketItemId: string | null | undefined,
  qty: number,
  linesById: ReadonlyMap<string, OrderLine>,
): GalleryChange | null {
  if (!marketItemId) return null;
  const line = linesById.get(marketItemId);
  if (!line) return qty > 0 ? { kind: 'add', marketSourceBaseItemId: marketItemId, qty } : null;
  if (qty <= 0) return { kind: 'remove', orderDetailId: line.orderDetailId };
  if (qty === (line.qty ?? 0)) return null;
  return { kind: 'update', orderDetailId: line.orderDetailId, qty };
}

export function normalizeSearch(text: string): string {
  return foldKeyboards(text).trim().toLowerCase();
}

export function lineQueryParams({ sortField, sortDir, ...texts }: LineQuery): Record<string, string> {
  const typed = Object.entries(texts)
    .map(([field, text]) => [field, text.trim()])
    .filter(([, text]) => text);
  return { ...Object.fromEntries(typed), ...(sortField && { sortField, sortDir }) };
}

/** How many line filters are in force, the sorting being one. */
export function lineQueryCount({ sortField, partNumber, itemDesc, producer }: LineQuery): number {
  return [partNumber.trim(), itemDesc.trim(), producer.trim(), sortField].filter(Boolean).length;
}
