import { serverDay } from '@/features/sampleBusiness/days';
import { allOrders, isBilled, type LivingOrder, totalsOf } from '@/features/sampleBusiness/living/orderBook';

import type { Talk } from './talks';

export const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

export const payableOf = (orders: LivingOrder[]) => sumOf(orders.map(order => totalsOf(order).payable));

export function billedAt({ steps, insertDate }: LivingOrder): string {
  return steps.find(({ state }) => state === 'invoice' || state === 'collecting')?.at ?? insertDate;
}

/** The sales that the asker may see. A buyer only sees its own. */
export function salesOf({ buyer }: Pick<Talk, 'buyer'>): LivingOrder[] {
  return allOrders().filter(({ kind, customer }) => kind === 'sale' && (!buyer || customer === buyer));
}

/** Newest first. */
export function invoicesOf(talk: Pick<Talk, 'buyer'>): LivingOrder[] {
  return salesOf(talk)
    .filter(isBilled)
    .sort((one, other) => billedAt(other).localeCompare(billedAt(one)));
}

/** The invoices of `days` days, the last of which was `daysAgo` days ago. */
export function billedWithin(invoices: LivingOrder[], days: number, daysAgo = 0): LivingOrder[] {
  return invoices.filter(order => {
    const day = billedAt(order).slice(0, 10);
    return day > serverDay(daysAgo + days) && day <= serverDay(daysAgo);
  });
}
