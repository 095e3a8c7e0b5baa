/*
 * Builds the Persian sentences and labels of a commission line from its raw fields. A function
 * returns null where the line has nothing to say, and the components then draw nothing; a single
 * missing part is shown as `MISSING` instead. Nothing here keeps state, so the same line gives the
 * same text.
 */
import { leftToRight, rightToLeft, toPersianDigits } from '@/core/format/digits';
import { formatCode, formatMoney, MISSING } from '@/core/format/money';
import type { LeafColumn, TableRow } from '@/core/server/columns';

import { formatDecimal } from './metrics';
import { type CommissionLine, type CommissionStep, LINE_KIND } from './rules';

/**
 * Only null or undefined is replaced: an empty customer name would leave the start of the headline
 * empty.
 */
export function headlineOf({ customerName, planName }: CommissionLine): string {
  return `${customerName ?? MISSING} · ${planName}`;
}

export function planText({
  commissionPlanTitle: title,
  commissionPlanVersion: version,
}: CommissionLine): string | null {
  if (!title) return null;
  // The loose comparison catches null and undefined but keeps version 0.
  return version == null ? `طرح ${title}` : `طرح ${title} نسخه ${formatCode(version)}`;
}

export function stepExpression({ expression, expressionFa }: CommissionStep): string {
  // Starts with the right-to-left mark: otherwise a Latin formula would move the step's number to the left.
  return expressionFa || rightToLeft(leftToRight(expression || MISSING));
}

export function nextTierText({
  amountToNextTierStr: amount,
  nextTierAchievementStr: tier,
}: CommissionLine): string | null {
  // One of the two values is enough for the sentence.
  if (!amount && !tier) return null;
  return `${amount ?? MISSING} ریال فروش دیگر به این مشتری تا رسیدن به پله ${tier ?? MISSING}`;
}

/** Whether a sentence speaks to the user, or about any member of the pool. */
type Voice = 'you' | 'member';

export function poolShareText({ kind, variables }: CommissionLine, voice: Voice): string | null {
  const { SharePercent, PoolAmount } = variables;
  // Other kinds of line get no text even if they have these variables. For a pooled line, one of
  // the two is enough, and a missing share is written as `MISSING`. `SharePercent` is a percentage
  // already: 60 is written as 60٪, not multiplied by 100.
  if (kind !== LINE_KIND.pooled || (SharePercent == null && PoolAmount == null)) return null;
  const share = voice === 'you' ? 'سهم شما' : 'سهم';
  return `${share} ${formatDecimal(SharePercent)}٪ از استخر ${formatMoney(PoolAmount)} ریال`;
}

export function memberSalesText({ kind, variables }: CommissionLine, voice: Voice): string | null {
  const { MemberNetSales, MemberCollected } = variables;
  // A member with sales of 0 still gets the sentence, since only null and undefined count as
  // missing.
  if (kind !== LINE_KIND.pooled || (MemberNetSales == null && MemberCollected == null)) return null;
  const who = voice === 'you' ? 'شما' : 'عضو';
  return `فروش ${who} ${formatMoney(MemberNetSales)} · وصول ${who} ${formatMoney(MemberCollected)} ریال`;
}

function isAmountField(field: string): boolean {
  // Matches the whole name in any letter case: "commission" and "CommissionStr", but not
  // "commissionRate".
  return /^commission(Str)?$/i.test(field);
}

/** The columns of a pooled line, except for those in the card's heading. */
export function pooledPairs(line: TableRow, meta: readonly LeafColumn[]): { label: string; value: string }[] {
  return meta
    .filter(({ field }) => !isAmountField(field) && field !== 'customerName' && field !== 'planName')
    .map(({ field, header }) => {
      // A number gets separators and at most two decimals, so 1234.567 becomes ۱٬۲۳۴٫۵۷, and 0
      // stays ۰. Other values only have their digits changed, and an empty one becomes `MISSING`.
      const value = line[field];
      return {
        label: header,
        value: typeof value === 'number' ? formatDecimal(value) : toPersianDigits(value ?? '') || MISSING,
      };
    });
}
