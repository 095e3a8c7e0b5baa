/*
 * Holds the reminder rules that need no React: severities, filters, search and the texts for rows,
 * empty lists and finished runs. SEVERITY_LABELS is the central table: the filter chips take their
 * labels from it, and severityParamOf accepts only its keys. The filters use null for "not set",
 * while the chips need a number, so ANY_SEVERITY stands in for null there.
 */
import { toPersianDigits } from '@/core/format/digits';
import { matchesSearch } from '@/core/format/matchesSearch';
import { formatMoney } from '@/core/format/money';
import type { Tone } from '@/design';

export const DUE_REMINDERS_PAGE = { path: '/accounting/due-reminders', title: 'یادآورهای سررسید' };
/**
 * Used both to request the setting and to find it in the answer, so the two can't disagree.
 */
export const RECEIVABLE_SMS_REMINDER_SETTING_ID = 'd3e58f07-42b1-4c96-8e3a-7f0c95b1d264';
export const SMS_DISABLED_TEXT = 'ارسال پیامک خاموش است؛ فقط پیام داخل سامانه فرستاده می‌شود.';

/**
 * The order here is also the order of the filter chips. The values must stay above zero, since
 * reminderFilterCount takes a falsy severity as not set.
 */
export const REMINDER_SEVERITY = { upcoming: 1, dueToday: 2, overdue: 3, severe: 4 } as const;

export const SEVERITY_LABELS: Record<number, string> = {
  [REMINDER_SEVERITY.upcoming]: 'سررسید نزدیک',
  [REMINDER_SEVERITY.dueToday]: 'سررسید امروز',
  [REMINDER_SEVERITY.overdue]: 'سررسید گذشته',
  [REMINDER_SEVERITY.severe]: 'معوق سنگین',
};

/**
 * Must not be a key of SEVERITY_LABELS, or severityParamOf would send it as a real severity.
 */
export const ANY_SEVERITY = 0;

export const SEVERITY_OPTIONS = [
  { value: ANY_SEVERITY, label: 'همه' },
  ...Object.values(REMINDER_SEVERITY).map(value => ({ value, label: SEVERITY_LABELS[value] })),
];

export interface ReminderFilters {
  /** Null for the last 30 days. */
  fromDate: string | null;
  /**
   * Null for all severities.
   */
  severity: number | null;
}

export const EMPTY_REMINDER_FILTERS: ReminderFilters = { fromDate: null, severity: null };

export interface ReminderRow {
  reminderId: string;
  kindDesc?: string | null;
  severity?: number | null;
  severityDesc?: string | null;
  dueDateStr?: string | null;
  amount?: number | null;
  amountStr?: string | null;
  sentAtStr?: string | null;
  notifiedUsers?: number | null;
  smsSent?: number | null;
}

export interface ReminderHeader {
  total?: number | null;
  severeCount?: number | null;
  totalAmount?: number | null;
  fromDateStr?: string | null;
}

/**
 * The counts of one run. After a trial run, the message presents them as what would happen.
 */
export interface ReminderRunResult {
  ownersScanned: number;
  remindersCreated: number;
  /** The number of due items that already have a reminder of the same severity. */
  alreadySent: number;
  messagesCreated: number;
  smsSent: number;
}

/**
 * The outcome names the case apart from its wording; the run sheet builds the message's testID
 * from it.
 */
export interface RunResultMessage {
  outcome: 'empty' | 'alreadySent' | 'created';
  tone: Tone;
  text: string;
}

/**
 * Only severe is strong, which sets it apart from overdue, as both use the danger tone. A missing
 * or unknown severity falls through to info, like an upcoming one.
 */
export function severityToneOf(severity: ReminderRow['severity']): { tone: Tone; strong: boolean } {
  if (severity === REMINDER_SEVERITY.severe) return { tone: 'danger', strong: true };
  if (severity === REMINDER_SEVERITY.overdue) return { tone: 'danger', strong: false };
  return { tone: severity === REMINDER_SEVERITY.dueToday ? 'warning' : 'info', strong: false };
}

/**
 * Turns the value of a chip into a filter: 3 stays 3, while 0 and any number without a label
 * become null.
 */
export function severityParamOf(value: number): number | null {
  return value in SEVERITY_LABELS ? value : null;
}

/**
 * Counts the filters that are set: a date with severity 4 gives 2, and the empty filters give 0.
 */
export function reminderFilterCount({ fromDate, severity }: ReminderFilters): number {
  return [fromDate, severity].filter(Boolean).length;
}

/**
 * Searches descriptions, dates and amounts together, and leaves the order of the rows as it is.
 */
export function filterReminders(rows: readonly ReminderRow[], search: string): readonly ReminderRow[] {
  return rows.filter(({ kindDesc, severityDesc, dueDateStr, sentAtStr, amountStr, amount }) =>
    matchesSearch(search, [kindDesc, severityDesc, dueDateStr, sentAtStr, amountStr, amount]),
  );
}

/**
 * Meant for a list with no rows to show. If rows were loaded, the search has hidden them, so that
 * is tested first. Otherwise the text depends on whether a filter was set or the default 30 days
 * applied.
 */
export function reminderEmptyText(loadedCount: number, filters: ReminderFilters): string {
  if (loadedCount > 0) return 'یادآوری با این جست‌وجو پیدا نشد.';
  return reminderFilterCount(filters) > 0
    ? 'در این بازه و شدت یادآوری فرستاده نشده است.'
    : 'در ۳۰ روز اخیر یادآوری فرستاده نشده است.';
}

export function smsTextOf({ smsSent }: ReminderRow, isSmsEnabled: boolean): string {
  return isSmsEnabled ? `${toPersianDigits(smsSent ?? 0)} پیامک` : 'پیامک غیرفعال';
}

/**
 * The order of the tests matters. With 2 created and 9 already sent, the message reports the 2 new
 * ones; the text that all items were already announced is true only when none was created. A trial
 * run adds the preview prefix and puts the verbs in the future.
 */
export function runResultMessageOf(result: ReminderRunResult, dryRun: boolean): RunResultMessage {
  const prefix = dryRun ? 'پیش‌نمایش: ' : '';
  if (result.remindersCreated > 0) {
    const was = dryRun ? 'خواهد شد' : 'شد';
    const reminders = `${formatMoney(result.remindersCreated)} یادآور تازه ثبت ${was}`;
    const messages = `${formatMoney(result.messagesCreated)} پیام برای کاربران ساخته ${was}`;
    return { outcome: 'created', tone: 'success', text: `${prefix}${reminders} و ${messages}.` };
  }
  if (result.alreadySent > 0) {
    const text = `همه ${formatMoney(result.alreadySent)} قلم سررسیددار از قبل اعلام شده‌اند؛ یادآور تکراری فرستاده نمی‌شود.`;
    return { outcome: 'alreadySent', tone: 'info', text: prefix + text };
  }
  return { outcome: 'empty', tone: 'info', text: `${prefix}هیچ قلمی در پنجره یادآوری نیست.` };
}
