import { formatJalaliDate, formatTime } from '@/core/format/dates';
import { serverDay, serverNow, serverTime } from '@/features/sampleBusiness/days';
import { sampleId } from '@/features/sampleBusiness/ids';
import { allCheques, isUncleared } from '@/features/sampleBusiness/living/chequeBook';
import { living } from '@/features/sampleBusiness/living/living';
import { allOrders, isBilled, totalsOf } from '@/features/sampleBusiness/living/orderBook';
import { paymentsOf } from '@/features/sampleBusiness/living/paymentBook';
import { moneyText } from '@/features/sampleBusiness/serverTexts';

import {
  REMINDER_SEVERITY,
  type ReminderFilters,
  type ReminderRunResult,
  SEVERITY_LABELS,
} from '../reminders/rules';

const NOTIFIED_USERS = 3;

interface DueItem {
  sourceId: string;
  kindDesc: string;
  dueDate: string;
  amount: number;
}

type Reminder = DueItem & { severity: number; sentAt: string };

/** Zero if the item is due in more than a week. */
function severityOf(dueDate: string): number {
  const day = dueDate.slice(0, 10);
  if (day < serverDay(30)) return REMINDER_SEVERITY.severe;
  if (day < serverDay(0)) return REMINDER_SEVERITY.overdue;
  if (day === serverDay(0)) return REMINDER_SEVERITY.dueToday;
  return day <= serverDay(-7) ? REMINDER_SEVERITY.upcoming : 0;
}

function dueNow(): Reminder[] {
  const cheques = allCheques()
    .filter(isUncleared)
    .map(({ chequeId, dueDate, amount }) => ({ sourceId: chequeId, kindDesc: 'چک', dueDate, amount }));
  const invoices = allOrders()
    .filter(order => order.kind === 'sale' && isBilled(order))
    .map(order => ({
      sourceId: order.orderHeaderId,
      kindDesc: 'فاکتور',
      dueDate: order.insertDate,
      amount: paymentsOf(order).reduce((rest, { amount }) => rest - amount, totalsOf(order).payable),
    }));
  return [...invoices, ...cheques]
    .map(item => ({ ...item, severity: severityOf(item.dueDate), sentAt: serverNow() }))
    .filter(({ severity, amount }) => severity > 0 && amount > 0);
}

/** The newest first. Two due items have no reminder yet, so that the next run finds some. */
const sentReminders = living(() =>
  dueNow()
    .slice(2)
    .map((reminder, place) => ({ ...reminder, sentAt: serverTime(Math.floor(place / 3), '08:00') })),
);

export function reminderReport({ fromDate, severity }: ReminderFilters) {
  const from = fromDate ?? serverDay(30);
  const all = sentReminders();
  const list = all
    .map((reminder, place) => ({
      ...reminder,
      reminderId: sampleId('other', 5_000 + all.length - place),
      severityDesc: SEVERITY_LABELS[reminder.severity],
      dueDateStr: formatJalaliDate(reminder.dueDate),
      amountStr: moneyText(reminder.amount),
      sentAtStr: `${formatJalaliDate(reminder.sentAt)} ${formatTime(reminder.sentAt)}`,
      notifiedUsers: NOTIFIED_USERS,
      smsSent: 0,
    }))
    .filter(reminder => reminder.sentAt >= from && (!severity || reminder.severity === severity));
  const summary = {
    total: list.length,
    severeCount: list.filter(reminder => reminder.severity === REMINDER_SEVERITY.severe).length,
    totalAmount: list.reduce((sum, { amount }) => sum + amount, 0),
    fromDateStr: formatJalaliDate(from),
  };
  return { header: { list: [summary] }, list };
}

export function runJob(dryRun: boolean): ReminderRunResult {
  const due = dueNow();
  const fresh = due.filter(
    ({ sourceId, severity }) =>
      !sentReminders().some(sent => sent.sourceId === sourceId && sent.severity === severity),
  );
  if (!dryRun) sentReminders().unshift(...fresh);
  return {
    ownersScanned: 1,
    remindersCreated: fresh.length,
    alreadySent: due.length - fresh.length,
    messagesCreated: fresh.length * NOTIFIED_USERS,
    smsSent: 0,
  };
}
