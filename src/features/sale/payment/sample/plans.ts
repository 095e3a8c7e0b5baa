/*
 * Keeps the payment plan of each sample order that has a payment term, and works out what its
 * parts cost and what is still unpaid. applyTerm creates the plan with one part per share or
 * month, openPart finds a part by id for the payment requests, and dropPlan removes the plan with
 * its payments. Amounts aren't stored in the parts: amountOf derives them from the order's current
 * total, and remainOf subtracts the payments linked through `entries`.
 */
import { DevFixtureRefusal, refuse } from '@/core/server/devFixtures';
import { serverTime } from '@/features/sampleBusiness/days';
import { sampleId } from '@/features/sampleBusiness/ids';
import { freshNumber, living } from '@/features/sampleBusiness/living/living';
import { type LivingOrder, orderOf, totalsOf } from '@/features/sampleBusiness/living/orderBook';
import { dropPayment, type LivingPayment, paymentsOf } from '@/features/sampleBusiness/living/paymentBook';

import type { PaymentDetail } from '../records';

const TERMS = [
  { description: 'نقدی', cashPercent: 100, months: 0 },
  { description: '۴۰٪ نقد، مانده دوماهه', cashPercent: 40, months: 2 },
  { description: 'اعتباری یک‌ماهه', cashPercent: 0, months: 1 },
].map((term, place) => ({ ...term, paymentTermId: sampleId('other', 401 + place) }));

/** The cash share (period 0), or a month of the credit share. */
export interface Part {
  orderPaymentId: string;
  order: LivingOrder;
  period: number;
  dueDay: string;
  deferredUntil: string | null;
  /** The part's payments, with the fields that the payment book lacks. */
  entries: Map<LivingPayment, Partial<PaymentDetail>>;
}

interface Plan {
  term: (typeof TERMS)[number];
  parts: Part[];
}

/**
 * Keyed by the order object itself, not by its id, so a lookup needs the same object that orderOf
 * returns.
 */
export const plans = living(() => new Map<LivingOrder, Plan>());

export function payable(order: LivingOrder): LivingOrder {
  return order.state === 'proforma' ? order : refuse('فقط پرداخت‌های پیش‌فاکتور تغییر می‌کنند.');
}

/** A walk-in customer has no account, and so gets no credit. */
export function termsFor({ customer }: LivingOrder) {
  return TERMS.filter(({ months }) => months === 0 || customer?.shopNetworkId);
}

export function applyTerm(order: LivingOrder, paymentTermId: string): void {
  // Choosing the current term again changes nothing. Going on would replace the parts, and with
  // them their ids and entries.
  if (plans().get(order)?.term.paymentTermId === paymentTermId) return;
  const term =
    termsFor(payable(order)).find(each => each.paymentTermId === paymentTermId) ??
    refuse('این روش پرداخت مجاز نیست.');
  // New parts start with empty entries, so payments made earlier would belong to no part and lower
  // no remainder.
  if (paymentsOf(order).length > 0) refuse('برای تغییر روش پرداخت، ابتدا همهٔ پرداخت‌ها را حذف کنید.');
  // Period 0 is the cash part, and the months follow from 1. A month counts as 30 days, so period
  // 2 gets an offset of 60.
  const parts = Array.from({ length: term.months + 1 }, (_, period) => ({
    orderPaymentId: sampleId('other', freshNumber()),
    order,
    period,
    dueDay: serverTime(-30 * period, '00:00'),
    deferredUntil: null,
    entries: new Map(),
  }));
  // The cash part is cut off only after numbering, so a term with no cash and one month keeps a
  // single part with period 1.
  plans().set(order, { term, parts: term.cashPercent > 0 ? parts : parts.slice(1) });
}

export function dropPlan(orderHeaderId: string): void {
  const order = payable(orderOf(orderHeaderId));
  // Payments left behind would make applyTerm refuse the next term.
  paymentsOf(order).forEach(dropPayment);
  plans().delete(order);
}

export function openPart(orderPaymentId: string): Part {
  const part = [...plans().values()]
    .flatMap(({ parts }) => parts)
    .find(each => each.orderPaymentId === orderPaymentId);
  if (!part) throw new DevFixtureRefusal(404);
  payable(part.order);
  return part;
}

/**
 * The book lists payments by order, so the entries decide which of them belong to this part.
 */
export function paymentsIn({ order, entries }: Part): LivingPayment[] {
  return paymentsOf(order).filter(payment => entries.has(payment));
}

/** The last month includes the rest of the division, so that the parts add up to the exact total. */
export function amountOf({ order, period }: Part): number {
  const { cashPercent, months } = plans().get(order)!.term;
  const total = totalsOf(order).payable;
  const cash = Math.round((total * cashPercent) / 100);
  // Returns before the division, since a cash-only term has 0 months.
  if (period === 0) return cash;
  const monthly = Math.floor((total - cash) / months);
  // For a total of 1,000,001 with 40% cash and two months, cash is 400,000, the first month
  // 300,000 and the second 300,001.
  return period < months ? monthly : total - cash - monthly * (months - 1);
}

/**
 * Falls below zero when too much is paid: 450,000 paid on 400,000 gives -50,000. That doesn't
 * block the invoice, as confirmBlockReason looks only for remainders above zero.
 */
export function remainOf(part: Part): number {
  return paymentsIn(part).reduce((rest, { amount }) => rest - amount, amountOf(part));
}
