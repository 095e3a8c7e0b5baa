/*
 * Holds the values of the credit form and the way from a record to the form and from the form to a
 * request body. creditFormProblem is meant to run before a body is built for saving, because the
 * builders don't check anything. The update body is the add body with the id of the credit.
 */
import { wholeRial } from '@/core/format/money';
import { parseAmount } from '@/core/format/numberInput';
import { textOf } from '@/core/server/records';

import { type CreditRecord, GUARANTEE_CHEQUE_CREDIT_TYPE } from '../rules';

export interface CreditForm {
  creditType: string | null;
  /**
   * The text of the input field. It is parsed for the check and goes through wholeRial for the
   * request.
   */
  amount: string;
  /** Days as "2026-03-05", or empty. */
  fromDate: string;
  toDate: string;
  creditDesc: string;
  isActive: boolean;
}

export interface AddCreditBody extends CreditForm {
  ownerNetworkId: string;
  creditType: string;
}

export interface UpdateCreditBody extends AddCreditBody {
  creditId: string;
}

export function emptyCreditForm(fromDate: string): CreditForm {
  return { creditType: null, amount: '', fromDate, toDate: '', creditDesc: '', isActive: true };
}

/**
 * Cuts the dates to ten characters, so "2026-03-05T00:00:00" becomes "2026-03-05".
 */
export function creditFormOf(record: CreditRecord): CreditForm {
  return {
    creditType: record.creditType ?? null,
    amount: wholeRial(record.amount),
    fromDate: textOf(record.fromDate).slice(0, 10),
    toDate: textOf(record.toDate).slice(0, 10),
    creditDesc: textOf(record.creditDesc),
    isActive: !!record.isActive,
  };
}

/**
 * Returns the first problem only, or null if the form can be saved.
 */
export function creditFormProblem(form: CreditForm, { adding }: { adding: boolean }): string | null {
  if (!form.creditType) return 'نوع اعتبار را انتخاب کنید.';
  if (adding && form.creditType === GUARANTEE_CHEQUE_CREDIT_TYPE) {
    return 'اعتبار «چک تضمین» به اطلاعات چک نیاز دارد و فعلاً فقط از نسخهٔ وب ثبت می‌شود.';
  }
  const { value: amount, error } = parseAmount(form.amount);
  // An amount of 0 is refused just like a missing one.
  if (!amount) return error ?? 'مقدار اعتبار را وارد کنید.';
  if (!form.fromDate) return 'از تاریخ را انتخاب کنید.';
  if (!form.toDate) return 'تا تاریخ را انتخاب کنید.';
  // Days in this format can be compared as text: "2026-03-05" comes before "2026-03-10". The same
  // day for both is allowed.
  return form.toDate < form.fromDate ? 'تا تاریخ نباید پیش از از تاریخ باشد.' : null;
}

export function buildAddCreditBody(form: CreditForm, ownerNetworkId: string): AddCreditBody {
  return {
    ownerNetworkId,
    creditType: form.creditType ?? '',
    amount: wholeRial(form.amount),
    fromDate: form.fromDate,
    toDate: form.toDate,
    creditDesc: form.creditDesc.trim(),
    isActive: form.isActive,
  };
}

/** A credit with a receipt keeps its type and amount, because the cheque was given for them. */
export function buildUpdateCreditBody(form: CreditForm, record: CreditRecord): UpdateCreditBody {
  // If the record has 5000 and a receipt, a form with 7000 still sends 5000.
  const { creditType, amount } = record.receiptId ? creditFormOf(record) : form;
  return {
    creditId: record.creditId,
    ...buildAddCreditBody({ ...form, creditType, amount }, record.ownerNetworkId),
  };
}
