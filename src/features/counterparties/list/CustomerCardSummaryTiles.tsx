/*
 * Turns the totals of the list into five tiles: the number of parties and four amounts. The count
 * becomes a plain text in Persian digits, while the amounts go through amountViewOf and travel in
 * a separate money field. parseCustomerCardPage has already put '0' in place of absent totals, so
 * no check is needed here.
 */
import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { amountViewOf } from '@/core/format/rial';
import { type SummaryFigure, SummaryTiles } from '@/patterns';

import type { CustomerCardListSummary } from './page';

export function CustomerCardSummaryTiles({ summary }: { summary: CustomerCardListSummary }) {
  // Gives the two fields that an amount tile spreads into itself. MISSING fills the value that the
  // count tile sets to real text; the amount itself is in money.
  const money = (text: string) => ({ value: MISSING, money: amountViewOf(text) });
  const tiles: SummaryFigure[] = [
    {
      key: 'count',
      label: 'تعداد طرف حساب',
      note: 'با فیلترهای فعلی',
      icon: 'users',
      tone: 'accent',
      value: toPersianDigits(summary.counterpartyCount),
    },
    {
      key: 'debtor',
      label: 'جمع بدهکار',
      note: 'مجموع مانده‌های بدهکار',
      icon: 'arrowTrendUp',
      tone: 'danger',
      ...money(summary.debtorTotalStr),
    },
    {
      key: 'creditor',
      label: 'جمع بستانکار',
      note: 'مجموع مانده‌های بستانکار',
      icon: 'arrowTrendDown',
      tone: 'success',
      ...money(summary.creditorTotalStr),
    },
    {
      key: 'activeCredit',
      label: 'جمع اعتبار فعال',
      note: 'اعتبار تخصیص‌یافته به مشتریان',
      icon: 'shieldCheck',
      tone: 'info',
      ...money(summary.activeCreditTotalStr),
    },
    {
      key: 'net',
      label: 'مانده خالص',
      note: 'مثبت: بدهکار، منفی: بستانکار',
      icon: 'wallet',
      tone: 'warning',
      ...money(summary.netBalanceStr),
    },
  ];
  return <SummaryTiles testID="customer-card-summary" tiles={tiles} />;
}
