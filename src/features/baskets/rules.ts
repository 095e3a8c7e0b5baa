import { foldKeyboards, toLatinDigits } from '@/core/format/digits';

export type BasketView = 'draft' | 'rejected';

/** Gives access to the baskets and the catalogue. */
export const BASKET_PAGE = { path: '/buyer/basket', title: 'سبد خرید' };
export const BASKET_TITLE_MAX = 150;
export const QUICK_SEARCH_MIN = 3;

export interface BasketRow {
  orderHeaderId: string;
  /** The seller's id; `SellerLink` calls it `ownerNetworkId`. */
  storeId: string;
  storeName?: string | null;
  title?: string | null;
  isRejected?: boolean;
  itemCount?: number | null;
  /** Rial; shown if the server's text is missing. */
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
  /** Rial; shown if the server's text is missing. */
  totalAmount?: number | null;
  totalAmountStr?: string | null;
  /** The delivery warehouse; only for goods. */
  warehouseId?: string | null;
  isPullProcurementFinalized?: boolean;
}

export interface OrderLine {
  orderDetailId: string;
  /** The market item's id; a catalogue item calls it `marketSourceBaseItemId`. */
  msbiId?: string | null;
  partNumber?: string | null;
  itemDesc?: string | null;
  producer?: string | null;
  qty?: number | null;
  /** The minimum order; zero or less means none. */
  mrq?: number | null;
  price?: number;
  /** Contains no digits if the price is hidden. */
  priceStr?: string | null;
  amount?: number;
  amountStr?: string | null;
  netAmount?: number;
  netAmountStr?: string | null;
  /** The seller's sale policy hides the price. */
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

/** A ready-made list of a seller's goods, from which a basket can be made. */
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
  /** The seller's sale policy hides the price. */
  hasDisplayColor?: boolean;
  /** The quantity to start with. */
  currentQty?: number | null;
  partNumber?: string | null;
  baseItemName?: string | null;
  itemDesc?: string | null;
}

/** The fields of a catalogue item that a basket needs. */
export interface OfferedItem {
  marketSourceBaseItemId?: string | null;
  title?: string | null;
  /** The minimum order; zero or less means none. */
  mrq?: number | null;
}

export type LineSortField = 'itemDesc' | 'partNumber' | 'producer' | 'price' | 'netAmount';

export interface LineQuery {
  partNumber: string;
  itemDesc: string;
  producer: string;
  /** Null means the server's own order. */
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

/** Whether the seller tells this line's price only on request. */
export function isSalePolicyLine({ redFlag, hasDisplayColor, priceStr }: OrderLine): boolean {
  return redFlag === true || hasDisplayColor === true || !/[0-9]/.test(toLatinDigits(priceStr ?? ''));
}

export function minQtyOf({ mrq }: Pick<OrderLine, 'mrq'>): number {
  return typeof mrq === 'number' && mrq > 0 ? mrq : 0;
}

export function qtyOfItem(lines: readonly OrderLine[], marketItemId: string | null | undefined): number {
  return (marketItemId && qtyByItem(lines).get(marketItemId)) || 0;
}

/** The total quantity of each market item. */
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

/** The change that gives an item the chosen quantity in a basket; null if nothing has to change. */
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

/** The number of active line filters. A chosen sorting counts as one. */
export function lineQueryCount({ sortField, partNumber, itemDesc, producer }: LineQuery): number {
  return [partNumber.trim(), itemDesc.trim(), producer.trim(), sortField].filter(Boolean).length;
}
