/*
 * Holds the rules for reading a statement: its kinds and paths, the types of its lines, and which
 * lines are totals or alerts. The screens pass in the server's header, columns and lines and get
 * back amounts, keys, texts and guidance. The functions keep no state and do not change their
 * input, so they can be called on each render.
 */
import { formatJalaliDate } from '@/core/format/dates';
import { formatCode } from '@/core/format/money';
import { type ColumnMeta, flattenMeta, type LeafColumn, type TableRow } from '@/core/server/columns';
import type { Report } from '@/core/server/reportEnvelope';

import type { Guidance, Refusal } from '../guidance';

export const FINANCIAL_STATEMENTS_MENU_PATH = '/accounting/financial-statements';

export const STATEMENT_KIND = { incomeStatement: 1, balanceSheet: 2 } as const;
export type StatementKind = (typeof STATEMENT_KIND)[keyof typeof STATEMENT_KIND];

/**
 * The Record type makes a new kind fail to compile until it has a path.
 */
export const STATEMENT_PATH: Record<StatementKind, string> = {
  [STATEMENT_KIND.incomeStatement]: 'statement/incomestatement',
  [STATEMENT_KIND.balanceSheet]: 'statement/balancesheet',
};

export const STATEMENT_TABS = [
  { value: 'income', label: 'سود و زیان', kind: STATEMENT_KIND.incomeStatement },
  { value: 'balance', label: 'ترازنامه', kind: STATEMENT_KIND.balanceSheet },
] as const;

/**
 * The type decides how a line is drawn, and only formulas can become totals.
 */
export const STATEMENT_LINE_TYPE = { header: 1, accountRange: 2, formula: 3, spacer: 4 } as const;

/**
 * Undefined is part of the type because the server may send a measure that has no label here.
 */
const STATEMENT_MEASURE_LABEL: Record<number, string | undefined> = {
  1: 'گردش طی دوره',
  2: 'مانده انباشته تا تاریخ پایان',
};

/** Assets minus liabilities and equity: zero when the balance sheet balances. */
export const BALANCE_CHECK_LINE_CODE = 'BALANCE_CHECK';
/**
 * Compared with the end of a line's code. EXPENSES_DIRECT matches, DIRECT_COST does not.
 */
const DIRECT_POSTING_SUFFIXES = ['_DIRECT', '_DIR'];
const MAX_TOTALS = 6;

const UNBALANCED_EXPLANATION =
  'جمع دارایی‌ها با جمع بدهی‌ها و حقوق مالکانه برابر نیست. معمولا ریشه‌اش ثبت یک‌طرفه در حساب‌های انتظامی است — این حساب‌ها عمدا در ترازنامه نمی‌آیند چون دارایی و بدهی واقعی نیستند.';
const DIRECT_POSTING_EXPLANATION = 'سندی مستقیما روی حساب سرگروه ثبت شده و در ریز صورت دیده نمی‌شود.';

/** The parameters that the server has used, including those that the request left out. */
export interface StatementHeader {
  /**
   * These fields may all be missing, so whoever reads them has to allow for null.
   */
  title?: string | null;
  measure?: number | null;
  ownerBusinessName?: string | null;
  fiscalYear?: number | null;
  fromDate?: string | null;
  toDate?: string | null;
  compareFromDate?: string | null;
  compareToDate?: string | null;
  isBalancedOnly?: boolean | null;
  /** Sent whether or not the hidden lines were requested. */
  hiddenLineCount?: number | null;
}

/** Further amounts are in fields that the statement's columns name. */
export interface StatementLine extends TableRow {
  /**
   * Part of the line's key, because a code may be missing.
   */
  rowNumber: number;
  lineCode?: string | null;
  label: string;
  lineType: number;
  indent?: number | null;
  isBold?: boolean | null;
  /** Rial. */
  amount?: number | null;
}

export type StatementResult = Report<StatementHeader, StatementLine>;

/** The first column holds a line's main amount. The others are shown below it. */
export function amountColumnsOf(columns: readonly ColumnMeta[]): LeafColumn[] {
  // Keeps the server's order, which decides the main amount. Columns such as `label` and
  // `rowNumber` do not end in Str and drop out.
  return flattenMeta(columns).filter(({ field }) => field.endsWith('Str'));
}

