/*
 * Adds people and regions to the common sales overview, for the sample answers of the manager,
 * supervisor and seller. The manager and supervisor see all sales, while the seller's answer is
 * built from that person's own orders and customers. Fields written after the overview's spread
 * replace its values, which is how the seller gets a personal commission instead of that of the
 * whole desk.
 */
import { brands } from '@/features/sampleBusiness/brands';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';
import type { LivingOrder } from '@/features/sampleBusiness/living/orderBook';
import { fullName, staff } from '@/features/sampleBusiness/people';

import { commissionTotal, shareOf, sumOf } from '../rules';
import type { RegionPerformance, SellerPerformance } from '../sales/rules';
import { ownCommission, SALES_DESK } from './commission';
import { MONTHLY_TARGET } from './executive';
import type { Period } from './periods';
import { allSales, billedIn, collectedOf, metricsOf, netOf, ranked, rankedBy, salesOverview } from './sales';

/**
 * Applies to the leading regions by sales, so which regions have a target can change with the
 * period.
 */
const REGIONS_WITH_TARGET = 2;
const TOP_BRANDS = 5;

function salesOf(userId: string): LivingOrder[] {
  // Orders carry a user name instead of an id, so the id is first turned into a full name. An
  // unknown id finds no names and therefore no sales.
  const names = staff.filter(person => person.userId === userId).map(fullName);
  return allSales().filter(({ userName }) => names.includes(userName));
}

function teamOf(period: Period): SellerPerformance[] {
  // Shares are taken from all sales, so the team's shares fall short of 100 percent if someone
  // outside the desk has sold.
  const total = sumOf(billedIn(allSales(), period), netOf);
  // map returns a new array, so the sort by sales does not disturb the order of SALES_DESK.
  return SALES_DESK.map(person => {
    const invoices = billedIn(salesOf(person.userId), period);
    const metrics = metricsOf(invoices);
    return {
      ...metrics,
      ownerUserInfoId: person.ownerUserInfoId,
      name: fullName(person),
      isSupervisor: person.job === 'مدیر فروش',
      sharePercent: shareOf(metrics.saleAmount, total),
      commission: commissionTotal(ownCommission(period)),
      collected: sumOf(invoices, collectedOf),
    };
  }).sort((one, other) => other.saleAmount - one.saleAmount);
}

function regionsOf(period: Period): RegionPerformance[] {
  const provinces = rankedBy(billedIn(allSales(), period), ({ customer }) => customer?.province);
  return provinces.map(({ key, label, saleAmount, sharePercent }, place) => {
    // The provinces arrive ranked, so the first two each get a third of 9 billion, which is 3
    // billion. Sales of 1.5 billion then reach 50 percent. The others keep null for both the
    // target and the achievement.
    const targetAmount = place < REGIONS_WITH_TARGET ? MONTHLY_TARGET / 3 : null;
    return {
      saleGroupId: key,
      name: `ناحیهٔ ${label}`,
      saleAmount,
      sharePercent,
      targetAmount,
      achievementPercent: targetAmount && shareOf(saleAmount, targetAmount),
    };
  });
}

export function managerAnswer(period: Period) {
  return {
    ...salesOverview(allSales(), period, MONTHLY_TARGET),
    sellers: teamOf(period),
    regions: regionsOf(period),
  };
}

export function supervisorAnswer(period: Period, userId: string) {
  // mySales covers just the given user, and activeCustomerCount ignores the period.
  return {
    ...salesOverview(allSales(), period, MONTHLY_TARGET),
    team: teamOf(period),
    mySales: metricsOf(billedIn(salesOf(userId), period)),
    activeCustomerCount: allCustomers().filter(({ isActive }) => isActive).length,
  };
}

export function sellerAnswer(period: Period, userId: string) {
  const sales = salesOf(userId);
  // Takes customers with an order from this seller at any time, billed or not, so that older debts
  // stay in the receivables.
  const customers = allCustomers().filter(customer => sales.some(order => order.customer === customer));
  const lines = billedIn(sales, period).flatMap(order => order.lines);
  // Brand sales are summed from line prices less line discounts, because one order can mix brands
  // and its net amount can't be assigned to one of them.
  const brandSales = brands.map(({ key, title }) => ({
    label: title,
    saleAmount: sumOf(lines, line =>
      line.good.brand.key === key ? line.assignmentQty * line.price - line.discount : 0,
    ),
  }));
  // The monthly target is split evenly over the desk: 9 billion among five people is 1.8 billion.
  return {
    ...salesOverview(sales, period, MONTHLY_TARGET / SALES_DESK.length, customers),
    commission: ownCommission(period),
    brandMix: ranked(brandSales).slice(0, TOP_BRANDS),
  };
}
