/*
 * Answers the basket calls of the app from sample data during development. All handlers share one
 * `SampleBaskets`, so a basket made by one call is found, changed and sent by later ones. A
 * handler looks up its basket or store first and returns `NEXT_DEV_FIXTURE` if there is none.
 * Reads convert the sample records to the server's shape, and most changes answer with null.
 */
import { lastSegment, NEXT_DEV_FIXTURE, registerDevFixture } from '@/core/server/devFixtures';
import { type ItemKind, itemTypeFor, orderCategoryFor } from '@/core/server/itemKinds';
import { storeOf, storesOf } from '@/features/catalogue/sample/stores';
import { gridRows, matchesWords, pageAnswer } from '@/features/sampleBusiness/grid';

import { basketHeader, basketRow, orderLine, SampleBaskets } from './sample/SampleBaskets';

/**
 * `first` and `count` tell `baskets.fill` which sample items to use; they are dropped before the
 * lists are sent to the app.
 */
const READY_LISTS = [
  { id: 'best-sellers', listName: 'پرفروش‌های ماه', first: 3, count: 8 },
  { id: 'first-order', listName: 'سبد شروع مغازه', first: 40, count: 12 },
];

/**
 * Any category other than that of services counts as goods, including an unknown one.
 */
function kindOfCategory(category: string): ItemKind {
  return category === orderCategoryFor('service') ? 'service' : 'goods';
}

/** The sellers' invoices use the same paths, so calls that aren't about a basket are passed on. */
export function registerBasketDevFixtures(): void {
  // Created once per registration and passed to both groups of handlers. A separate instance for
  // each would hide new baskets from the calls on lines.
  const baskets = new SampleBaskets();

  registerBaskets(baskets);
  registerLines(baskets);
  registerDevFixture('buz', 'GET', 'ownerNetwork', (_, _path, { shopId }) =>
    storesOf(shopId).map(({ business: { ownerNetworkId, businessName } }) => ({
      ownerNetworkId,
      masterOwnerBusinessName: businessName,
    })),
  );
  registerQuickSearch();
}

function registerBaskets(baskets: SampleBaskets): void {
  registerDevFixture<{ category: string; orderKind?: string }>(
    'sal',
    'GET',
    'order/orderHeaderSummery',
    ({ category, orderKind }, _, { shopId }) =>
      baskets
        .of(shopId, kindOfCategory(category))
        .filter(({ returnReason }) => !orderKind || returnReason)
        .map(basketRow),
  );

  registerDevFixture<{
    ownerNetworkId: string;
    defaultListHeaderId?: string;
    category: string;
    title?: string;
  }>(
    'sal',
    'POST',
    'order',
    ({ ownerNetworkId, defaultListHeaderId, category, title = '' }, _, { shopId }) => {
      const store = storeOf(shopId, ownerNetworkId);
      if (!store) return NEXT_DEV_FIXTURE;
      const basket = baskets.add({ shopId, kind: kindOfCategory(category), store, title });
      // An absent or unknown list id leaves the new basket as `add` made it. With 'best-sellers'
      // the call is `fill(basket, 3, 8)`.
      const list = READY_LISTS.find(({ id }) => id === defaultListHeaderId);
      if (list) baskets.fill(basket, list.first, list.count);
      return null;
    },
  );

  registerDevFixture<{ orderHeaderId: string; title?: string; warehouseId?: string }>(
    'sal',
    'PUT',
    'order',
    ({ orderHeaderId, title, warehouseId }) => {
      const basket = baskets.find(orderHeaderId);
      if (!basket) return NEXT_DEV_FIXTURE;
      // Only the fields that were sent change. An empty title isn't null, so it does clear the old
      // one, while a call with just `warehouseId` keeps the title.
      basket.title = title ?? basket.title;
      basket.warehouseId = warehouseId ?? basket.warehouseId;
      return null;
    },
  );

  // Unlike the other changes, this one never passes the call on, even if no id belongs to a
  // basket.
  registerDevFixture<{ orderHeaderIds: string[] }>('sal', 'DELETE', 'order', ({ orderHeaderIds }) => {
    baskets.remove(orderHeaderIds);
    return null;
  });

  registerDevFixture<{ orderHeaderId: string }>(
    'sal',
    'PUT',
    'order/orderStateChange',
    ({ orderHeaderId }) => {
      const basket = baskets.find(orderHeaderId);
      if (!basket) return NEXT_DEV_FIXTURE;
      // Only the id is read from the body; what sending does to the basket is up to
      // `SampleBaskets`.
      baskets.send(basket);
      return null;
    },
  );

  registerDevFixture('sal', 'GET', 'defaultlistHeaders/list/*', () =>
    READY_LISTS.map(({ id, listName }) => ({ id, listName })),
  );
}

