import { ApiError, errorText } from '@/core/server/apiError';
import type { LeafColumn } from '@/core/server/columns';
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

type Maybe<Value> = Value | null | undefined;

export const LINE_KIND = { seller: 1, supervisor: 2, pooled: 3 } as const;

/** A `resultState`. */
export const APPROVED = 2;
/** An adjustment's `source`. */
export const BY_MANAGER = 2;

export interface CommissionStep {
  /** A formula over metric codes. */
  expression?: Maybe<string>;
  /** The same with the metrics' titles. */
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
  /** On a pooled line, the region. */
  customerName?: Maybe<string>;
  planName: string;
  fromDateStr: string;
  toDateStr: string;
  /** The measured values, by metric code. */
  variables: Partial<Record<string, number | null>>;
  /** Null when the calculation failed. */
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
  /** Only a locked result has one, and what follows. */
  commissionResultId?: Maybe<string>;
  resultState?: Maybe<number>;
  resultStateTitle?: Maybe<string>;
  adjustments: CommissionAdjustment[];
  adjustmentTotal?: Maybe<number>;
  payable?: Maybe<number>;
};

/** The open plans, computed up to today. */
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

/** Every field that the server sends stays: a pooled line's columns may name any. */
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

function kindOf({ kind }: CommissionLine): number {
  return kind ?? LINE_KIND.seller;
}

export function isSupervisorLine(line: CommissionLine): boolean {
  return kindOf(line) === LINE_KIND.supervisor;
}

/** Pooled lines that are still open have the forecast for themselves; once locked, they stand with the other results. */
export function commissionSections({ live, locked }: CommissionOverview) {
  const open = live?.lines.filter(line => kindOf(line) < LINE_KIND.pooled) ?? [];
  return {
    sales: open.filter(line => !isSupervisorLine(line)),
    locked: locked.filter(line => !isSupervisorLine(line)),
    supervisorLive: open.filter(isSupervisorLine),
    supervisorLocked: locked.filter(isSupervisorLine),
  };
}

export function lineKeyOf(line: CommissionLine, place: number): string {
  return line.commissionResultId ?? `${line.customerPurchasePlanId ?? place}-${kindOf(line)}`;
}

/** Not every server has the commission service yet. */
export function isNotDeployed(error: unknown): boolean {
  return error instanceof ApiError && error.status === 404;
}

/** The server tells this refusal from others by its words alone. */
export function isNotSalesperson(error: unknown): boolean {
  return error instanceof ApiError && error.message.includes('فروشنده فعال');
}

/** This service writes its messages with vowel marks, which no other screen has. */
export function withoutDiacritics(text: Maybe<string>): string {
  return textOf(text).replace(/[\u064B-\u0652\u0654]/g, '');
}

export function failureText(error: unknown, otherwise: string): string {
  return withoutDiacritics(errorText(error, otherwise));
}
