/*
 * Carries out the payment requests against the sample books: cash, card terminal, transfer,
 * cheque, deletion, deferral and receipt picture. The requests that add a payment find their part
 * with openPart, which also insists on a proforma, and then end in take. That records the payment
 * in the payment book and links it to the part. Deletion and pictures start from a payment id and
 * go through paymentBy, which makes the same proforma check.
 */
import { type DevFixtureForm, DevFixtureRefusal, refuse } from '@/core/server/devFixtures';
import { bankAccounts } from '@/features/sampleBusiness/bankAccounts';
import { banks } from '@/features/sampleBusiness/banks';
import { sampleId } from '@/features/sampleBusiness/ids';
import { allCheques, chequeOf } from '@/features/sampleBusiness/living/chequeBook';
import { orderOf } from '@/features/sampleBusiness/living/orderBook';
import {
  allPayments,
  dropPayment,
  type LivingPayment,
  takePayment,
} from '@/features/sampleBusiness/living/paymentBook';

import type { ChequeBody } from '../cheque';
import type { CashBoxBody, NesiehBody, PaymentDetail, PosBody, VoucherBody } from '../records';
import { isNesiehDayAllowed } from '../rules';
import { NESIEH_MAX_DAYS } from './header';
import { openPart, type Part, payable, paymentsIn, plans } from './plans';

export const TERMINALS = [
  {
    detailId: sampleId('account', 9_201),
    detailName: 'کارتخوان فروشگاه',
    terminalNo: '40211587',
    isActive: true,
  },
  {
    detailId: sampleId('account', 9_202),
    detailName: 'کارتخوان سیار',
    terminalNo: '40219904',
    isActive: false,
  },
];

/**
 * What differs by method; take itself adds the order and the amount.
 */
type Taken = Pick<LivingPayment, 'method'> & Partial<Pick<LivingPayment, 'number' | 'bankName' | 'dueDate'>>;

function take(
  part: Part,
  amountText: string,
  taken: Taken,
  details: Partial<PaymentDetail> = {},
): LivingPayment {
  const amount = Number(amountText);
  // Written as a negated comparison so that NaN is refused too: for the text "abc", `amount <= 0`
  // would be false and let it through.
  if (!(amount > 0)) refuse('مبلغ باید بیشتر از صفر باشد.');
  const payment = takePayment({ order: part.order, amount, ...taken });
  // This entry is what ties the payment to its part. Without it, paymentsIn would leave the
  // payment out and the part's remainder wouldn't go down.
  part.entries.set(payment, details);
  return payment;
}

export function takeCash({ orderHeaderId, cash }: CashBoxBody): void {
  const cashPart = plans()
    .get(orderOf(orderHeaderId))
    ?.parts.find(({ period }) => period === 0);
  // Looks the part up again by its id, because openPart also checks that the order may still be
  // changed.
  const part = openPart(cashPart?.orderPaymentId ?? '');
  // A new cash amount replaces the old one instead of adding to it: with 500 saved, sending 700
  // leaves a single payment of 700. Sending null or 0 just removes the saved cash.
  paymentsIn(part)
    .filter(({ method }) => method === 'cash')
    .forEach(dropPayment);
  if (cash && Number(cash) > 0) take(part, cash, { method: 'cash' });
}

export function takePos({ orderPaymentTermId, amount, trackingNumber, detailId }: PosBody): void {
  // Being listed isn't enough: the second terminal above is inactive, so a payment through it is
  // refused.
  if (!TERMINALS.some(terminal => terminal.detailId === detailId && terminal.isActive))
    refuse('این کارتخوان فعال نیست.');
  const taken = { method: 'pos', number: trackingNumber, bankName: bankAccounts[0].bankName } as const;
  take(openPart(orderPaymentTermId), amount, taken, { trackingNumber, posPaymentDetailId: detailId });
}

export function takeVoucher({
  orderPaymentTermId,
  amount,
  voucherDesc,
  ownerBankDetailId,
}: VoucherBody): void {
  const { bankName, sheba, cardNo, accountNo } =
    bankAccounts.find(({ detailId }) => detailId === ownerBankDetailId) ?? refuse('حساب بانکی معتبر نیست.');
  const taken = { method: 'voucher', number: voucherDesc, bankName } as const;
  take(openPart(orderPaymentTermId), amount, taken, { voucherDesc, sheba, cardNo, accountNo });
}

export function takeCheque({ orderPaymentTermId, amount, ...body }: ChequeBody): void {
  const part = openPart(orderPaymentTermId);
  const { chequeSeries: series, chequeSayadi: sayadi, branchName, branchCode } = body;
  const { bankName } =
    banks.find(({ bankNameId }) => bankNameId === body.bankNameId) ?? refuse('بانک معتبر نیست.');
  // The number must be new among all cheques in the book, not just those of this order. The checks
  // stand before take, so a refused cheque leaves no payment behind.
  if (allCheques().some(cheque => cheque.sayadi === sayadi)) refuse('چکی با این شماره صیادی ثبت شده است.');
  // A cheque sent without a date falls due on the part's own due day, as for a credit month, whose
  // form is shown without a date field.
  const taken = {
    method: 'cheque',
    number: body.chequeSerial,
    bankName,
    dueDate: body.chequeDateTime ?? part.dueDay,
  } as const;
  // The payment must be recorded first, since the cheque is looked up from it; the remaining
  // fields are then written onto that cheque in place.
  Object.assign(chequeOf(take(part, amount, taken, body)), { series, sayadi, branchName, branchCode });
}

function paymentBy(paymentId: string): LivingPayment {
  const payment = allPayments().find(each => each.paymentId === paymentId);
  if (!payment) throw new DevFixtureRefusal(404);
  // Once the order has left the proforma state, its payments can be neither deleted nor given a
  // picture.
  payable(payment.order);
  return payment;
}

export function giveBack(paymentId: string): void {
  dropPayment(paymentBy(paymentId));
}

export function defer({ orderPaymentTermId, dueDate }: NesiehBody): void {
  const part = openPart(orderPaymentTermId);
  // The day limit holds for the cash part only. With a limit of 3, the 10th of a month allows the
  // 10th to the 13th. A null date skips the check, because it withdraws the deferral.
  if (dueDate && part.period === 0 && !isNesiehDayAllowed(dueDate, NESIEH_MAX_DAYS))
    refuse('تاریخ بازپرداخت مجاز نیست.');
  // Leaves the unpaid amount as it is. The header passes this date on as `dueDate`, and that alone
  // makes effectiveRemain count the part as settled.
  part.deferredUntil = dueDate;
}

export function attach({ fields, files: [file] }: DevFixtureForm): string {
  if (!file?.type.startsWith('image/') || !file.fileName.startsWith('receipt.'))
    refuse('فایل تصویر ارسال نشده است.');
  const payment = paymentBy(fields.id);
  const [front = '', ...back] = payment.imagePaths;
  // Slot 2 replaces whatever follows the front picture, and any other slot replaces the front and
  // keeps the rest: ['a', 'b'] becomes ['a', 'c'] or ['c', 'b']. The default for `front` keeps a
  // second picture in second place even if it arrives first.
  payment.imagePaths = fields.slot === '2' ? [front, file.imagePath] : [file.imagePath, ...back];
  return file.imagePath;
}
