import { APPROVED, type CommissionLine } from '@/features/commission/rules';
import { lockedLinesIn } from '@/features/commission/sample/lines';
import { staff } from '@/features/sampleBusiness/people';

import type { CommissionSummary } from '../records';
import { sumOf } from '../rules';
import type { Period } from './periods';

/** The manager, who sells over the counter, the head of sales and three salespeople. */
export const SALES_DESK = staff.slice(0, 5);

export function ownCommission(period: Period): CommissionSummary {
  return summaryOf(lockedLinesIn(period));
}

/** Everybody at the sales desk has the same sample statement. */
export function deskCommission(period: Period): CommissionSummary {
  return summaryOf(SALES_DESK.flatMap(() => lockedLinesIn(period)));
}

function summaryOf(lines: CommissionLine[]): CommissionSummary {
  return {
    approvedAmount: sumOf(lines, ({ resultState, payable }) => (resultState === APPROVED ? payable : 0)),
    pendingAmount: sumOf(lines, ({ resultState, payable }) => (resultState === APPROVED ? 0 : payable)),
    netSales: sumOf(lines, ({ variables }) => variables.NetSales ?? variables.Collected),
    collected: sumOf(lines, ({ variables }) => variables.Collected),
    planCount: lines.length,
  };
}
