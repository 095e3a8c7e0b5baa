/*
 * Keeps draft baskets in memory and turns them into the shapes that the basket screens read. The
 * constructor seeds three baskets for the first customer, and later changes work on the same list.
 * `put` and `changeQty` check the stock before they touch a line, and `send` takes a basket out
 * and opens a sale from its lines. The lookups hand out the stored objects themselves, so a change
 * to one is a change to the store. Totals aren't kept but computed from the lines at each call.
 */
import { toPersianDigits } from '@/core/format/digits';
import { rialText } from '@/core/format/money';
import { DevFixtureRefusal, refuse } from '@/core/server/devFixtures';
import type { ItemKind } from '@/core/server/itemKinds';
import { type SampleStore, storeItem, storesOf } from '@/features/catalogue/sample/stores';
import type { StoreItem } from '@/features/catalogue/sample/tyreShop';
import { customers } from '@/features/sampleBusiness/businesses';
import { serverTime } from '@/features/sampleBusiness/days';
import { goods, services } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { openSale } from '@/features/sampleBusiness/living/orderBook';

import type { BasketHeader, BasketRow, OrderLine } from '../rules';

/**
 * Refers to the item object itself, so price, stock and sale policy are read at the time of use,
 * and `send` can look the item up by identity.
 */
interface SampleOrderLine {
  orderDetailId: string;
  item: StoreItem;
  qty: number;
}

export interface SampleBasket {
  orderHeaderId: string;
  number: number;
  shopId: string;
  kind: ItemKind;
  store: SampleStore;
  title: string;
  insertDate: string;
  /** Why the seller returned the basket; empty if it wasn't returned. */
  returnReason: string;
  warehouseId: string | null;
  lines: SampleOrderLine[];
}

/**
 * The fields a new basket must be given, and the two whose defaults may be replaced.
 */
type BasketStart = Pick<SampleBasket, 'shopId' | 'kind' | 'store' | 'title'> &
  Partial<Pick<SampleBasket, 'insertDate' | 'returnReason'>>;

/** Higher than the numbers of the shared sample orders, so that no two orders have the same id. */
const FIRST_NUMBER = 20_001;

/** The drafts of all buyers, as the sales service keeps them. */
export class SampleBaskets {
  private baskets: SampleBasket[] = [];
  /**
   * Counts baskets and lines together and never goes down, so a removed basket's number isn't
   * given out again.
   */
  private made = 0;

  constructor() {
    const [{ shopId }] = customers;
    const [partsStore] = storesOf(shopId);
    const monthly = this.add({
      shopId,
      kind: 'goods',
      store: partsStore,
      title: 'خرید ماهانهٔ مغازه',
      insertDate: serverTime(2, '17:40'),
    });
    // Takes up to 26 items from the start of the filtered list. The returned basket starts at
    // position 30 of the same list, so the two share no position.
    this.fill(monthly, 0, 26);
    const returned = this.add({
      shopId,
      kind: 'goods',
      store: partsStore,
      title: '',
      insertDate: serverTime(6, '11:05'),
      returnReason: 'دیسک ترمز سمند تا هفتهٔ آینده موجود نیست؛ لطفاً جایگزین انتخاب کنید.',
    });
    this.fill(returned, 30, 4);
    const repairs = this.add({
      shopId,
      kind: 'service',
      store: partsStore,
      title: 'سرویس خودروی پخش',
      insertDate: serverTime(1, '09:15'),
    });
    this.fill(repairs, 0, 2);
  }

  of(shopId: string, kind: ItemKind): SampleBasket[] {
    // The latest basket comes first, because `add` puts new ones at the front. Returned baskets
    // are included; a filled `returnReason` tells them apart.
    return this.baskets.filter(basket => basket.shopId === shopId && basket.kind === kind);
  }

  find(orderHeaderId: string): SampleBasket | undefined {
    return this.baskets.find(basket => basket.orderHeaderId === orderHeaderId);
  }

  findByLine(orderDetailId: string): SampleBasket | undefined {
    return this.baskets.find(({ lines }) => lines.some(line => line.orderDetailId === orderDetailId));
  }

  add(start: BasketStart): SampleBasket {
    // The first basket gets 20,001. Lines draw on the same counter, so basket numbers have gaps:
    // if 26 lines follow, the next basket gets 20,028.
    const number = FIRST_NUMBER + this.made++;
    // `start` is spread last, so a given date or return reason replaces the default.
    const basket: SampleBasket = {
      orderHeaderId: sampleId('order', number),
      number,
      insertDate: new Date().toISOString(),
      returnReason: '',
      warehouseId: null,
      lines: [],
      ...start,
    };
    this.baskets.unshift(basket);
    return basket;
  }

  remove(orderHeaderIds: string[]): void {
    // Ids that belong to no basket are ignored.
    this.baskets = this.baskets.filter(({ orderHeaderId }) => !orderHeaderIds.includes(orderHeaderId));
  }

