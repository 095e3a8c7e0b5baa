/*
 * Carries a cheque through its edit form: the row becomes form fields, these are checked for
 * errors and changes, and a request body is built from them. The body also needs the cheque
 * itself, for the fields that the form doesn't have. Check the errors before building, because the
 * builder sends '' for a missing date and null for an unreadable amount. After an accepted edit,
 * the body is turned back into row fields.
 */
import { parseServerDate, toServerDate, toServerDayStart } from '@/core/format/dates';
import { toLatinDigits } from '@/core/format/digits';
import { wholeRial } from '@/core/format/money';
import { parseAmount } from '@/core/format/numberInput';
import { textOf } from '@/core/server/records';

import { chequeAmountOf, type ChequeRow } from './rules';

export interface ChequeEditForm {
  chequeSerial: string;
  chequeSeries: string;
  /**
   * Stays text while the user types; the functions below parse it when they need the number.
   */
  amount: string;
  chequeDate: Date | null;
  chequeDescription: string;
}

export interface ChequeEditBody {
  chequeId: string;
  chequeSerial: string;
  chequeSeries: string;
  chequeSayadi: string;
  chequeDateTime: string;
  amount: number | null;
  chequeDescription: string | null;
}

export type ChequeEditErrors = Partial<Record<keyof ChequeEditForm, string>>;

function isSameDay(one: Date | null, other: Date | null): boolean {
  // Compares the server's form of each date, because `===` on two Date objects is true only for
  // the same object. Two nulls count as the same day.
  return (one && toServerDate(one)) === (other && toServerDate(other));
}

export function chequeEditFormOf(cheque: ChequeRow, formatInput: (text: string) => string): ChequeEditForm {
  return {
    chequeSerial: textOf(cheque.chequeSerial),
    chequeSeries: textOf(cheque.chequeSeries),
    amount: formatInput(wholeRial(chequeAmountOf(cheque))),
    chequeDate: parseServerDate(cheque.chequeDate),
    chequeDescription: textOf(cheque.chequeDescription),
  };
}

export function chequeEditErrors(form: ChequeEditForm): ChequeEditErrors {
  const amount = parseAmount(form.amount);
  // A valid field adds no key, so an empty object means that the form has no errors. For the
  // amount, the parser's own message comes before the general one.
  return {
    ...(!form.chequeSerial.trim() && { chequeSerial: 'شماره الزامی است.' }),
    ...(!form.chequeSeries.trim() && { chequeSeries: 'سری الزامی است.' }),
    ...(amount.value === null && { amount: amount.error ?? 'مبلغ الزامی است.' }),
    ...(!form.chequeDate && { chequeDate: 'تاریخ الزامی است.' }),
  };
}

export function chequeEditDirty(form: ChequeEditForm, initial: ChequeEditForm): boolean {
  // Amounts are compared by value, so the same number written differently is no change. Two texts
  // that can't be parsed both give null and count as equal.
  return (
    form.chequeSerial !== initial.chequeSerial ||
    form.chequeSeries !== initial.chequeSeries ||
    parseAmount(form.amount).value !== parseAmount(initial.amount).value ||
    !isSameDay(form.chequeDate, initial.chequeDate) ||
    form.chequeDescription !== initial.chequeDescription
  );
}

export function buildChequeEditBody(form: ChequeEditForm, cheque: ChequeRow): ChequeEditBody {
  // If the user leaves the description empty, '' clears one that the cheque had, while null is
  // sent for a cheque that never had one.
  const hadDescription = cheque.chequeDescription != null;
  return {
    chequeId: cheque.chequeId,
    chequeSerial: toLatinDigits(form.chequeSerial.trim()),
    chequeSeries: toLatinDigits(form.chequeSeries.trim()),
    chequeSayadi: cheque.chequeSayadi ?? '',
    chequeDateTime: dueDateText(form.chequeDate, cheque.chequeDate),
    amount: parseAmount(form.amount).value,
    chequeDescription: form.chequeDescription || (hadDescription ? '' : null),
  };
}

/** An unchanged day is sent exactly as it came, with its time and zone. */
function dueDateText(day: Date | null, listed: ChequeRow['chequeDate']): string {
  if (!day) return '';
  // Without this comparison, an edit of the serial alone would also move the due time to the start
  // of the day.
  return listed && isSameDay(day, parseServerDate(listed)) ? listed : toServerDayStart(day);
}

/** The fields of the listed cheque after an accepted edit. */
export function editedFieldsOf({ chequeDateTime, amount, ...sent }: ChequeEditBody): ChequeRow {
  // The row has other names for the date and the amount; the remaining fields keep theirs.
  return { ...sent, chequeDate: chequeDateTime, chequeAmount: amount };
}
