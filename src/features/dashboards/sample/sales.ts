/*
 * Derives sales figures from the living order book: which orders are billed in a period, their net
 * amounts, rankings, comparisons, targets and receivables. salesOverview joins these into the part
 * that the sales and executive dashboards share. Callers choose the orders, so the same functions
 * serve the whole business, one seller or a single day. Amounts of sales are without VAT, while
 * receivables come from the open items and receipts.
 */
import { periodOf } from '@/core/format/periods';
import type { SampleCustomer } from '@/features/sampleBusiness/businesses';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';
import { openItemsOf, totalOf } from '@/features/sampleBusiness/living/openItems';
import { allOrders, isBilled, type LivingOrder, totalsOf } from '@/features/sampleBusiness/living/orderBook';
import { paymentsOf } from '@/features/sampleBusiness/living/paymentBook';
import { allReceipts, amountOf } from '@/features/sampleBusiness/living/receiptBook';

import type {
  RankedSales,
  ReceivableSummary,
  SalesComparison,
  SalesOverview,
  TargetProgress,
} from '../records';
import { shareOf, sumOf } from '../rules';
import { deskCommission } from './commission';
import { daysOf, isWithin, jalaliDay, type Period, periodBefore } from './periods';

const TOP_RANKS = 5;

function billedAt({ steps, insertDate }: LivingOrder): string {
  // Takes whichever of the two steps comes first in the list, and falls back to the day of entry
  // when there is neither.
  return steps.find(({ state }) => state === 'invoice' || state === 'collecting')?.at ?? insertDate;
}

export function netOf(order: LivingOrder): number {
  const { payable, vat } = totalsOf(order);
  return payable - vat;
}

/** The part of the net amount that has been paid. */
export function collectedOf(order: LivingOrder): number {
  // Payments include VAT, so the paid share of payable is applied to the net amount. With payable
  // 110, VAT 10 and 55 paid, the share is 50 percent and 50 counts as collected. The limit of 1
  // keeps an overpaid order from exceeding its net amount.
  return Math.round(
    netOf(order) * Math.min(shareOf(totalOf(paymentsOf(order)), totalsOf(order).payable) / 100, 1),
  );
}

export function billedIn(orders: LivingOrder[], period: Period): LivingOrder[] {
  // Filtering a list that is already billed again by a narrower period is fine, and the daily
  // series depend on it.
  return orders.filter(order => isBilled(order) && isWithin(billedAt(order), period));
}

export function allSales(): LivingOrder[] {
  return allOrders().filter(({ kind }) => kind === 'sale');
}

export function metricsOf(invoices: LivingOrder[]) {
  const lines = invoices.flatMap(order => order.lines);
  const saleAmount = sumOf(invoices, netOf);
  // The cost uses the good's average purchase price and the assigned quantity, while the revenue
  // comes from the order totals.
  const profitAmount = saleAmount - sumOf(lines, line => line.assignmentQty * line.good.averagePurchasePrice);
  // Works for an empty list too, where the divisor of at least 1 gives an average of 0. Customers
  // are told apart by object identity, so two orders of the same customer object count once.
  return {
    saleAmount,
    returnAmount: 0,
    profitAmount,
    profitPercent: shareOf(profitAmount, saleAmount),
    saleQty: sumOf(lines, line => line.assignmentQty),
    invoiceCount: invoices.length,
    customerCount: new Set(invoices.map(({ customer }) => customer)).size,
    avgInvoiceAmount: Math.round(saleAmount / Math.max(invoices.length, 1)),
    creditAmount: saleAmount - sumOf(invoices, collectedOf),
  };
}

function comparisonOf(sales: LivingOrder[], period: Period): SalesComparison {
  const current = metricsOf(billedIn(sales, period));
  const previous = metricsOf(billedIn(sales, periodBefore(period)));
  // A change against nothing has no percentage, so a previous figure of 0 or less gives null. From
  // 120 to 150 is 30 of 120, or 25 percent.
  const change = (figure: keyof typeof current) =>
    previous[figure] > 0 ? shareOf(current[figure] - previous[figure], previous[figure]) : null;
  // The profit margin is already a percentage, so its change is a plain difference: from 20 to 23
  // percent is 3 points.
  return {
    current,
    previous,
    saleAmountChangePercent: change('saleAmount'),
    saleQtyChangePercent: change('saleQty'),
    invoiceCountChangePercent: change('invoiceCount'),
    profitPercentChangePoints:
      previous.saleAmount > 0 ? current.profitPercent - previous.profitPercent : null,
  };
}