export function numericValueOf(line: StatementLine, field: string): number | null {
  // The column names the formatted text, and the number is in the field without the ending:
  // 'varianceStr' leads to `variance`. Only the ending is cut off. A value that is not a number
  // gives null, so the amount is not shown.
  const value = line[field.replace(/Str$/, '')];
  return typeof value === 'number' ? value : null;
}

export const isSpacerLine = ({ lineType }: StatementLine) => lineType === STATEMENT_LINE_TYPE.spacer;
export const isSectionLine = ({ lineType }: StatementLine) => lineType === STATEMENT_LINE_TYPE.header;
export const isFormulaLine = ({ lineType }: StatementLine) => lineType === STATEMENT_LINE_TYPE.formula;

function isUnbalancedBalanceCheck({ lineCode, amount }: StatementLine): boolean {
  // A missing amount counts as balanced, so a check without a result raises no alarm.
  return lineCode === BALANCE_CHECK_LINE_CODE && (amount ?? 0) !== 0;
}

export function isAlertLine(line: StatementLine): boolean {
  // A line without a code cannot match a suffix, so it is not an alert.
  return (
    isUnbalancedBalanceCheck(line) || DIRECT_POSTING_SUFFIXES.some(suffix => line.lineCode?.endsWith(suffix))
  );
}

export function alertsOf(lines: readonly StatementLine[]): { line: StatementLine; explanation: string }[] {
  // The unbalanced check is taken out first, so that it leads the alerts and has its own
  // explanation. The others keep the order of the statement.
  const unbalanced = lines.find(isUnbalancedBalanceCheck);
  const others = lines.filter(line => line !== unbalanced && isAlertLine(line));
  return [
    ...(unbalanced ? [{ line: unbalanced, explanation: UNBALANCED_EXPLANATION }] : []),
    ...others.map(line => ({ line, explanation: DIRECT_POSTING_EXPLANATION })),
  ];
}

export function totalLinesOf(lines: readonly StatementLine[]): StatementLine[] {
  // An amount of 0 stays, while null is dropped. The balance check is left out even when it is not
  // zero, because alertsOf reports it. The limit comes last, so lines that were filtered out do
  // not use up places.
  return lines
    .filter(line => isFormulaLine(line) && (line.indent ?? 0) <= 0)
    .filter(({ amount, lineCode }) => amount != null && lineCode !== BALANCE_CHECK_LINE_CODE)
    .slice(0, MAX_TOTALS);
}

export function lineKeyOf({ rowNumber, lineCode }: StatementLine): string {
  // The row number keeps keys apart when codes are missing: rows 3 and 4 without a code give
  // '3-null' and '4-null'.
  return `${rowNumber}-${lineCode}`;
}

export function appliedTextOf({
  fiscalYear,
  measure,
  fromDate,
  toDate,
  isBalancedOnly,
}: StatementHeader): string {
  // Parts that do not apply are empty values here. They are removed before joining, so no
  // separator is left over.
  return [
    `سال مالی ${formatCode(fiscalYear)}`,
    measure && STATEMENT_MEASURE_LABEL[measure],
    `از ${formatJalaliDate(fromDate)} تا ${formatJalaliDate(toDate)}`,
    isBalancedOnly && 'فقط اسناد تراز',
  ]
    .filter(Boolean)
    .join(' · ');
}

export function compareTextOf({ compareFromDate, compareToDate }: StatementHeader): string | null {
  // Half a comparison is treated as none.
  if (!compareFromDate || !compareToDate) return null;
  return `مقایسه با ${formatJalaliDate(compareFromDate)} تا ${formatJalaliDate(compareToDate)}`;
}

/** If the server sends a message, the fiscal year is missing, or else the account tree is incomplete. */
export function statementGuidanceOf(
  { status, description }: Refusal,
  hasDefaultFiscalYear: boolean,
): Guidance {
  // Without a text from the server there is nothing to base a hint on, so only a message is given.
  // A 404 means that the service is not available; any other status, or none, gives the general
  // message.
  if (!description) {
    return {
      message: status === 404 ? 'سرویس صورت‌های مالی روی این محیط در دسترس نیست.' : 'گزارش در دسترس نیست.',
    };
  }
  return {
    message: description,
    hint: hasDefaultFiscalYear
      ? 'درختواره حساب را در نسخه وب (حسابداری › درختواره حساب) کامل کنید.'
      : 'سال مالی را در نسخه وب (حسابداری › سال مالی) تعریف کنید.',
  };
}