function registerLines(baskets: SampleBaskets): void {
  // The basket's id is the last part of the path. Filters come first, then sorting, then paging,
  // so a page is cut from the filtered and sorted lines. The header is made from the basket itself
  // and doesn't depend on the filters.
  registerDevFixture('sal', 'GET', 'order/orderHeaderListSummery/*', (query, path) => {
    const basket = baskets.find(lastSegment(path));
    if (!basket) return NEXT_DEV_FIXTURE;
    // A line has to match all three filters, each against its own field.
    const lines = basket.lines
      .map(orderLine)
      .filter(
        ({ partNumber, itemDesc, producer }) =>
          matchesWords(query.partNumber, [partNumber]) &&
          matchesWords(query.itemDesc, [itemDesc]) &&
          matchesWords(query.producer, [producer]),
      );
    // An empty model means no sorting was asked for. Any direction other than 'desc' counts as
    // ascending.
    const sortModel = query.sortField
      ? [{ colId: query.sortField, sort: query.sortDir === 'desc' ? ('desc' as const) : ('asc' as const) }]
      : [];
    return {
      header: basketHeader(basket),
      ...pageAnswer(gridRows(lines, { sortModel }), Number(query.pageNumber), Number(query.pageSize)),
    };
  });

  registerDevFixture<{ orderDetailId: string; orderQty: number }>(
    'sal',
    'PUT',
    'order/orderDetail',
    ({ orderDetailId, orderQty }) => {
      // The body has no basket id, so the line's id has to lead to its basket.
      if (!baskets.findByLine(orderDetailId)) return NEXT_DEV_FIXTURE;
      baskets.changeQty(orderDetailId, orderQty);
      return null;
    },
  );

  registerDevFixture<{ orderDetailId: string }>('sal', 'DELETE', 'order/orderDetail', ({ orderDetailId }) => {
    const basket = baskets.findByLine(orderDetailId);
    if (!basket) return NEXT_DEV_FIXTURE;
    // Replaces the array instead of changing it in place; the basket keeps its other lines in
    // their order.
    basket.lines = basket.lines.filter(line => line.orderDetailId !== orderDetailId);
    return null;
  });

  registerDevFixture<{
    stores: { orderHeaderId: string; items: { marketSourceBaseItemId: string; orderQty: number }[] }[];
  }>('sal', 'POST', 'order/selectedItems/add', ({ stores }) => {
    // One call can fill several baskets, with each entry naming its own.
    for (const { orderHeaderId, items } of stores) {
      const basket = baskets.find(orderHeaderId);
      if (!basket) return NEXT_DEV_FIXTURE;
      items.forEach(item => baskets.put(basket, item.marketSourceBaseItemId, item.orderQty));
    }
    return null;
  });

  // Adds a single item. The basket comes from the path, and the body has only the item and its
  // quantity.
  registerDevFixture<{ marketSourceBaseItemId: string; orderQty: number }>(
    'sal',
    'POST',
    'order/*',
    ({ marketSourceBaseItemId, orderQty }, path) => {
      const basket = baskets.find(lastSegment(path));
      if (!basket) return NEXT_DEV_FIXTURE;
      baskets.put(basket, marketSourceBaseItemId, orderQty);
      return null;
    },
  );
}

interface QuickSearchBody {
  searchString: string;
  /**
   * Can be null, in which case the handler relies on `storeOf` finding no store to pass the call
   * on.
   */
  ownerNetworkId: string | null;
  itemType: string;
  pageNumber: number;
  pageSize: number;
}

function registerQuickSearch(): void {
  registerDevFixture<QuickSearchBody>('inv', 'POST', 'msbiomsbi', (body, _, { shopId }) => {
    const store = storeOf(shopId, body.ownerNetworkId);
    if (!store) return NEXT_DEV_FIXTURE;
    // The kind has to match exactly, but the search words are compared with the name, the part
    // number and the brand together.
    const found = store.items.filter(
      ({ kind, name, partNumber, brand }) =>
        itemTypeFor(kind) === body.itemType &&
        matchesWords(body.searchString, [name, partNumber, brand.title]),
    );
    // A sale policy item gets price 0 with a display text and `hasDisplayColor`, so its real price
    // isn't revealed; other items get their price and a null text. The name and the part number
    // are repeated under several fields.
    return pageAnswer(
      found.map(item => ({
        ownerMarketSourceBaseItemId: item.ownerMarketSourceBaseItemId,
        marketSourceBaseItemId: item.marketSourceBaseItemId,
        display: item.name,
        itemPartNumber: item.partNumber,
        producer: item.brand.title,
        mrq: item.minimumOrder,
        salePrice: item.isSalePolicy ? 0 : item.salePrice,
        salePriceDisplay: item.isSalePolicy ? 'سیاست فروش' : null,
        hasDisplayColor: item.isSalePolicy,
        currentQty: null,
        partNumber: item.partNumber,
        baseItemName: item.name,
        itemDesc: item.name,
      })),
      body.pageNumber,
      body.pageSize,
    );
  });
}
