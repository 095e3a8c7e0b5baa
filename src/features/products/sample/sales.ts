/*
 * Makes up the sales report of a sample good from a seed taken from its id. `itemSales` draws the
 * number of sales and `saleOf` builds each one from the seed and its place. The totals, the price
 * range and the trend are all computed from that one list, so they agree with the sales shown.
 */
import { formatJalaliDate } from '@/core/format/dates';
import { toLatinDigits } from '@/core/format/digits';
import type { ItemSale, ItemSalesAnalytics } from '@/core/server/itemSales';
import { customers } from '@/features/sampleBusiness/businesses';
import { chance, pickBy, wholeBy } from '@/features/sampleBusiness/chance';
import { serverTime } from '@/features/sampleBusiness/days';
import type { SampleGood } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { fullName } from '@/features/sampleBusiness/people';

/** The sales of an item, newest first. */
export function itemSales(good: SampleGood): Partial<ItemSalesAnalytics> {
  // The id must end in six characters that form a number: 000123 gives 123. Extra copies of a good
  // keep this id, so they share its seed.
  const seed = Number(good.marketSourceBaseItemId.slice(-6));
  const sales = Array.from({ length: wholeBy(seed * 61, 0, 9) }, (_, index) => saleOf(good, seed, index));
  const prices = sales.map(({ price }) => price);
  const qtys = sales.map(({ assignmentQty }) => assignmentQty);
  // Without sales the price range is null, since `Math.min()` of nothing is Infinity. The trend
  // runs oldest first and drops the year: 1405/01/31 becomes 01/31.
  return {
    yearAssignmentQty: qtys.reduce((sum, qty) => sum + qty, 0),
    yearAvgDiscountPercent: 2.5,
    yearAvgDiscountPercentStr: '2.5',
    minPrice: prices.length > 0 ? Math.min(...prices) : null,
    maxPrice: prices.length > 0 ? Math.max(...prices) : null,
    lastSales: sales,
    lastSalesTotalRecords: sales.length,
    priceTrend: sales
      .map(({ insertDate, insertDateStr, price }) => ({
        date: insertDate,
        dateStr: insertDateStr.slice(5),
        weightedAvgPrice: price,
      }))
      .reverse(),
  };
}

function saleOf(good: SampleGood, seed: number, index: number) {
  const customer = pickBy(seed + index * 7, customers);
  const insertDate = serverTime(index * 13 + wholeBy(seed, 1, 9), '12:15');
  // Each place further back takes off 1.5 percent of today's price: at 1,000,000, index 2 gives
  // 970,000.
  const price = Math.round((good.salePrice * (1 - index * 0.015)) / 10_000) * 10_000;
  const assignmentQty = wholeBy(seed + index, 1, 8) * good.minimumOrder;
  const hasDiscount = chance(seed + index * 3) < 0.3;
  // Each seed has room for ten order numbers, so an index of 10 would run into those of the next
  // seed.
  return {
    orderHeaderId: sampleId('order', seed * 10 + index),
    insertDate,
    insertDateStr: toLatinDigits(formatJalaliDate(insertDate)),
    invoiceNo: `IN-${11_060 - index * 6}`,
    buyerBusinessName: customer.businessName,
    buyerFullName: fullName(customer.person),
    saleType: index % 3 === 0 ? 'حضوری' : 'سفارش',
    price,
    discountPercent: hasDiscount ? 5 : 0,
    discountPercentStr: hasDiscount ? '5' : '0',
    assignmentQty,
    assignmentValue: price * assignmentQty,
  } satisfies ItemSale;
}
