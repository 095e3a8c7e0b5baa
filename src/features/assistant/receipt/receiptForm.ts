import { toLatinDigits } from '@/core/format/digits';
import { formatMoneyInput } from '@/core/format/money';
import { parseAmount } from '@/core/format/numberInput';
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

import type { ReceiptPrepareAnswer, VoucherReading } from '../payloads';

export interface ReceiptForm {
  number: string;
  date: string;
  /** As typed, with thousands separators. */
  amount: string;
}

export interface ReceiptQuestion {
  field: 'counterparty' | 'account';
  text: string;
  /** Empty if the user has to type the answer. */
  options: { id: string; label: string }[];
}

/** The value of the first of these fields that has one. */
function valueOf({ fields }: VoucherReading, keys: string[]): string {
  return keys.map(key => textOf(fields?.[key]?.value).trim()).find(Boolean) ?? '';
}

export function formOf(reading: VoucherReading): ReceiptForm {
  return {
    number: toLatinDigits(valueOf(reading, ['rrn', 'tracking_number', 'reference_number'])),
    date: valueOf(reading, ['paid_at']).split(' ')[0],
    // Empty if the amount isn't a clear number: then the user types it.
    amount: formatMoneyInput(String(parseAmount(valueOf(reading, ['amount_rial'])).value ?? '')),
  };
}

export function isFilled({ number, date, amount }: ReceiptForm): boolean {
  return number.trim() !== '' && date.trim() !== '' && !!parseAmount(amount).value;
}

export function questionOf({ field, missing, question, options }: ReceiptPrepareAnswer): ReceiptQuestion {
  const isAboutAccount = field ? field === 'account' : arrayOf(missing).join(' ').includes('account');
  return {
    field: isAboutAccount ? 'account' : 'counterparty',
    text: question ?? 'برای ثبت، این مورد را مشخص کنید.',
    options: arrayOf(options),
  };
}
