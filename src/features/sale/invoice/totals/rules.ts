import { MISSING } from '@/core/format/money';

import type { InvoiceSummary, InvoiceTotalsAnswer } from '../../records';

/** The summary's figures that determine the totals. */
export function totalsInputs(summary: InvoiceSummary) {
  if (!summary) return null;
  const { itemCount, assignmentAmount, assignmentQty, totalDiscount, totalNetAssignmentAmt, vat, leakage } =
    summary;
  return { itemCount, assignmentAmount, assignmentQty, totalDiscount, totalNetAssignmentAmt, vat, leakage };
}

/** Takes the computed totals, or else the summary's figures. Without either, an amount is missing, not zero. */
export function shownTotals(answer: InvoiceTotalsAnswer | undefined, summary: InvoiceSummary) {
  const hasCome = answer !== undefined || summary !== undefined;
  const lineDiscounts = answer?.totalDiscount ?? summary?.totalDiscount ?? 0;
  const headerDiscount = answer?.headerDiscountAmt ?? summary?.leakage ?? 0;
  return {
    discountBase: answer?.headerDiscountBase ?? summary?.assignmentAmount ?? 0,
    discounts: hasCome ? lineDiscounts + headerDiscount : null,
    vatText: answer?.vatStr ?? summary?.vatStr ?? (hasCome ? '0' : MISSING),
    payableText: answer?.totalStr ?? summary?.totalNetAssignmentPayableAmtStr ?? (hasCome ? '0' : MISSING),
  };
}
