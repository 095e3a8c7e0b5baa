/*
 * Registers sample answers for the calls of the cardex: a product list and a movement list for
 * each of the two modes. Both movement calls find the product's place in the list and leave the
 * rest to `cardOf`.
 */
import { registerDevFixture } from '@/core/server/devFixtures';
import { goods } from '@/features/sampleBusiness/goods';

import { itemOf, movementsOf, sumOf } from '../sample/movements';
import type { CardexRow } from './rules';

/**
 * Has the order and length of `goods`, so an index found here also picks the right entry there.
 */
const items = goods.map(itemOf);

/** The balance always starts with the year, even if only some days are shown. */
function cardOf(place: number, { warehouseId, fiscalYearId, fromDate, toDate }: Record<string, string>) {
  // An unknown product id arrives as -1 from `findIndex` and gives an empty card.
  const movements = place < 0 ? [] : movementsOf(goods[place], warehouseId, fiscalYearId);
  // The signed `qty` is split in two: 5 becomes 5 in and 0 out, -3 becomes 0 in and 3 out.
  const rows = movements.map(({ qty, at, ...action }, index): CardexRow => ({
    action: { ...action, date: at.slice(0, 10), timeStr: at.slice(11, 16) },
    import: { quantity: Math.max(qty, 0) },
    export: { quantity: Math.max(-qty, 0) },
    balance: { quantity: sumOf(movements.slice(0, index + 1)) },
  }));
  // The rows are cut only after the balances are worked out. A missing limit falls back to the
  // row's own date, which leaves that side open, and both limits are inclusive.
  return {
    list: rows.filter(({ action: { date } }) => date >= (fromDate ?? date) && date <= (toDate ?? date)),
  };
}

export function registerCardexDevFixtures(): void {
  registerDevFixture('inv', 'POST', 'omsbi', () => ({
    list: items.map(item => ({ ...item, sellerName: null })),
  }));
  registerDevFixture('sal', 'GET', 'PurchaseOwnerMarketSourceBaseItem/owner', () => items);
  registerDevFixture('inv', 'POST', 'omsbiCardex', body =>
    cardOf(
      items.findIndex(item => item.ownerMarketSourceBaseItemId === body.OwnerSourceBaseItemId),
      {
        warehouseId: body.WarehouseId,
        fiscalYearId: body.FiscalYearId,
        fromDate: body.FromDate,
        toDate: body.ToDate,
      },
    ),
  );
  registerDevFixture('inv', 'GET', 'cardex', params =>
    cardOf(
      items.findIndex(
        item => item.purchaseOwnerMarketSourceBaseItemId === params.purchaseOwnerSourceBaseItemId,
      ),
      params,
    ),
  );
}
