/*
 * Prepares the changes to payments other than adding one: deleting a payment, setting the cash
 * amount, and setting or removing a deferral. Each hook gives `useChange` a key, a title, a send
 * function and the invoice's payment key as stale. The cash and deferral hooks read the header
 * before they write, and throw a business error if the figures no longer match what the user saw.
 */
import { ApiError } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { beforeSending, type ChangeHandlers, useChange } from '@/patterns';

import { saleKeys } from '../../keys';
import { readHeader } from '../queries';
import type { CashBoxBody, NesiehBody, PaymentDetail, PaymentTarget, PaymentType } from '../records';
import { cashIn, paymentsIn, remainOf } from '../rules';
import { deleteCheque, deletePos, deleteVoucher, saveCashBox, saveNesieh } from '../service';
import { PAYMENT_KINDS } from './paymentKinds';

const CASH_HAS_CHANGED = 'مبلغ نقدی این فاکتور در این فاصله تغییر کرده است؛ آن را بررسی کنید.';
const REMAIN_HAS_CHANGED = 'ماندهٔ پرداخت این فاکتور در این فاصله تغییر کرده است؛ آن را بررسی کنید.';

/**
 * The three functions are called with the same two arguments; `deletePos` takes only the payment
 * id and ignores the second.
 */
const DELETE = { pos: deletePos, voucher: deleteVoucher, cheque: deleteCheque };

export function useDeletePayment(
  type: PaymentType,
  target: PaymentTarget,
  paymentId: string,
  handlers: ChangeHandlers<void>,
) {
  return useChange(
    {
      key: [...saleKeys.payments(target.orderHeaderId), 'delete', paymentId],
      title: `حذف ${PAYMENT_KINDS[type].noun}`,
      send: () => DELETE[type](paymentId, target.orderHeaderId),
      stale: [saleKeys.payment(target.orderHeaderId)],
      corrects: () => correction<PaymentDetail>({ paymentId }, null),
      // The deletion has arrived when no row of this instalment has the id any more. An instalment
      // without rows passes too, because `every` is true for an empty list.
      hasArrived: async () =>
        paymentsIn(await readHeader(target), target.orderPaymentId).every(row => row.paymentId !== paymentId),
    },
    handlers,
  );
}

/**
 * Sets the invoice's only cash amount, so sending it twice does no harm. It refuses to replace an amount that the user
 * hasn't seen.
 */
export function useSaveCashBox(
  target: PaymentTarget,
  seenAmount: number,
  title: string,
  handlers?: ChangeHandlers<CashBoxBody>,
) {
  const { orderHeaderId } = target;

  async function send(body: CashBoxBody) {
    const held = cashIn(await beforeSending(readHeader(target)));
    // An amount equal to the one being sent is let through, so a repeat after a lost answer isn't
    // refused. If the user saw 500 and the server holds 700, sending 700 passes, but sending 900
    // is refused.
    if (held !== seenAmount && held !== Number(body.cash)) throw new ApiError('business', CASH_HAS_CHANGED);
    await saveCashBox(body);
  }

  return useChange(
    {
      key: [...saleKeys.payments(orderHeaderId), 'cashBox', title],
      title,
      send,
      stale: [saleKeys.payment(orderHeaderId)],
    },
    handlers,
  );
}

type Deferral = Pick<NesiehBody, 'dueDate' | 'dueAmount'>;

/**
 * Both fields are null to remove a deferral, and the null `dueAmount` also makes `send` skip the
 * comparison with the remainder.
 */
export const NO_DEFERRAL: Deferral = { dueDate: null, dueAmount: null };

/** Defers the remainder of an instalment, or removes the deferral. */
export function useSaveNesieh(target: PaymentTarget, title: string, handlers?: ChangeHandlers<Deferral>) {
  const { orderHeaderId, orderPaymentId } = target;

  /** Refuses if the remainder isn't what the user has seen, since a colleague may have recorded a payment. */
  async function send(deferral: Deferral) {
    const { dueAmount } = deferral;
    // With a null amount the header isn't even read. Otherwise the amount must equal the whole
    // current remainder: deferring 300 when 200 is left throws before anything is saved.
    if (dueAmount !== null && dueAmount !== remainOf(await beforeSending(readHeader(target)), orderPaymentId))
      throw new ApiError('business', REMAIN_HAS_CHANGED);
    await saveNesieh({ ...deferral, orderHeaderId, orderPaymentTermId: orderPaymentId });
  }

  return useChange(
    {
      key: [...saleKeys.payments(orderHeaderId), 'nesieh', orderPaymentId, title],
      title,
      send,
      stale: [saleKeys.payment(orderHeaderId)],
    },
    handlers,
  );
}
