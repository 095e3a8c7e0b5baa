/*
 * Answers the report request in development with rows worked out from the sample movements, so the
 * sums of a row agree with each other.
 */
import { registerDevFixture } from '@/core/server/devFixtures';
import { goods, type SampleGood } from '@/features/sampleBusiness/goods';

import { itemOf, movementsOf, sumOf } from '../sample/movements';
import type { InventoryQuery } from './rules';

function rowOf(good: SampleGood, { warehouseId, fiscalYearId, withoutSource }: InventoryQuery) {
  const movements = movementsOf(good, warehouseId, fiscalYearId);
  // Outgoing is derived, not summed: movements of 10 and -4 give a stock of 6, 10 in and 10 - 6 =
  // 4 out.
  const invQty = sumOf(movements);
  const sumInQty = sumOf(movements.filter(({ qty }) => qty > 0));
  // Allocated goods are in the warehouse with the highest stock.
  const [fullest] = [...good.stock].sort((one, other) => other.qty - one.qty);
  // Kept between 0 and the stock: with 8 allocated and 6 in stock, 6 are blocked and 0 remain on
  // hand.
  const blockQty = fullest.warehouseId === warehouseId ? Math.max(0, Math.min(good.blockedQty, invQty)) : 0;
  return {
    ...itemOf(good),
    ...(withoutSource && { purchaseOwnerMarketSourceBaseItemId: null }),
    coverImagePath: good.coverImagePath,
    invQty,
    blockQty,
    onHandOty: invQty - blockQty,
    sumInQty,
    sumOutQty: sumInQty - invQty,
  };
}

export function registerInventoryDevFixtures(): void {
  registerDevFixture<InventoryQuery>('inv', 'POST', 'warehouse/repInv', query => ({
    list: goods.map(good => rowOf(good, query)).filter(({ invQty }) => !query.onlyInStock || invQty > 0),
  }));
}
