import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { formatCode, formatMoney, MISSING } from '@/core/format/money';
import type { Maybe } from '@/core/server/records';
import type { Tone } from '@/design';

import { BALANCE_TYPE, type CounterpartyRole, CREDIT_STATUS } from './records';

interface OverdueView {
  text: string;
  tone: Tone;
}

export function textOf(value: Maybe<string | number>): string {
  return formatCode(String(value ?? '').trim());
}

export function countOf(count: Maybe<number>): string {
  return formatCode(count);
}

/** Formats the number; without one, the server's text is shown. */
export function moneyOf(text: Maybe<string>, value?: Maybe<number>): string {
  return value == null ? textOf(text) : formatMoney(value);
}

export function rialOf(text: Maybe<string>, value: Maybe<number>): string {
  const money = moneyOf(text, value);
  return money === MISSING ? MISSING : `${money} ریال`;
}

/** If the server sends neither a number nor a text, the balance is zero. */
export function roleBalanceOf({ balance, balanceVal }: CounterpartyRole): string {
  return moneyOf(balance?.trim() || '0', balanceVal);
}

export function isZeroAmount(text: Maybe<string>, value: Maybe<number>): boolean {
  return value == null ? /^[\s0۰٬,]*$/.test(text ?? '') : value === 0;
}

/** "۱۲٬۰۰۰ بدهکار", or only the amount if the server doesn't name its kind. */
export function withKind(amount: string, kindDesc: Maybe<string>): string {
  return kindDesc ? `${amount} ${textOf(kindDesc)}` : amount;
}

export function accountTextOf(row: { accountCodeStr?: Maybe<string>; accountName?: Maybe<string> }): string {
  return textOf([isolateCode(row.accountCodeStr), row.accountName].filter(Boolean).join(' · '));
}

export function balanceTone(type: Maybe<number>): Tone {
  if (type === BALANCE_TYPE.creditor) return 'success';
  return type === BALANCE_TYPE.debtor ? 'danger' : 'neutral';
}

export function creditStatusTone(status: Maybe<number>): Tone {
  if (status === CREDIT_STATUS.valid) return 'success';
  return status === CREDIT_STATUS.expired || status === CREDIT_STATUS.inactive ? 'danger' : 'neutral';
}

/** The tone depends on the days, even if the server's text is shown. */
export function overdueView(text: Maybe<string>, days: Maybe<number>): OverdueView {
  const view = overdueViewOfDays(days);
  return text?.trim() ? { ...view, text: textOf(text) } : view;
}

function overdueViewOfDays(days: Maybe<number>): OverdueView {
  if (days == null) return { text: MISSING, tone: 'neutral' };
  return days > 0
    ? { text: `${toPersianDigits(days)} روز تأخیر`, tone: 'danger' }
    : { text: 'سررسید نشده', tone: 'success' };
}
