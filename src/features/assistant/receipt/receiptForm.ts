import { digitsOnly, toLatinDigits } from '@/core/format/digits';
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

import type { ReceiptPrepareAnswer, VoucherReading } from '../payloads';

export interface ReceiptForm {
  number: string;
  date: string;
  /** Digits only. */
  amount: string;
}

export interface ReceiptQuestion {
  field: 'counterparty' | 'account';
  text: string;
  /** None: the answer is typed. */
  options: { id: string; label: string }[];
}

/** The first of these fields that was read. */
function valueOf({ fields }: VoucherReading, keys: string[]): string {
  return keys.map(key => textOf(fields?.[key]?.value).trim()).find(Boolean) ?? '';
}

export const amountInput = digitsOnly;

export function formOf(reading: VoucherReading): ReceiptForm {
  return {
    number: toLatinDigits(valueOf(reading, ['rrn', 'tracking_number', 'reference_number'])),
    date: valueOf(reading, ['paid_at']).split(' ')[0],
    amount: amountInput(valueOf(reading, ['amount_rial'])),
  };
}

export function isFilled({ number, date, amount }: ReceiptForm): boolean {
  return number.trim() !== '' && date.trim() !== '' && Number(amount) > 0;
}

export function questionOf({ field, missing, question, options }: ReceiptPrepareAnswer): ReceiptQuestion {
  const isAboutAccount = field ? field === 'account' : arrayOf(missing).join(' ').includes('account');
  return {
    field: isAboutAccount ? 'account' : 'counterparty',
    text: question ?? 'برای ثبت، این مورد را مشخص کنید.',
    options: arrayOf(options),
  };
}
