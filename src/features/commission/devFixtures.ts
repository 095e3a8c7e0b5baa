/*
 * Answers the commission requests with sample data during development. Registering the fixtures
 * binds each path to a handler, which takes its lines from the sample and adds up the totals when
 * it is called, so the sums agree with the lines in the same answer. The statement is built
 * separately from a range of months and the user's id, while the formula check accepts whatever it
 * is sent.
 */
import { formatMoney } from '@/core/format/money';
import { DevFixtureRefusal, registerDevFixture } from '@/core/server/devFixtures';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { fullName, staff } from '@/features/sampleBusiness/people';

import type { MonthRange } from './months';
import { APPROVED, type CommissionLine, type CommissionStatement } from './rules';
import { liveLines, lockedLines, lockedLinesIn, pooledLine, serverDayText } from './sample/lines';

/**
 * Titles and units are looked up by `code`, so a code must equal the key in a line's `variables`.
 * A metric that is absent here is shown by its code.
 */
const METRICS = [
  { code: 'NetSales', title: 'فروش خالص', unit: 'ریال' },
  { code: 'Collected', title: 'وصولی', unit: 'ریال' },
  { code: 'Achievement', title: 'تحقق هدف', unit: 'نسبت' },
  { code: 'CommissionRate', title: 'نرخ پورسانت', unit: 'نسبت' },
];

const POOLED_COLUMNS = [
  { field: 'planName', headerName: 'برنامه' },
  { field: 'fromDateStr', headerName: 'از تاریخ' },
  { field: 'toDateStr', headerName: 'تا تاریخ' },
  { field: 'commissionStr', headerName: 'پورسانت' },
];

function sumOf(
  lines: readonly CommissionLine[],
  field: 'commission' | 'adjustmentTotal' | 'payable',
): number {
  // A missing amount counts as 0, so 500, null and -200 add up to 300.
  return lines.reduce((sum, line) => sum + (line[field] ?? 0), 0);
}

export function registerCommissionDevFixtures(): void {
  registerDevFixture('sal', 'POST', 'commission/my', (_body, _path, { shopId }) => {
    // `isNotSalesperson` looks for the words «فروشنده فعال» in the error's message, so this text
    // must keep them.
    if (findCustomer(shopId)) throw new DevFixtureRefusal(400, 'شما فروشنده فعال این کسب و کار نیستید.');
    const lines = liveLines();
    const locked = lockedLines();
    return {
      live: {
        netSales: 1_390_000_000,
        collected: 1_050_000_000,
        commission: sumOf(lines, 'commission'),
        lines,
      },
      locked,
      lockedTotal: sumOf(locked, 'payable'),
    };
  });
  registerDevFixture('sal', 'POST', 'commission/my/pooled', () => {
    // The last of the pooled columns reads `commissionStr`, so the formatted amount is set on a
    // copy of the line.
    const line = pooledLine();
    return { meta: POOLED_COLUMNS, list: [{ ...line, commissionStr: formatMoney(line.commission) }] };
  });
  registerDevFixture<MonthRange>('sal', 'POST', 'commission/my/statement', (range, _, { userId }) =>
    statementOf(range, userId),
  );
  registerDevFixture('sal', 'POST', 'commission/formula/validate', () => ({
    isValid: true,
    variables: METRICS,
  }));
}

/** For any period, since the dashboards use this call, too. */
function statementOf(range: MonthRange, userId: string): CommissionStatement {
  // Only the range selects the lines, not the user. An unknown user id gets the name of the first
  // staff member.
  const lines = lockedLinesIn(range);
  return {
    salespersonName: fullName(staff.find(person => person.userId === userId) ?? staff[0]),
    fromDateStr: serverDayText(range.fromDate),
    toDateStr: serverDayText(range.toDate),
    lines,
    totalCommission: sumOf(lines, 'commission'),
    totalAdjustments: sumOf(lines, 'adjustmentTotal'),
    totalPayable: sumOf(lines, 'payable'),
    unapprovedCount: lines.filter(({ resultState }) => resultState !== APPROVED).length,
  };
}
