import { hashKey, type QueryClient, useQueryClient } from '@tanstack/react-query';

import { ApiError } from '@/core/server/apiError';
import { textOf } from '@/core/server/records';
import { type ChangeHandlers, type Doubt, useChange } from '@/patterns';

import { PAYMENT_KINDS } from './paymentKinds';
import { saleKeys } from '../../keys';
import type { ChequeBody } from '../cheque';
import { heldHeader, readHeader } from '../queries';
import type {
  CashBoxBody,
  NesiehBody,
  PaymentDetail,
  PaymentHeader,
  PaymentTarget,
  PaymentType,
  PosBody,
  VoucherBody,
} from '../records';
import { deferredUntil, instalmentOf } from '../rules';
import {
  addCheque,
  addPos,
  addVoucher,
  deleteCheque,
  deletePos,
  deleteVoucher,
  saveCashBox,
  saveNesieh,
} from '../service';

interface PaymentBodies {
  pos: PosBody;
  voucher: VoucherBody;
  cheque: ChequeBody;
}

const ADD: { [Type in PaymentType]: (body: PaymentBodies[Type]) => Promise<void> } = {
  pos: addPos,
  voucher: addVoucher,
  cheque: addCheque,
};
const DELETE = { pos: deletePos, voucher: deleteVoucher, cheque: deleteCheque };

const ARRIVED_OTHERWISE = 'این پرداخت پیش‌تر با مقادیر قبلی ثبت شده است؛ برای اصلاح، ابتدا همان را حذف کنید.';

function idsIn(header: PaymentHeader | null | undefined, { orderPaymentId }: PaymentTarget): string[] {
  return instalmentOf(header, orderPaymentId)?.paymentDetailList.map(({ paymentId }) => paymentId) ?? [];
}

export function useAddPayment<Type extends PaymentType>(
  type: Type,
  target: PaymentTarget,
  handlers: ChangeHandlers<PaymentBodies[Type]>,
) {
  const queryClient = useQueryClient();
  return useChange<PaymentBodies[Type], void, string[]>(
    {
      key: ['sale', 'addPayment', target.orderPaymentId, type],
      title: `ثبت ${PAYMENT_KINDS[type].noun}`,
      send: ADD[type],
      stale: [saleKeys.payment(target.orderHeaderId)],
      noteBefore: () => idsIn(heldHeader(queryClient, target), target),
      hasArrived: (doubt, body) => hasPaymentArrived(queryClient, type, target, doubt, body),
    },
    handlers,
  );
}

/**
 * A payment can't be changed, and none is removed behind the user's back. So a draft that differs from the one that has
 * arrived is sent only as a further payment: under another number, by a user who has the arrived one before their eyes.
 */
async function hasPaymentArrived<Body extends Partial<Omit<PaymentDetail, 'paymentId'>>>(
  queryClient: QueryClient,
  type: PaymentType,
  target: PaymentTarget,
  { input: lost, before }: Doubt<Body, string[]>,
  body: Body,
): Promise<boolean> {
  const { numberField } = PAYMENT_KINDS[type];
  // The server may send a number as one, without its leading zeros.
  const numberOf = (payment: Partial<PaymentDetail>) => textOf(payment[numberField]).replace(/^0+/, '');
  const shown = idsIn(heldHeader(queryClient, target), target);
  const rows = instalmentOf(await readHeader(queryClient, target), target.orderPaymentId)?.paymentDetailList;
  const arrived = rows?.find(
    row =>
      !before.includes(row.paymentId) &&
      numberOf(row) === numberOf(lost) &&
      Number(row.amount) === Number(lost.amount),
  );

  if (!arrived) return false;
  if (hashKey([lost]) === hashKey([body])) return true;
  if (numberOf(body) !== numberOf(lost) && shown.includes(arrived.paymentId)) return false;
  throw new ApiError('business', ARRIVED_OTHERWISE);
}

export function useDeletePayment(
  type: PaymentType,
  target: PaymentTarget,
  paymentId: string,
  handlers: ChangeHandlers<void>,
) {
  const queryClient = useQueryClient();
  return useChange(
    {
      key: ['sale', 'deletePayment', paymentId],
      title: `حذف ${PAYMENT_KINDS[type].noun}`,
      send: () => DELETE[type](paymentId, target.orderHeaderId),
      stale: [saleKeys.payment(target.orderHeaderId)],
      hasArrived: async () => !idsIn(await readHeader(queryClient, target), target).includes(paymentId),
    },
    handlers,
  );
}

/** It sets the invoice's one cash amount, so a repetition adds nothing. */
export function useSaveCashBox(
  { orderHeaderId }: PaymentTarget,
  title: string,
  handlers?: ChangeHandlers<CashBoxBody>,
) {
  return useChange(
    {
      key: ['sale', 'cashBox', orderHeaderId, title],
      title,
      send: saveCashBox,
      stale: [saleKeys.payment(orderHeaderId)],
    },
    handlers,
  );
}

export type Deferral = Pick<NesiehBody, 'dueDate' | 'dueAmount'>;

export const NO_DEFERRAL: Deferral = { dueDate: null, dueAmount: null };

/** Defers what remains of an instalment, or takes that back. */
export function useSaveNesieh(target: PaymentTarget, title: string, handlers?: ChangeHandlers<Deferral>) {
  const queryClient = useQueryClient();
  const { orderHeaderId, orderPaymentId } = target;
  return useChange<Deferral>(
    {
      key: ['sale', 'nesieh', orderPaymentId, title],
      title,
      send: deferral => saveNesieh({ ...deferral, orderHeaderId, orderPaymentTermId: orderPaymentId }),
      stale: [saleKeys.payment(orderHeaderId)],
      hasArrived: async (doubt, deferral) =>
        hashKey([doubt.input]) === hashKey([deferral]) &&
        !!deferredUntil(await readHeader(queryClient, target), orderPaymentId) ===
          (deferral.dueAmount !== null),
    },
    handlers,
  );
}
