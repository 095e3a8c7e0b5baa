/*
 * Makes sample sales that are older than the order book, by copying recent sales and replacing
 * what has to differ, such as the number, dates, customer and state. `archivedSale` works from the
 * index alone, where a higher index means an older sale with a lower number.
 */
import { customers } from '@/features/sampleBusiness/businesses';
import { pickBy } from '@/features/sampleBusiness/chance';
import { serverTime } from '@/features/sampleBusiness/days';
import { sampleId } from '@/features/sampleBusiness/ids';
import { living } from '@/features/sampleBusiness/living/living';
import type { LivingOrder } from '@/features/sampleBusiness/living/orderBook';
import { orders } from '@/features/sampleBusiness/orders';

/** Includes the sales in the order book. */
const SALES_OF_THE_YEAR = 3_000;
const NEWEST_DAYS_AGO = 151;
const OLDEST_DAYS_AGO = 360;

/**
 * Needs at least one sale, as the archive takes its models and its first number from here.
 */
const recentSales = orders.filter(({ kind }) => kind === 'sale');
const COUNT = SALES_OF_THE_YEAR - recentSales.length;

function archivedSale(index: number): LivingOrder {
  const model = pickBy(index, recentSales);
  const { userName } = model;
  // Counts down from the last recent sale. That one must have the lowest number, or numbers would
  // occur twice.
  const number = recentSales[recentSales.length - 1].number - 1 - index;
  // Spreads the sales evenly over the days. Index 0 is 151 days ago, the middle is 151 + 104 =
  // 255, and day 360 isn't reached because `index / COUNT` stays below 1.
  const daysAgo = NEWEST_DAYS_AGO + Math.floor((index / COUNT) * (OLDEST_DAYS_AGO - NEWEST_DAYS_AGO));
  const insertDate = serverTime(daysAgo);
  // One sale in 14 is canceled, at index 13, 27 and so on, and gets no invoice number.
  const state = index % 14 === 13 ? 'canceled' : 'invoice';
  return {
    ...model,
    orderHeaderId: sampleId('order', 100_000 + index),
    number,
    poNo: `SO-${number}`,
    invoiceNo: state === 'invoice' ? `IN-${number - 3_000}` : '',
    insertDate,
    itemKind: 'goods',
    customer: pickBy(index * 17, customers),
    state,
    steps: [
      { state: 'draft', at: insertDate, userName, reason: '' },
      {
        state,
        at: serverTime(daysAgo, '15:45'),
        userName,
        reason: state === 'canceled' ? 'انصراف خریدار' : '',
      },
    ],
    lines: model.lines.map(line => ({ ...line, assignmentQty: line.qty })),
    leakage: 0,
    warehouseId: null,
    description: '',
  };
}

/** Sales that are older than those in the order book, newest first. They are finished, so no other book has them. */
export const archivedSales = living(() => Array.from({ length: COUNT }, (_, index) => archivedSale(index)));
