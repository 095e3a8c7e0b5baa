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
