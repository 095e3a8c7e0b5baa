import type { LeafColumn } from '@/core/server/columns';
import { arrayOf } from '@/core/server/lists';
import { type Maybe, textOf } from '@/core/server/records';

export const LINE_KIND = { seller: 1, supervisor: 2, pooled: 3 } as const;

/** A value of `resultState`. */
export const APPROVED = 2;
/** A value of an adjustment's `source`. */
export const BY_MANAGER = 2;

export interface CommissionStep {
  /** A formula with metric codes. */
  expression?: Maybe<string>;
  /** The same formula with the metrics' titles. */
  expressionFa?: Maybe<string>;
  result?: Maybe<number>;
}

export interface CommissionAdjustment {
  source?: Maybe<number>;
  sourceTitle?: Maybe<string>;
  amount?: Maybe<number>;
  reason?: Maybe<string>;
}

/** The result of one plan. Amounts are Rial; the dates are the server's Jalali texts. */
export type CommissionLine = {
  customerPurchasePlanId?: Maybe<string>;
  /** For a pooled line, the region. */
  customerName?: Maybe<string>;
  planName: string;
  fromDateStr: string;
  toDateStr: string;
  /** The measured values, by metric code. */
  variables: Partial<Record<string, number | null>>;
  /** Null if the calculation failed. */
  commission?: Maybe<number>;
  error?: Maybe<string>;
  note?: Maybe<string>;
  steps: CommissionStep[];
  kind?: Maybe<number>;
  kindTitle?: Maybe<string>;
  nextTierAchievementStr?: Maybe<string>;
  amountToNextTierStr?: Maybe<string>;
  commissionPlanTitle?: Maybe<string>;
  commissionPlanVersion?: Maybe<number>;
  /** Only locked results have this field and those below. */
  commissionResultId?: Maybe<string>;
  resultState?: Maybe<number>;
  resultStateTitle?: Maybe<string>;
  adjustments: CommissionAdjustment[];
  adjustmentTotal?: Maybe<number>;
  payable?: Maybe<number>;
};

/** The results of the open plans up to today. */
interface LiveCommission {
  netSales?: Maybe<number>;
  collected?: Maybe<number>;
  commission?: Maybe<number>;
  lines: CommissionLine[];
}

export interface CommissionOverview {
  live: LiveCommission | null;
  locked: CommissionLine[];
  lockedTotal: number;
}

export interface CommissionStatement {
  salespersonName: string | null;
  fromDateStr: string;
  toDateStr: string;
  lines: CommissionLine[];
  totalCommission: number;
  totalAdjustments: number;
  totalPayable: number;
  unapprovedCount: number;
}

export interface PooledCommission {
  meta: LeafColumn[];
  list: CommissionLine[];
}

/** Keeps all other fields of the server: the columns of a pooled line may show any of them. */
export function normalizeLines(lines: Maybe<Partial<CommissionLine>[]>): CommissionLine[] {
  return arrayOf(lines).map(line => ({
    ...line,
    planName: textOf(line.planName),
    fromDateStr: textOf(line.fromDateStr),
    toDateStr: textOf(line.toDateStr),
    variables: line.variables ?? {},
    steps: arrayOf(line.steps),
    adjustments: arrayOf(line.adjustments),
  }));
}

export function normalizeMyCommission(answer: Partial<CommissionOverview> | null): CommissionOverview {
  return {
    live: answer?.live ? { ...answer.live, lines: normalizeLines(answer.live.lines) } : null,
    locked: normalizeLines(answer?.locked),
    lockedTotal: answer?.lockedTotal ?? 0,
  };
}

export function normalizeStatement(answer: Partial<CommissionStatement> | null): CommissionStatement {
  return {
    salespersonName: answer?.salespersonName ?? null,
    fromDateStr: answer?.fromDateStr ?? '',
    toDateStr: answer?.toDateStr ?? '',
    lines: normalizeLines(answer?.lines),
    totalCommission: answer?.totalCommission ?? 0,
    totalAdjustments: answer?.totalAdjustments ?? 0,
    totalPayable: answer?.totalPayable ?? 0,
    unapprovedCount: answer?.unapprovedCount ?? 0,
  };
}

function kindOf({ kind }: CommissionLine): number {
  return kind ?? LINE_KIND.seller;
}

function isPurchasePlanLine(line: CommissionLine): boolean {
  return kindOf(line) < LINE_KIND.pooled;
}

export function isSupervisorLine(line: CommissionLine): boolean {
  return kindOf(line) === LINE_KIND.supervisor;
}

/** Open pooled lines are left out, since `PooledForecast` shows them. Locked ones are among the other results. */
export function commissionSections({ live, locked }: CommissionOverview) {
  const open = live?.lines.filter(isPurchasePlanLine) ?? [];
  return {
    sales: open.filter(line => !isSupervisorLine(line)),
    locked: locked.filter(line => !isSupervisorLine(line)),
    supervisorLive: open.filter(isSupervisorLine),
    supervisorLocked: locked.filter(isSupervisorLine),
  };
}

export function lineKeyOf(line: CommissionLine): string {
  return line.commissionResultId ?? `${line.customerPurchasePlanId}-${kindOf(line)}`;
}

/** This service sends texts with vowel marks, which no other screen shows. */
export function withoutDiacritics(text: Maybe<string>): string {
  return textOf(text).replace(/[\u064B-\u0652\u0654]/g, '');
}
