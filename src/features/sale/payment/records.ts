import type { Sparse } from '@/core/server/records';

export type PaymentType = 'pos' | 'voucher' | 'cheque';

/** A recorded payment. Its type decides which fields it has. */
export type PaymentDetail = { paymentId: string } & Sparse<{
  paymentType: PaymentType;
  amount: number | string;
  imageName: string;
  /** The front and the back of a cheque. */
  imageNames: (string | null)[];

  trackingNumber: string;
  posPaymentDetailId: string;

  /** A transfer's tracking number. */
  voucherDesc: string;
  sheba: string;
  cardNo: string;
  accountNo: string;

  paymentDate: string;
  chequeDateTime: string;
  chequeSeries: string;
  chequeSerial: string;
  chequeSayadi: string | number;
  bankNameId: string;
  branchName: string;
  branchCode: string;
}>;

/** Payments belong to an instalment: the only entry of the cash share, or a month of the credit share. */
export type Instalment = {
  orderPaymentId: string;
  remain: number;
  paymentDetailList: PaymentDetail[];
} & Sparse<{
  period: number;
  amount: number;
  /** Set if the month's remainder has been registered without a cheque. */
  dueDate: string;
  /** The month's due day, as Jalali text and as a Gregorian date. */
  paymentDate: string;
  paymentDateMiladi: string;
}>;

export interface Share {
  amount?: number | null;
  /** Negative if more has been paid than the share. */
  remain: number;
  list: Instalment[];
}

export interface CashShare extends Share {
  /** The day on which the deferred remainder (nesieh) is due; missing if nothing is deferred. */
  dueDate?: string | null;
  /** The payment into a cash box. */
  cash?: Sparse<{ amount: number | string; receiptCashDetailId: string }> | null;
}

/** How an invoice is paid. The server makes the shares from the payment term, and calculates their remainders. */
export interface PaymentHeader {
  paymentTermId?: string | null;
  payableNesieh?: boolean | null;
  nesiehMaxDays?: number | null;
  cash?: CashShare | null;
  credit?: Share | null;
}

export interface InvoiceToPay {
  orderHeaderId: string;
  shopGradeId: string | null;
}

export interface PaymentTarget extends InvoiceToPay {
  orderPaymentId: string;
}

export interface Choice {
  value: string;
  label: string;
}

export type AccountChoice = Choice & Pick<PaymentDetail, 'sheba' | 'cardNo' | 'accountNo'>;

export interface PosBody {
  orderPaymentTermId: string;
  trackingNumber: string;
  amount: string;
  /** The terminal's id. */
  detailId: string;
}

export interface VoucherBody {
  orderPaymentTermId: string;
  amount: string;
  voucherDesc: string;
  ownerBankDetailId: string;
}

/** If `dueDate` and `dueAmount` are null, the deferral is removed. */
export interface NesiehBody {
  dueDate: string | null;
  dueAmount: number | null;
  orderHeaderId: string;
  orderPaymentTermId: string;
}

/** If `cash` is 0 and there is no box, the payment is removed. */
export interface CashBoxBody {
  cash: string | 0;
  receiptCashDetailId?: string;
  orderHeaderId: string;
}
