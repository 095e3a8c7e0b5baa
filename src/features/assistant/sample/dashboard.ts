/*
 * Computes the assistant's dashboard from the sample orders and stock at the time of the call. The
 * asker's invoices are cut into the chosen period and the equally long one just before it; the
 * sales cards show the first and, for some figures, its trend against the second. A buyer sees
 * only its own trade, labelled as purchases, while the seller also gets a stock section.
 */
import { formatJalaliDate } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { DevFixtureRefusal } from '@/core/server/devFixtures';
import { serverDay } from '@/features/sampleBusiness/days';
import { goods } from '@/features/sampleBusiness/goods';
import { isOpen } from '@/features/sampleBusiness/living/orderBook';
import { stockOf } from '@/features/sampleBusiness/living/stockBook';

import type { AssistantDashboard, DashboardFigure, DashboardSection } from '../payloads';
import { billedWithin, invoicesOf, payableOf, salesOf, sumOf } from './books';
import type { Talk } from './talks';

const PERIODS = [
  { key: 'year', label: 'یک سال', days: 365 },
  { key: 'month', label: '۳۰ روز', days: 30 },
  { key: 'week', label: '۷ روز', days: 7 },
];

function rangeText(days: number, daysAgo = 0): string {
  // Both ends count, hence the minus one: 7 days ending today start six days ago. This matches
  // billedWithin, which leaves out the day at its lower bound.
  return `${formatJalaliDate(serverDay(daysAgo + days - 1))} تا ${formatJalaliDate(serverDay(daysAgo))}`;
}

function trendOf(now: number, before: number): Pick<DashboardFigure, 'sub' | 'tone'> {
  // Without an earlier figure there is no percentage to give, and dividing by zero would yield
  // Infinity or NaN, so the card simply carries no trend.
  if (before === 0) return {};
  // The sign is dropped here because the words and the tone carry the direction: 120 after 100
  // gives 20 and "up", 80 after 100 gives 20 and "down". Equal figures count as "up" with 0.
  const percent = toPersianDigits(Math.abs(Math.round((now / before - 1) * 100)));
  return now >= before ? { sub: `${percent}٪ بیشتر`, tone: 'up' } : { sub: `${percent}٪ کمتر`, tone: 'down' };
}

function stockSection(): DashboardSection {
  const soldOut = goods.filter(good => stockOf(good) <= 0).length;
  return {
    key: 'stock',
    title: 'انبار',
    cards: [
      {
        label: 'ارزش موجودی',
        type: 'money',
        value: sumOf(goods.map(good => stockOf(good) * good.averagePurchasePrice)),
      },
      {
        label: 'کالای ناموجود',
        type: 'percent',
        value: Math.round((soldOut / goods.length) * 100),
        sub: `${toPersianDigits(soldOut)} کالا`,
      },
    ],
  };
}

export function dashboardOf(
  asker: Pick<Talk, 'buyer'>,
  period = 'year',
): AssistantDashboard & { sections: DashboardSection[] } {
  const days = PERIODS.find(({ key }) => key === period)?.days;
  if (!days) throw new DevFixtureRefusal(400, 'این دوره شناخته نشد.');
  // For "month" the first list covers today back to 29 days ago and the second 30 to 59 days ago,
  // so no invoice lands in both.
  const [now, before] = [0, days].map(daysAgo => billedWithin(invoicesOf(asker), days, daysAgo));
  const trade = asker.buyer ? 'خرید' : 'فروش';
  // The count of open orders ignores the period, unlike the other cards. The average is null
  // without invoices, which avoids 0 / 0.
  const sales: DashboardSection = {
    key: 'sales',
    title: trade,
    compare_range: before.length > 0 ? `در مقایسه با ${rangeText(days, days)}` : null,
    cards: [
      {
        label: `مبلغ ${trade}`,
        type: 'money',
        value: payableOf(now),
        ...trendOf(payableOf(now), payableOf(before)),
      },
      { label: 'فاکتور', value: now.length, ...trendOf(now.length, before.length) },
      { label: 'میانگین فاکتور', type: 'money', value: now.length > 0 ? payableOf(now) / now.length : null },
      { label: 'سفارش باز', value: salesOf(asker).filter(isOpen).length },
    ],
  };
  return {
    greeting: 'سلام! دربارهٔ کالاها، فاکتورها و مانده‌حساب بپرسید، یا سفارش بدهید.',
    periods: PERIODS.map(({ key, label }) => ({ key, label })),
    period,
    range: rangeText(days),
    sections: asker.buyer ? [sales] : [sales, stockSection()],
  };
}
