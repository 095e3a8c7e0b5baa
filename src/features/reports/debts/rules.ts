import { formatJalaliDate } from '@/core/format/dates';
import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { MISSING, rialText } from '@/core/format/money';
import type { Tone } from '@/design';

import { AGING_BUCKET_LABELS } from '../aging';

export const DEBTS_MENU_PATH = '/accounting/source-debt-list';

export interface SupplierDebtRow {
  /** The supplier's name, in spite of the field's name. */
  buyerDetailName?: string | null;
  buyerDetailCode?: number | string | null;
  description?: string | null;
  /** -1 late, 0 due today, 1 not yet due. */
  flag?: number | null;
  /** The days between today and the due date. The flag, not the sign, tells whether the debt is late. */
  paymentDeadline?: number | null;
  /** Rial. */
  amount?: number | null;
  paymentDate?: string | null;
  agingBucket?: number | null;
  agingBucketDesc?: string | null;
  referenceKindDesc?: string | null;
  referenceNumberStr?: string | null;
  memo?: string | null;
  penalty?: number | null;
}

/**
 * The undefined in the type makes deadlineOf supply a tone for flags outside the three.
 */
const FLAG_TONES: Record<number, Tone | undefined> = { [-1]: 'danger', 0: 'warning', 1: 'success' };

export function debtViewOf(row: SupplierDebtRow) {
  // Uses || so that an empty name also gives way to the description.
  const name = row.buyerDetailName || row.description || MISSING;
  const deadline = deadlineOf(row);
  // No label has the index -1, so a missing bucket gives undefined.
  const aging = row.agingBucketDesc || AGING_BUCKET_LABELS[row.agingBucket ?? -1];
  const dueDate = formatJalaliDate(row.paymentDate);
  // A description that already serves as the name is set to null, so it isn't shown twice. Empty
  // parts are filtered out before joining, so no stray separators remain.
  return {
    name,
    deadline,
    aging,
    dueDate,
    description: row.description === name ? null : row.description,
    reference: [row.referenceKindDesc, isolateCode(row.referenceNumberStr)].filter(Boolean).join(' '),
    spoken: [name, deadline?.text, rialText(row.amount), `سررسید ${dueDate}`, aging]
      .filter(Boolean)
      .join('، '),
  };
}

function deadlineOf({ flag, paymentDeadline }: SupplierDebtRow): { text: string; tone: Tone } | null {
  // A loose comparison catches undefined as well but lets 0 through, which is a valid flag and a
  // valid number of days.
  if (flag == null || paymentDeadline == null) return null;
  // The wording tells late from remaining, so the sign is dropped: flag -1 with -12 days reads "۱۲
  // روز تاخیر".
  const days = toPersianDigits(Math.abs(paymentDeadline));
  const text = flag === 0 ? 'امروز' : `${days} ${flag < 0 ? 'روز تاخیر' : 'روز مانده'}`;
  return { text, tone: FLAG_TONES[flag] ?? 'info' };
}
