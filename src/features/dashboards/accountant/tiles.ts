/*
 * Turns the accountant's data into the list of KPI tiles, in the order in which they are listed
 * here. Money tiles spread the result of `kpi`, while plain counts set their own value and unit.
 * The formatter functions are passed in rather than read from a hook, so this stays an ordinary
 * function that can be called outside a component.
 */
import type { Maybe } from '@/core/server/records';
import type { KpiItem, MoneyFormat } from '@/design';

import { count } from '../rules';
import type { AccountantDashboardData } from './rules';

/**
 * Figures are passed on as they come, null included, so the handling of a missing value rests with
 * `count`, `display` and `kpi`.
 */
export function accountantTiles(data: AccountantDashboardData, { display, kpi }: MoneyFormat): KpiItem[] {
  // Shared by the three cheque tiles, which lead with the number of cheques and put their amount
  // in the note.
  const cheques = (number: Maybe<number>, amount: Maybe<number>) => ({
    value: count(number),
    unit: 'چک',
    note: `${display(amount)} ریال`,
  });
  // Properties written after a spread win over those of the same name inside it, so `note` and
  // `tone` must stay below the spread.
  return [
    {
      key: 'cashBank',
      label: 'مانده نقد و بانک',
      ...kpi(data.cashAndBankBalance),
      note: `نقد ${display(data.cashBalance)} — بانک ${display(data.bankBalance)}`,
      hint: 'بر اساس اسناد تأییدشده سال مالی جاری',
      icon: 'bank-outline',
      hero: true,
      live: true,
    },
    {
      key: 'todayReceipt',
      label: 'دریافت امروز',
      ...kpi(data.todayReceiptAmount),
      tone: 'success',
      icon: 'cash-plus',
    },
    {
      key: 'todayPayment',
      label: 'پرداخت امروز',
      ...kpi(data.todayPaymentAmount),
      tone: 'danger',
      icon: 'cash-minus',
    },
    {
      key: 'receipts',
      label: 'دریافت بازه',
      ...kpi(data.receiptAmount),
      note: `${count(data.receiptCount)} دریافت`,
      icon: 'cash-register',
    },
    {
      key: 'payments',
      label: 'پرداخت بازه',
      ...kpi(data.paymentAmount),
      note: `${count(data.paymentCount)} پرداخت`,
      icon: 'credit-card-clock-outline',
    },
    {
      key: 'debtors',
      label: 'بدهکاران فعال',
      value: count(data.debtorCount),
      unit: 'طرف حساب',
      tone: 'warning',
      icon: 'account-alert-outline',
      live: true,
    },
    {
      key: 'chequesInProgress',
      label: 'چک‌های در جریان',
      ...cheques(data.chequesInProgressCount, data.chequesInProgressAmount),
      icon: 'checkbook',
      live: true,
    },
    {
      key: 'returnedCheques',
      label: 'چک‌های برگشتی',
      ...cheques(data.returnedChequeCount, data.returnedChequeAmount),
      tone: 'danger',
      icon: 'undo-variant',
      live: true,
    },
    {
      key: 'dueToday',
      label: 'چک‌های سررسید امروز',
      ...cheques(data.chequesDueTodayCount, data.chequesDueTodayAmount),
      tone: 'warning',
      icon: 'calendar-alert',
    },
    {
      key: 'documents',
      label: 'اسناد ثبت‌شده',
      value: count(data.documentCount),
      unit: 'سند',
      icon: 'file-multiple-outline',
    },
  ];
}
