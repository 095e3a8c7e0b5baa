/*
 * Answers the product requests from sample data during development: the price list, price edits,
 * the price log, stock by warehouse and sales analytics. One registration call builds the products
 * once, and its handlers share them through the array and the map. Both hold the same objects, so
 * a change that reprice makes to a product is visible to later reads. Helpers at the end shape the
 * answers for the list and the warehouses.
 */
import {
  DevFixtureRefusal,
  NEXT_DEV_FIXTURE,
  refuse,
  registerDevFixture,
  withServerMessage,
} from '@/core/server/devFixtures';
import { itemTypeFor } from '@/core/server/itemKinds';
import { gridRows, matchesWords, pageAnswer } from '@/features/sampleBusiness/grid';
import { placeOf, stockOf } from '@/features/sampleBusiness/living/stockBook';
import { registerLookupDevFixture } from '@/features/sampleBusiness/lookupFixture';

import type { PriceViewRequest } from './priceView';
import type { PricingPatch } from './pricing/rules';
import {
  DISPLAY_POLICIES,
  priceViewRow,
  reprice,
  type SampleProduct,
  sampleProducts,
} from './sample/products';
import { itemSales } from './sample/sales';

/** `goodsCount` can be higher than in the sample business, to test a long list. */
export function registerProductsDevFixtures(goodsCount?: number): void {
  const products = sampleProducts(goodsCount);
  // Keyed by itemNumber, the id that the edit, log, warehouse and sales requests carry. If two
  // products shared a number, the later one would win here.
  const byItemNumber = new Map(products.map(product => [product.row.itemNumber, product]));

  registerDevFixture<PriceViewRequest>('inv', 'POST', 'omsbi/prc', request =>
    priceViewAnswer(products, request),
  );
  registerLookupDevFixture('OwnerMarketSourceBaseItems.DisplayPrice', DISPLAY_POLICIES);

  registerDevFixture<PricingPatch>('inv', 'PUT', 'ownerMarketSourceBaseItem', (patch, _path, { userId }) => {
    // An unknown id is refused with 404, and both checks come before reprice so that a refused
    // edit does not reach the product. Only a price of exactly 0 is refused; a patch without
    // salePrice passes.
    const product = byItemNumber.get(patch.ownerMarketSourceBaseItemId);
    if (!product) throw new DevFixtureRefusal(404);
    if (patch.salePrice === 0) refuse('قیمت فروش باید بیشتر از صفر باشد.');
    reprice(product, patch, userId);
    return withServerMessage(null, 'تغییرات قیمت ثبت شد.');
  });
  registerDevFixture('inv', 'GET', 'omsbi/*/priceLog', (_, path) => {
    // The item number is the second path segment, as in `omsbi/X/priceLog`, and is decoded because
    // it may be percent-encoded. An unknown number gives an empty log, not an error.
    const log = byItemNumber.get(decodeURIComponent(path.split('/')[1]))?.log ?? [];
    return pageAnswer(log);
  });

  registerDevFixture<{ ownerMarketSourceBaseItemId?: string; showWarehousePriceFields?: boolean }>(
    'inv',
    'POST',
    'warehouseOmsbi/list',
    ({ ownerMarketSourceBaseItemId, showWarehousePriceFields }) =>
      showWarehousePriceFields
        ? pageAnswer(warehouseRows(byItemNumber.get(ownerMarketSourceBaseItemId)), 1, 100)
        : NEXT_DEV_FIXTURE,
  );
  registerDevFixture('sal', 'POST', 'report/itemCustomerSalesAnalytics', ({ partId, ownerNetworkId }) => {
    // A request that names an ownerNetworkId is not answered from here. Without one, an unknown
    // part gives null.
    if (ownerNetworkId) return NEXT_DEV_FIXTURE;
    const product = byItemNumber.get(partId);
    return product ? itemSales(product.good) : null;
  });
}

/** Finds the page by its rows if there is a grid request, otherwise by its number. */
function priceViewAnswer(products: SampleProduct[], request: PriceViewRequest) {
  const { itemType, searchString, omsbiId, agGridRequest, pageNumber, pageSize } = request;
  // Narrows by item type, then by id, then by search words; an empty omsbiId lets every row of the
  // type through. priceViewRow comes last because the filters need the good and the raw row.
  const rows = products
    .filter(({ good }) => itemTypeFor(good.kind) === itemType)
    .filter(({ row }) => !omsbiId || row.itemNumber === omsbiId)
    .filter(({ row }) => matchesWords(searchString, [row.itemPartNumber, row.itemDesc, row.producer]))
    .map(priceViewRow);
  if (!agGridRequest) return pageAnswer(rows, pageNumber, pageSize);

  // The filter contains a policy's meaning, not its id.
  const { showPrice: showPriceStr, ...filters } = agGridRequest.filterModel;
  // Moves the condition to the showPriceStr column. Without such a condition the key is left out
  // altogether, so no undefined entry reaches gridRows.
  const filterModel = showPriceStr ? { ...filters, showPriceStr } : filters;
  const { startRow, endRow } = agGridRequest;
  const size = endRow - startRow;
  // pageAnswer counts pages from 1, so the row range is converted: startRow 40 and endRow 60 give
  // size 20 and page 3. This needs endRow above startRow, and startRow a multiple of the size.
  return pageAnswer(gridRows(rows, { ...agGridRequest, filterModel }), startRow / size + 1, size);
}

function warehouseRows(product: SampleProduct | undefined) {
  if (!product) return [];
  const { row, good } = product;
  // The quantity is asked from stockOf at each request and placed after the spread, so it replaces
  // any qty the place carries itself.
  const stock = good.stock.map(place => ({ ...place, qty: stockOf(good, place.warehouseId) }));
  // Nothing is in transit in the sample, so the total equals the quantity. Purchase prices come
  // from the product, which makes them the same in each of its warehouses.
  return stock.map(({ warehouseId, warehouseName, qty }) => ({
    warehouseOmsbiId: `${row.itemNumber}-${warehouseId}`,
    warehouseId,
    warehouseName,
    omsbiLocation: placeOf(good, warehouseId),
    warehouseQty: qty,
    warehouseInTransitQty: 0,
    warehouseTotalWithInTransitQty: qty,
    warehouseAvgPrice: row.averagePrice?.prc,
    warehouseLastPurchasePrice: row.lastPrice?.prc,
  }));
}
