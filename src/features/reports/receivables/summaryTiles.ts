/*
 * Turns the report's summary into the six figures shown above the list. The list is complete even
 * when the summary is null, so the tiles keep their places while the report loads. Three small
 * helpers format money, counts and notes, and each handles missing data in its own way.
 */
import { formatMoney, MISSING } from '@/core/format/money';
import { amountViewOf } from '@/core/format/rial';
import type { SummaryFigure } from '@/patterns';

import { formatPenaltyRate, type ReceivableFollowupSummary } from './rules';

export function summaryTilesOf(
  summary: ReceivableFollowupSummary | null,
  isLoading: boolean,
): SummaryFigure[] {
  // Separates a figure that is still loading from one that the finished answer doesn't have.
  const absent = isLoading ? '…' : MISSING;
  // Spread into a figure, this sets the placeholder as `value` and the formatted amount as
  // `money`.
  const money = (amount: unknown) => ({ value: absent, money: amountViewOf(amount) });
  // Only null and undefined give the placeholder; a count of 0 is formatted like any other number.
  const count = (value: number | null | undefined) => (value == null ? absent : formatMoney(value));
  // Depends on the summary, not on the value: without a summary there is no note at all. The
  // penalty note differs, as it checks the rate itself and so also disappears when a summary has
  // no rate.
  const note = (value: number | null | undefined, noun: string) =>
    summary ? `${formatMoney(value)} ${noun}` : undefined;

  return [
    {
      key: 'total',
      label: 'جمع مطالبات',
      icon: 'coins',
      tone: 'accent',
      ...money(summary?.totalAmount),
      note: 'بدون چک وصول‌نشده',
    },
    {
      key: 'cheques',
      label: 'چک‌های وصول‌نشده',
      icon: 'moneyCheckDollar',
      tone: 'info',
      ...money(summary?.openChequeAmount),
      note: note(summary?.openChequeCount, 'فقره'),
    },
    {
      key: 'overdue',
      label: 'سررسیدگذشته',
      icon: 'arrowTrendUp',
      tone: 'danger',
      ...money(summary?.overdueAmount),
      note: note(summary?.overdueCount, 'قلم سررسیدگذشته'),
    },
    {
      key: 'items',
      label: 'تعداد مطالبات',
      icon: 'cube',
      tone: 'neutral',
      value: count(summary?.itemCount),
      unit: 'قلم',
      note: note(summary?.partyCount, 'طرف مقابل'),
    },
    {
      key: 'delay',
      label: 'حداکثر تأخیر',
      icon: 'calendarClock',
      tone: 'warning',
      value: count(summary?.maxOverdueDays),
      unit: 'روز',
    },
    {
      key: 'penalty',
      label: 'جریمه دیرکرد',
      icon: 'arrowDown',
      tone: 'warning',
      ...money(summary?.penaltyAmount),
      note: summary?.penaltyRate == null ? undefined : `نرخ ماهانه ${formatPenaltyRate(summary.penaltyRate)}`,
    },
  ];
}
