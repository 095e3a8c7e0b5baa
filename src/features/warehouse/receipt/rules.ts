/*
 * Builds the Persian questions that confirm a receipt or a return, and reduces typed text to a
 * bill number. Each question is put together from a subject, the row's warehouse and the name of
 * the step.
 */
import { digitsOnly } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';

import type { RequisitionRow } from '../requisitions/rules';

export function billNumberOf(text: string): string {
  return digitsOnly(text);
}

/**
 * A missing warehouse name leaves the quotation marks empty.
 */
function question(subject: string, { warehouseName }: RequisitionRow, step: string): string {
  return `${subject} برای انبار «${warehouseName ?? ''}» ${step} شود؟`;
}

function billNameOf({ billOfLanding }: RequisitionRow): string {
  return billOfLanding ? `بارنامه با شماره ${formatCode(billOfLanding)}` : 'بارنامه';
}

export function temporaryConfirmText(row: RequisitionRow): string {
  return question(billNameOf(row), row, 'رسید موقت');
}

/**
 * Names the paper by its reference, not by its bill number. Without a reference, the word for the
 * paper stands alone.
 */
export function permanentConfirmText(row: RequisitionRow, isInitialStock: boolean): string {
  const paper = isInitialStock ? 'سند' : 'بارنامه';
  const subject = row.referenceId ? `${paper} با شماره مرجع ${formatCode(row.referenceId)}` : paper;
  return question(subject, row, 'رسید دائم');
}

export function returnConfirmText(row: RequisitionRow, stage: string): string {
  return question(billNameOf(row), row, `برگشت از ${stage}`);
}