/** Ranks the entries by sales, and adds their shares. Entries without sales are left out. */
export function ranked(entries: { label: string; saleAmount: number }[]): RankedSales[] {
  // The label also becomes the key, so labels should be unique. Sales of 300, 600 and 100 come out
  // as ranks 2, 1 and 3 with shares of 30, 60 and 10 percent. Callers cut the list afterwards,
  // which leaves the shares relative to the full total.
  const total = sumOf(entries, ({ saleAmount }) => saleAmount);
  return entries
    .filter(({ saleAmount }) => saleAmount > 0)
    .sort((one, other) => other.saleAmount - one.saleAmount)
    .map((entry, place) => ({
      ...entry,
      key: entry.label,
      rank: place + 1,
      sharePercent: shareOf(entry.saleAmount, total),
    }));
}

export function rankedBy(
  invoices: LivingOrder[],
  labelOf: (order: LivingOrder) => string | undefined,
): RankedSales[] {
  // Grouping uses the raw label, and the substitute for a missing one is set only in the result.
  // Comparing with the substitute would match no invoices.
  const labels = [...new Set(invoices.map(labelOf))];
  return ranked(
    labels.map(label => ({
      label: label || 'نامشخص',
      ...metricsOf(invoices.filter(order => labelOf(order) === label)),
    })),
  );
}

export function receivableOf(customers: SampleCustomer[], period: Period): ReceivableSummary {
  const debts = customers.map(openItemsOf);
  // Gives one total per customer and drops the zeros, so that the length counts customers. Debts
  // of 500, 0 and 200 make an amount of 700 and a count of 2. Items not yet due have negative
  // overdue days and appear only under open.
  const debtsBy = (isCounted: (overdueDays: number) => boolean) =>
    debts.map(items => totalOf(items.filter(({ overdueDays }) => isCounted(overdueDays)))).filter(Boolean);
  const [open, overdue, dueToday] = [
    debtsBy(() => true),
    debtsBy(days => days > 0),
    debtsBy(days => days === 0),
  ];
  // Only the collected figures depend on the period. The customers must be the same objects that
  // the receipts refer to, as includes compares identity.
  const receipts = allReceipts().filter(
    ({ isConfirmed, customer, date }) =>
      isConfirmed && customers.includes(customer) && isWithin(date, period),
  );
  return {
    totalAmount: sumOf(open, Number),
    partyCount: open.length,
    overdueAmount: sumOf(overdue, Number),
    overdueCount: overdue.length,
    dueTodayAmount: sumOf(dueToday, Number),
    dueTodayCount: dueToday.length,
    collectedAmount: sumOf(receipts, amountOf),
    collectedCount: new Set(receipts.map(({ customer }) => customer)).size,
  };
}

function targetOf(sales: LivingOrder[], targetAmount: number): TargetProgress {
  // Progress is measured over the current month, whatever period the dashboard shows.
  const month = periodOf('thisMonth');
  const achievedAmount = sumOf(billedIn(sales, month), netOf);
  return {
    planName: 'برنامهٔ فروش ماه جاری',
    fromDateStr: jalaliDay(month.fromDate),
    toDateStr: jalaliDay(month.toDate),
    targetAmount,
    achievedAmount,
    remainingAmount: Math.max(targetAmount - achievedAmount, 0),
    achievementPercent: shareOf(achievedAmount, targetAmount),
  };
}

/** The data that all sales dashboards show about these sales. */
export function salesOverview(
  sales: LivingOrder[],
  period: Period,
  targetAmount: number,
  customers = allCustomers(),
): SalesOverview {
  // The comparison and the target need sales outside the period, so they get the full list, while
  // the series, mix and ranking use these invoices.
  const invoices = billedIn(sales, period);
  const { saleAmount, creditAmount } = metricsOf(invoices);
  // Cash and credit are two parts of the same net amount: 1,000 with 300 on credit leaves 700
  // collected.
  const collected = saleAmount - creditAmount;
  return {
    kpi: comparisonOf(sales, period),
    series: daysOf(period).map(day => ({ periodLabel: day.label, ...metricsOf(billedIn(invoices, day)) })),
    target: targetOf(sales, targetAmount),
    commission: deskCommission(period),
    receivable: receivableOf(customers, period),
    saleTypeMix: ranked([
      { label: 'نقدی', saleAmount: collected },
      { label: 'اعتباری', saleAmount: creditAmount },
    ]),
    topCustomers: rankedBy(invoices, ({ customer }) => customer?.businessName).slice(0, TOP_RANKS),
  };
}
