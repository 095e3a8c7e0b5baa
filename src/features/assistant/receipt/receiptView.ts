/*
 * Turns a reading of a receipt, or of a terminal's report, into what the card draws.
 * `receiptViewOf` picks the group of values and the amount key by the kind of reading, formats the
 * amount apart, and lets `rowsOf` build ordered, labelled rows for the rest and for each
 * transaction. `hasFieldToCheck` works on the raw reading and not on the view.
 */
import { toPersianDigits } from '@/core/format/digits';
import { formatCode, rialText } from '@/core/format/money';
import { parseAmount } from '@/core/format/numberInput';
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

import type { ReadValues, VoucherReading } from '../payloads';

/** In the order in which they are shown. All other fields follow in the server's order. */
const LEADING_LABELS: Record<string, string> = {
  paid_at: 'تاریخ و ساعت',
  rrn: 'شماره مرجع/پیگیری',
  reference_number: 'شماره مرجع',
  tracking_number: 'شماره پیگیری',
  transfer_method: 'روش انتقال',
  card_mask: 'شماره کارت',
  bank: 'بانک',
  source_card: 'کارت مبدأ',
  source_name: 'نام فرستنده',
  destination_card: 'کارت مقصد',
  destination_account: 'حساب مقصد',
  destination_iban: 'شبای مقصد',
  destination_bank: 'بانک مقصد',
  recipient_name: 'نام گیرنده',
  terminal_id: 'شماره پایانه',
  merchant_id: 'شماره پذیرنده',
  pos_code: 'کد کارتخوان',
};

/**
 * Labels only: the keys added here get no fixed place in the order.
 */
const LABELS: Record<string, string> = {
  ...LEADING_LABELS,
  amount_rial: 'مبلغ',
  count: 'تعداد تراکنش',
  reported_at: 'تاریخ گزارش',
  from: 'از',
  to: 'تا',
  total_matches_sum: 'جمع با گزارش برابر است',
};

const KIND_LABELS: Record<string, string> = {
  single: 'کارتخوان',
  pos_voucher: 'کارتخوان',
  bank_transfer: 'حوالهٔ بانکی',
  batch_summary: 'گزارش سرجمع پایانه',
};

export interface ReceiptViewRow {
  key: string;
  label: string;
  value: string;
  /** The service isn't sure of the value. */
  review: boolean;
}

/** True for a card terminal's report of many payments. */
export function isBatch({ kind }: VoucherReading): boolean {
  return kind === 'batch_summary';
}

/**
 * The amount counts here too, although the card shows it outside the rows. Missing groups have to
 * be dropped by `arrayOf`, because `Object.values(undefined)` would throw.
 */
export function hasFieldToCheck({ fields, summary, transactions }: VoucherReading): boolean {
  return arrayOf([fields, summary, ...arrayOf(transactions)]).some(values =>
    Object.values(values).some(read => read?.needs_review),
  );
}

export function receiptViewOf(reading: VoucherReading) {
  // A report has its sum in the summary, a single receipt in the fields. The key is also needed
  // below to take the amount out of the rows, where it would appear a second time.
  const [values, amountKey] = isBatch(reading)
    ? [reading.summary, 'total_rial']
    : [reading.fields, 'amount_rial'];
  return {
    title: isBatch(reading) ? 'گزارش سرجمع' : `رسید ${toPersianDigits(reading.index)}`,
    kindLabel: KIND_LABELS[reading.kind ?? ''] ?? 'رسید',
    amount: amountOf(textOf(values?.[amountKey]?.value)),
    rows: rowsOf(values ?? {}).filter(({ key }) => key !== amountKey),
    missing: arrayOf(reading.missing).map(key => LABELS[key] ?? key),
    skipped: !!reading.skipped,
    transactions: arrayOf(reading.transactions).map((each, place) => ({
      title: `تراکنش ${toPersianDigits(place + 1)}`,
      rows: rowsOf(each),
    })),
  };
}

function amountOf(text: string): string | null {
  const { value } = parseAmount(text);
  // Text that isn't a clear number is still shown, with Persian digits. Empty text gives null, and
  // the card then leaves out the amount.
  return value === null ? toPersianDigits(text) || null : rialText(value);
}

function rowsOf(values: ReadValues): ReceiptViewRow[] {
  // A Set keeps the first place of a repeated key, so the leading fields stay in front. With
  // `odd`, `tracking_number`, `rrn` and `paid_at` read in that order, the rows are `paid_at`,
  // `rrn`, `tracking_number`, `odd`.
  return [...new Set([...Object.keys(LEADING_LABELS), ...Object.keys(values)])]
    .filter(key => key in values && key !== 'amount_rial')
    .map(key => ({
      key,
      label: LABELS[key] ?? key,
      value: formatCode(values[key]?.value),
      review: !!values[key]?.needs_review,
    }));
}
