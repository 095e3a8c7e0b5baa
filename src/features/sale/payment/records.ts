import type { Sparse } from '@/core/server/records';

export type PaymentType = 'pos' | 'voucher' | 'cheque';

/** One recorded payment. Which of its fields are there depends on its type. */
export type PaymentDetail = { paymentId: string } & Sparse<{
  paymentType: PaymentType;
  amount: number | string;
  imageName: string;
  /** Of a cheque: its front, then its back. */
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

/** What payments are recorded against: the cash share's one entry, or a month of the credit share. */
export type Instalment = {
  orderPaymentId: string;
  remain: number;
  paymentDetailList: PaymentDetail[];
} & Sparse<{
  period: number;
  amount: number;
  /** Set once the month's remainder has been left without a cheque. */
  dueDate: string;
  /** The month's due day: for the user, and for the server. */
  paymentDate: string;
  paymentDateMiladi: string;
}>;

export interface Share {
  amount?: number | null;
  /** Below zero when more was recorded than the share. */
  remain: number;
  list: Instalment[];
}

export interface CashShare extends Share {
  /** Set once the remainder has been deferred (nesieh): the day of its repayment. */
  dueDate?: string | null;
  /** What went into a cash box. */
  cash?: Sparse<{ amount: number | string; receiptCashDetailId: string }> | null;
}

/** How an invoice is paid. The server builds the shares from the term, and keeps their remainders. */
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
  /** The terminal. */
  detailId: string;
}

export interface VoucherBody {
  orderPaymentTermId: string;
  amount: string;
  voucherDesc: string;
  ownerBankDetailId: string;
}

/** With both of its first fields null, it removes the record. */
export interface NesiehBody {
  dueDate: string | null;
  dueAmount: number | null;
  orderHeaderId: string;
  orderPaymentTermId: string;
}

/** `cash` 0 without a box removes the payment. */
export interface CashBoxBody {
  cash: string | 0;
  receiptCashDetailId?: string;
  orderHeaderId: string;
}
