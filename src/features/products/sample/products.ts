/*
 * Turns the sample goods and services into priced items with a price history, lists them as price
 * view rows and applies pricing saves to them. `sampleProducts` builds the items with their stored
 * values, drawing the variations from seeds based on each item's place. `priceViewRow` works out
 * stock, profit and last change anew at each call. `reprice` changes an item's row and log in
 * place, so the next `priceViewRow` of the same item shows the save.
 */
import { formatJalaliDateTime } from '@/core/format/dates';
import { toLatinDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import { chance, pickBy, wholeBy } from '@/features/sampleBusiness/chance';
import { serverTime } from '@/features/sampleBusiness/days';
import { goods, type SampleGood, services } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { newPrices } from '@/features/sampleBusiness/living/priceBook';
import { stockOf } from '@/features/sampleBusiness/living/stockBook';
import { fullName, staff } from '@/features/sampleBusiness/people';

import type { PriceLogEntry } from '../pricing/priceLog';
import type { PricingPatch } from '../pricing/rules';
import { type ProductRow, withProfit } from '../rules';

/** An item of the seller, with the history of its price. */
export interface SampleProduct {
  good: SampleGood;
  /** The stored values. `priceViewRow` adds the computed ones. */
  row: ProductRow;
  /** Newest first. */
  log: PriceLogEntry[];
}

interface PriceChange {
  salePrice: number;
  previous: number | null;
  time: string;
  user: string;
  source: string;
}

export const DISPLAY_POLICIES = ['نمایش به همه', 'نمایش به مشتریان', 'طبق سیاست فروش', 'عدم نمایش'].map(
  (meaning, index) => ({ id: sampleId('other', 4_100 + index), meaning }),
);
/**
 * Picked by position, the first and the third, so reordering the texts above changes which policy
 * the items get.
 */
const [SHOWN, , UNDER_POLICY] = DISPLAY_POLICIES;

/** Goods and services, sorted by code. If there aren't enough goods, it adds copies with other codes. */
export function sampleProducts(goodsCount = goods.length): SampleProduct[] {
  // `productOf` gets the place before sorting, with the services after the goods. Another
  // `goodsCount` therefore shifts the seeds of the services, and with them their history.
  return [...Array.from({ length: goodsCount }, (_, index) => goodAt(index)), ...services]
    .map(productOf)
    .sort((one, other) => (one.good.partNumber < other.good.partNumber ? -1 : 1));
}

/** An item as the price view lists it. */
export function priceViewRow({ good, row, log: [lastChange] }: SampleProduct): ProductRow {
  // Asked for at each call and not kept in the row. Only goods get the stock fields; a service's
  // row stays without them.
  const stock = stockOf(good);
  return {
    ...row,
    ...(good.kind === 'goods' && { stock, totalWithInTransitQty: stock + good.inTransitQty }),
    salePriceStr: formatMoney(row.salePrice),
    lastPrice: withProfit(row.lastPrice, row.salePrice),
    averagePrice: withProfit(row.averagePrice, row.salePrice),
    lastPriceChangeDate: lastChange?.insertDate,
    lastPriceChangeDateStr: lastChange?.insertDateStr,
    lastPriceChangeUserName: lastChange?.insertUserName,
  };
}

/** Applies a save of the pricing screen to an item. */
export function reprice({ row, log }: SampleProduct, patch: PricingPatch, userId: string): void {
  const { ownerMarketSourceBaseItemId, displayPrice, ...figures } = patch;
  if (figures.salePrice !== undefined) {
    newPrices().set(ownerMarketSourceBaseItemId, figures.salePrice);
    // Must be built before the row is updated below, because `previous` is the price that the save
    // replaces.
    const change = {
      salePrice: figures.salePrice,
      previous: row.salePrice ?? null,
      time: serverTime(0, new Date().toTimeString().slice(0, 5)),
      user: fullName(staff.find(person => person.userId === userId) ?? staff[0]),
      source: 'اپلیکیشن موبایل',
    };
    // The length is read before the entry is added, so the numbers in the ids keep rising: with
    // three entries in the log, the new id ends in -4.
    log.unshift(logEntry(row, change, log.length));
  }
  // Without a display price in the patch no policy is found, and `Object.assign` skips the
  // undefined source, so the row keeps its policy.
  const policy = DISPLAY_POLICIES.find(({ id }) => id === displayPrice);
  Object.assign(row, figures, policy && policyFields(policy));
}

function goodAt(index: number): SampleGood {
  const good = goods[index % goods.length];
  // With 40 goods, index 85 gives series 3 of the good at place 5, and its code ends in -3. Series
  // 1 is the good itself. Later series get an id of their own, because the id becomes the row's
  // `itemNumber`.
  const series = Math.floor(index / goods.length) + 1;
  if (series === 1) return good;
  return {
    ...good,
    ownerMarketSourceBaseItemId: sampleId('good', 10_000 + index),
    partNumber: `${good.partNumber}-${series}`,
  };
}

function productOf(good: SampleGood, index: number): SampleProduct {
  const row: ProductRow = {
    itemNumber: good.ownerMarketSourceBaseItemId,
    itemPartNumber: good.partNumber,
    itemDesc: good.name,
    producer: good.brand.title,
    baseItemGroupNames: good.categoryNames,
    coverImagePath: good.coverImagePath,
    salePrice: good.salePrice,
    ...(good.kind === 'goods' && { ...stockFields(good), ...purchaseFields(good, index) }),
    ...(good.isSalePolicy ? policyFields(UNDER_POLICY) : chance(index * 53) < 0.8 && policyFields(SHOWN)),
  };
  const changes = pastChanges(good.salePrice, index);
  // The changes come oldest first, so the ids count up from the oldest. Reversing afterwards puts
  // the newest at the front, where `priceViewRow` takes the last change from. The row has to be
  // complete by now, since each entry copies its purchase prices.
  return { good, row, log: changes.map((change, place) => logEntry(row, change, place)).reverse() };
}

function policyFields({ id, meaning }: (typeof DISPLAY_POLICIES)[number]): ProductRow {
  return { showPrice: id, showPriceStr: meaning };
}

function stockFields(good: SampleGood): ProductRow {
  return {
    blockQty: good.blockedQty,
    inTransitQty: good.inTransitQty,
    mrq: good.minimumOrder,
    batchSize: good.packQty,
    cartonQty: good.cartonQty,
  };
}

/** A few goods were never bought, and a few were too expensive. */
function purchaseFields(good: SampleGood, seed: number): ProductRow {
  // Without purchase fields `withProfit` gives null, so the row has neither a cost nor a profit.
  if (chance(seed * 47) < 0.05) return {};
  // Raises both costs by 40 percent. An average of 800,000 becomes 1,120,000, which at a sale
  // price of 1,000,000 is a loss of about 10.7 percent.
  const dearness = chance(seed * 43) < 0.06 ? 1.4 : 1;
  const average = Math.round(good.averagePurchasePrice * dearness);
  return {
    lastPrice: { prc: Math.round(good.lastPurchasePrice * dearness) },
    averagePrice: { prc: average },
    maxWarehouseAvgPrice: { warehouseName: good.stock[0].warehouseName, avgPrice: average },
  };
}

/** Oldest first. The last change leads to the current price. */
function pastChanges(salePrice: number, seed: number): PriceChange[] {
  const count = wholeBy(seed * 59 + 7, 0, 8);
  // Each step back is 4 percent lower, rounded to 10,000. From 1,000,000, one step gives 960,000
  // and two give 920,000 (921,600 before rounding).
  const priceBefore = (steps: number) => Math.round((salePrice * 0.96 ** steps) / 10_000) * 10_000;
  return Array.from({ length: count }, (_, index) => {
    // Three changes get the steps 2, 1 and 0. `previous` is the same calculation one step further
    // back, so it equals the price of the entry before; the first entry has none.
    const steps = count - 1 - index;
    return {
      salePrice: priceBefore(steps),
      previous: index === 0 ? null : priceBefore(steps + 1),
      time: serverTime(steps * 24 + wholeBy(seed, 1, 20), '11:20'),
      user: fullName(pickBy(seed + index, staff.slice(0, 5))),
      source: index === 0 ? 'تعریف کالا' : 'ویرایش گروهی قیمت',
    };
  });
}

function logEntry(row: ProductRow, change: PriceChange, place: number): PriceLogEntry {
  const { salePrice, previous, time, user, source } = change;
  const moment = formatJalaliDateTime(time);
  // Without a previous price the percentage is null, and a previous price of 0 gives 0 instead of
  // a division by zero. From 960,000 to 1,000,000 it is about 4.17.
  return {
    priceLogId: `${row.itemNumber}-${place + 1}`,
    insertDate: time,
    insertDateStr: toLatinDigits(`${moment.date} ${moment.time}`),
    insertUserName: user,
    changeSourceDesc: source,
    salePrice,
    prevSalePrice: previous,
    salePriceChanged: previous !== null,
    salePriceChangePercent: previous && (salePrice / previous - 1) * 100,
    avgPrice: row.averagePrice?.prc,
    lastPurchasePrice: row.lastPrice?.prc,
  };
}
