import type { PaymentDetail, PaymentType } from '../records';

interface PaymentKind {
  noun: string;
  imageLabel: string;
  /** The number that identifies a payment of this kind. */
  numberField: keyof PaymentDetail;
  /** Set if the last payment needs its picture before the next one can be added. */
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

/** The server may send the number without its leading zeros, and rounded if it is very long. */
function numberOf(type: PaymentType, payment: Partial<PaymentDetail>): number {
  return Number(payment[PAYMENT_KINDS[type].numberField] ?? 0);
}

/** Whether the row is the payment that was sent. A field that the server has left out counts as equal. */
export function isRecordOf(type: PaymentType, row: PaymentDetail, sent: Partial<PaymentDetail>): boolean {
  const amount = Number(row.amount ?? 0);
  return (
    (row.paymentType ?? type) === type &&
    [0, Number(sent.amount)].includes(amount) &&
    [0, numberOf(type, sent)].includes(numberOf(type, row))
  );
}