  /** The basket becomes one of the seller's pending invoices. The sample has no orders of the second seller. */
  send({ orderHeaderId, shopId, kind, warehouseId, lines }: SampleBasket): void {
    // Comes before the lines are looked up, so the basket leaves the drafts even if no sale is
    // opened below.
    this.remove([orderHeaderId]);
    const orderLines = lines.flatMap(({ orderDetailId, item, qty }) => {
      // Compares by identity: an equal copy of an item wouldn't match, and its line would drop out
      // of the sale.
      const good = [...goods, ...services].find(each => each === item);
      return good ? [{ orderDetailId, good, qty, assignmentQty: 0, price: good.salePrice, discount: 0 }] : [];
    });
    if (orderLines.length === 0) return;
    const customer = findCustomer(shopId);
    // The sale takes over the ids of the basket and its lines, so both can still be found by them.
    openSale({
      orderHeaderId,
      customer,
      itemKind: kind,
      warehouseId,
      lines: orderLines,
      origin: 'Mirrored',
      isFaceToFace: false,
    });
  }

  /** Fills a basket with well-stocked items of its seller. Only every third item is used, for variety. */
  fill(basket: SampleBasket, first: number, count: number): void {
    // The thinning comes before the slice: first 30 and count 4 pick the matching items at
    // positions 90, 93, 96 and 99. Their quantities run through one, two and three times the
    // minimum order, so with a minimum of 4 they would be 4, 8, 12 and 4.
    basket.store.items
      .filter(({ kind, stockQty }) => kind === basket.kind && (kind === 'service' || stockQty > 12))
      .filter((_, index) => index % 3 === 0)
      .slice(first, first + count)
      .forEach((item, index) =>
        this.put(basket, item.marketSourceBaseItemId, item.minimumOrder * (1 + (index % 3))),
      );
  }

  /** Adds an item to the basket. If the item already has a line, the quantity is added there. */
  put(basket: SampleBasket, marketItemId: string, qty: number): void {
    // An existing line supplies its own item, so the catalogue is only asked for an item that is
    // new to the basket.
    const line = basket.lines.find(({ item }) => item.marketSourceBaseItemId === marketItemId);
    const item = line?.item ?? storeItem(marketItemId);
    if (!item) throw new DevFixtureRefusal(404, 'این کالا دیگر فروخته نمی‌شود.');
    // Checks the sum, not just the addition: with 5 in the line and 3 more, 8 must be in stock.
    // The check has to end in an exception, or the quantity would be added all the same.
    refuseBeyondStock(item, qty + (line?.qty ?? 0));
    if (line) line.qty += qty;
    else
      basket.lines.push({
        orderDetailId: sampleId('orderLine', FIRST_NUMBER * 100 + this.made++),
        item,
        qty,
      });
  }

  changeQty(orderDetailId: string, qty: number): void {
    const line = this.findByLine(orderDetailId)?.lines.find(each => each.orderDetailId === orderDetailId);
    if (!line) throw new DevFixtureRefusal(404);
    // The new quantity replaces the old one, so it alone is held against the stock, unlike in
    // `put`.
    refuseBeyondStock(line.item, qty);
    line.qty = qty;
  }
}

function refuseBeyondStock({ kind, name, stockQty }: StoreItem, qty: number): void {
  // Services have no stock limit. Of goods, the whole stock may be ordered, since an equal
  // quantity passes.
  if (kind === 'service' || qty <= stockQty) return;
  refuse(
    stockQty > 0 ? `از «${name}» فقط ${toPersianDigits(stockQty)} عدد موجود است.` : `«${name}» ناموجود است.`,
  );
}

/** An item under the sale policy has no price until the seller sets one. */
function amountOf({ item, qty }: SampleOrderLine): number {
  return item.isSalePolicy ? 0 : item.salePrice * qty;
}

function totalOf({ lines }: SampleBasket): number {
  return lines.reduce((sum, line) => sum + amountOf(line), 0);
}

export function basketRow(basket: SampleBasket): BasketRow {
  const { orderHeaderId, store, title, returnReason, lines, insertDate } = basket;
  const total = totalOf(basket);
  return {
    orderHeaderId,
    storeId: store.business.ownerNetworkId,
    storeName: store.business.businessName,
    title,
    isRejected: returnReason !== '',
    itemCount: lines.length,
    total,
    totalStr: rialText(total),
    insertDate,
    editStateBackDesc: returnReason,
  };
}

/**
 * Lines and pieces are counted apart: two lines with quantities 2 and 5 give an `itemCount` of 2
 * and a `totalItems` of 7.
 */
export function basketHeader(basket: SampleBasket): BasketHeader {
  const totalAmount = totalOf(basket);
  return {
    itemCount: basket.lines.length,
    basketNumber: basket.number,
    totalItems: basket.lines.reduce((sum, { qty }) => sum + qty, 0),
    totalAmount,
    totalAmountStr: rialText(totalAmount),
    warehouseId: basket.warehouseId,
    isPullProcurementFinalized: false,
  };
}

/**
 * The sale policy shows in a zero price, a price text without digits and both flags;
 * `isSalePolicyLine` needs only one of the last three. There are no discounts here, so the net
 * amount equals the amount.
 */
export function orderLine(line: SampleOrderLine): OrderLine {
  const { orderDetailId, item, qty } = line;
  const amount = amountOf(line);
  return {
    orderDetailId,
    msbiId: item.marketSourceBaseItemId,
    partNumber: item.partNumber,
    itemDesc: item.name,
    producer: item.brand.title,
    qty,
    mrq: item.minimumOrder,
    price: item.isSalePolicy ? 0 : item.salePrice,
    priceStr: item.isSalePolicy ? 'سیاست فروش' : rialText(item.salePrice),
    amount,
    amountStr: rialText(amount),
    netAmount: amount,
    netAmountStr: rialText(amount),
    redFlag: item.isSalePolicy,
    hasDisplayColor: item.isSalePolicy,
  };
}
