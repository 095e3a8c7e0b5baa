import type { PaymentDetail, PaymentType } from '../records';

interface PaymentKind {
  noun: string;
  imageLabel: string;
  /** Tells one payment of the kind from another. */
  numberField: keyof PaymentDetail;
  /** Given where the last payment needs its picture before another may be added. */
  imageHint?: string;
}

export const PAYMENT_KINDS: Record<PaymentType, PaymentKind> = {
  pos: { noun: 'پرداخت کارتخوان', imageLabel: 'تصویر رسید', numberField: 'trackingNumber' },
  voucher: {
    noun: 'حواله',
    imageLabel: 'تصویر حواله',
    numberField: 'voucherDesc',
    imageHint: 'ابتدا تصویر حوالهٔ قبلی را پیوست کنید.',
  },
  cheque: {
    noun: 'چک',
    imageLabel: 'تصویر چک',
    numberField: 'chequeSayadi',
    imageHint: 'ابتدا تصویر چکِ قبلی را پیوست کنید.',
  },
};

/** As a number, since the server may send it as one: without its leading zeros, and rounded where it is very long. */
function numberOf(type: PaymentType, payment: Partial<PaymentDetail>): number {
  return Number(payment[PAYMENT_KINDS[type].numberField] ?? 0);
}

/** Whether a row is what the server made of what was sent. What it leaves out of the row counts as agreeing. */
export function isRecordOf(type: PaymentType, row: PaymentDetail, sent: Partial<PaymentDetail>): boolean {
  const amount = Number(row.amount ?? 0);
  return (
    (row.paymentType ?? type) === type &&
    [0, Number(sent.amount)].includes(amount) &&
    [0, numberOf(type, sent)].includes(numberOf(type, row))
  );
}
