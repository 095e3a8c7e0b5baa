/*
 * Holds the draft of a cheque, checks it and turns it into the body of a request. Call
 * chequeErrors first: chequeBody checks nothing and replaces a missing bank or date with an empty
 * text. Both must get the same withDate, or a missing date goes unnoticed.
 */
import { toServerDayStart } from '@/core/format/dates';
import { toLatinDigits } from '@/core/format/digits';

export interface ChequeDraft {
  amount: string;
  paymentDate: Date | null;
  chequeSeries: string;
  chequeSerial: string;
  chequeSayadi: string;
  bankNameId: string | null;
  branchCode: string;
  branchName: string;
}

type ChequeErrors = Partial<Record<keyof ChequeDraft, string>>;
export type ChequeBody = ReturnType<typeof chequeBody>;

export const EMPTY_CHEQUE: ChequeDraft = {
  amount: '',
  paymentDate: null,
  chequeSeries: '',
  chequeSerial: '',
  chequeSayadi: '',
  bankNameId: null,
  branchCode: '',
  branchName: '',
};

/**
 * The first failing check gives the message. With a limit of 10, 11 letters are too many, but 11
 * characters with a space are reported as invalid. mostText is the limit in Persian digits, so
 * change both together.
 */
function markError(text: string, name: string, most: number, mostText: string): string | false {
  if (!text) return `${name} الزامی است.`;
  if (!/^[A-Za-z0-9/]+$/.test(text)) return `${name} نامعتبر است.`;
  return text.length > most && `${name} حداکثر ${mostText} کاراکتر است.`;
}

/** A credit month's cheque is due on the month's due day, so it has no date of its own. */
export function chequeErrors(draft: ChequeDraft, withDate: boolean): ChequeErrors {
  // A field that passes holds false or an empty value, which the filter below removes. A valid
  // draft therefore gives an empty object.
  const errors = {
    amount: !draft.amount && 'مبلغ الزامی است.',
    paymentDate: withDate && !draft.paymentDate && 'تاریخ سررسید الزامی است.',
    chequeSeries: markError(draft.chequeSeries, 'سری چک', 10, '۱۰'),
    chequeSerial: markError(draft.chequeSerial, 'سریال چک', 20, '۲۰'),
    chequeSayadi: !/^\d{16}$/.test(draft.chequeSayadi) && 'شماره صیادی باید ۱۶ رقم باشد.',
    bankNameId: !draft.bankNameId && 'لطفا بانک را انتخاب کنید.',
    branchCode: !draft.branchCode && 'کد شعبه الزامی است.',
    branchName: !draft.branchName && 'شعبه الزامی است.',
  };
  return Object.fromEntries(Object.entries(errors).filter(([, message]) => message));
}

export function chequeBody(
  { paymentDate, bankNameId, ...texts }: ChequeDraft,
  orderPaymentTermId: string,
  withDate: boolean,
) {
  // The branch code may be typed in Persian digits, as chequeErrors only asks that it isn't empty;
  // here ۱۲ becomes 12.
  return {
    ...texts,
    branchCode: toLatinDigits(texts.branchCode),
    bankNameId: bankNameId ?? '',
    ...(withDate && { chequeDateTime: paymentDate ? toServerDayStart(paymentDate) : '' }),
    orderPaymentTermId,
  };
}
