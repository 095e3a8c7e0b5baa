/*
 * Builds commission lines for the sample business: open ones, a locked one and a pooled one. Their
 * periods are reckoned from today in the Jalali calendar, so they fall in the current or the
 * previous month whenever the code runs. lineOf supplies the common fields, and onCollections
 * works out a commission together with the variables and the step that explain it.
 */
import { endOfMonth, format, startOfMonth, subMonths } from 'date-fns-jalali';

import { customers } from '@/features/sampleBusiness/businesses';
import { sampleId } from '@/features/sampleBusiness/ids';

import { APPROVED, BY_MANAGER, type CommissionLine, LINE_KIND } from '../rules';

/** With Latin digits, like the server's dates of a period. */
function dayText(day: Date): string {
  return format(day, 'yyyy/MM/dd');
}

export function serverDayText(day: string): string {
  // Noon in local time keeps the calendar day. A bare date would be read as midnight UTC, which is
  // still the day before in zones west of it. The slice cuts off a time part, so that this one can
  // be added.
  return dayText(new Date(`${day.slice(0, 10)}T12:00`));
}

/**
 * The number chooses both the plan's ID and the customer, so customers needs an entry at each
 * index used here, up to 5. The details are spread last and replace the defaults, even with null,
 * as pooledLine does with the plan's ID.
 */
function lineOf(number: number, monthsAgo: number, details: Partial<CommissionLine>): CommissionLine {
  const day = subMonths(new Date(), monthsAgo);
  return {
    customerPurchasePlanId: sampleId('other', 23_000 + number),
    customerName: customers[number].businessName,
    planName: 'برنامه خرید ماهانه',
    fromDateStr: dayText(startOfMonth(day)),
    toDateStr: dayText(endOfMonth(day)),
    kind: LINE_KIND.seller,
    kindTitle: 'فروشنده',
    variables: {},
    steps: [],
    adjustments: [],
    ...details,
  };
}

function onCollections(Collected: number, CommissionRate: number, more = {}) {
  // 640,000,000 at a rate of 0.02 gives 12,800,000. Rounding keeps the amount in whole Rial.
  const commission = Math.round(Collected * CommissionRate);
  const step = {
    expression: 'Collected * CommissionRate',
    expressionFa: 'وصولی × نرخ پورسانت',
    result: commission,
  };
  return { variables: { ...more, Collected, CommissionRate }, steps: [step], commission };
}

export function liveLines(): CommissionLine[] {
  // The first line's texts fit its numbers: sales of 820,000,000 at an achievement of 0.82 mean a
  // target of 1,000,000,000, so 180,000,000 are left until 100%. The third line shows a failed
  // calculation, with an error in place of a commission.
  return [
    lineOf(1, 0, {
      ...onCollections(640_000_000, 0.02, { NetSales: 820_000_000, Achievement: 0.82 }),
      commissionPlanTitle: 'پلکانی وصول',
      commissionPlanVersion: 2,
      nextTierAchievementStr: '۱۰۰٪',
      amountToNextTierStr: '۱۸۰٬۰۰۰٬۰۰۰',
    }),
    lineOf(2, 0, { ...onCollections(410_000_000, 0.005), kind: LINE_KIND.supervisor, kindTitle: 'سرپرست' }),
    lineOf(3, 0, { commission: null, error: 'برای این برنامه فعلاً طرح پورسانتی تعریف نشده است.' }),
  ];
}

export function lockedLines(): CommissionLine[] {
  // The commission is 15,000,000; the correction of -1,000,000 below leaves 14,000,000 payable.
  const { variables, steps, commission } = onCollections(750_000_000, 0.02);
  const correction = { source: BY_MANAGER, sourceTitle: 'مدیر', amount: -1_000_000, reason: 'برگشت از فروش' };
  return [
    lineOf(4, 1, {
      variables,
      steps: steps.map(step => ({ ...step, expressionFa: null })),
      commission,
      commissionResultId: sampleId('other', 23_100),
      resultState: APPROVED,
      resultStateTitle: 'تأییدشده',
      adjustments: [correction],
      adjustmentTotal: correction.amount,
      payable: commission + correction.amount,
    }),
  ];
}

/** The locked lines of the plans that ended in this period. */
export function lockedLinesIn({ fromDate, toDate }: { fromDate: string; toDate: string }): CommissionLine[] {
  // Both ends are first turned into the Jalali form that toDateStr has, since only texts of the
  // same calendar can be compared.
  const [first, last] = [fromDate, toDate].map(serverDayText);
  // Comparing as text works because yyyy/MM/dd has a fixed width and starts with the largest unit.
  // Both ends are included, so a plan ending on the last day of the period counts.
  return lockedLines().filter(({ toDateStr }) => first <= toDateStr && toDateStr <= last);
}

export function pooledLine(): CommissionLine {
  const variables = {
    SharePercent: 60,
    PoolAmount: 8_000_000,
    MemberNetSales: 300_000_000,
    MemberCollected: 240_000_000,
  };
  // The share is a percentage here, not a fraction like CommissionRate, hence the division:
  // 8,000,000 × 60 / 100 = 4,800,000.
  return lineOf(5, 0, {
    customerPurchasePlanId: null,
    customerName: 'ناحیه البرز',
    planName: 'استخر ناحیه',
    kind: LINE_KIND.pooled,
    kindTitle: 'استخر',
    variables,
    commission: (variables.PoolAmount * variables.SharePercent) / 100,
  });
}
