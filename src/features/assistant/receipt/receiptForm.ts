import { toLatinDigits } from '@/core/format/digits';
import { formatMoneyInput } from '@/core/format/money';
import { parseAmount } from '@/core/format/numberInput';
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

import type { ReceiptPrepareAnswer, VoucherReading } from '../payloads';

export interface ReceiptForm {
  number: string;
  date: string;
  /** As typed, with its thousands set apart. */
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

export function formOf(reading: VoucherReading): ReceiptForm {
  return {
    number: toLatinDigits(valueOf(reading, ['rrn', 'tracking_number', 'reference_number'])),
    date: valueOf(reading, ['paid_at']).split(' ')[0],
    // What can't be read surely is for the user to type.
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
