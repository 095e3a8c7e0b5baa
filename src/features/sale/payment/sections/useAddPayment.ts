import { hashKey, useQueryClient } from '@tanstack/react-query';
import { useId } from 'react';

import { ApiError } from '@/core/server/apiError';
import { type Doubt, useChange } from '@/patterns';

import { isRecordOf, numberOf, PAYMENT_KINDS } from './paymentKinds';
import { saleKeys } from '../../keys';
import type { ChequeBody } from '../cheque';
import { heldHeader, isHeaderOutdated, readHeader } from '../queries';
import type { PaymentTarget, PaymentType, PosBody, VoucherBody } from '../records';
import { paymentsIn } from '../rules';
import { addCheque, addPos, addVoucher } from '../service';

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

const ARRIVED_OTHERWISE = 'این پرداخت پیش‌تر با مقادیر قبلی ثبت شده است؛ برای اصلاح، ابتدا همان را حذف کنید.';
const RECORDED_UNSEEN = 'این پرداخت پیش‌تر ثبت شده است.';

/** For the component that holds the draft: whatever it sends, however often corrected, is one and the same payment. */
export function useAddPayment<Type extends PaymentType>(
  type: Type,
  target: PaymentTarget,
  onSaved: () => void,
) {
  type Try = { draftId: string; body: PaymentBodies[Type] };
  const queryClient = useQueryClient();
  const draftId = useId();
  const { orderHeaderId, orderPaymentId } = target;

  const shownIds = () =>
    paymentsIn(heldHeader(queryClient, target), orderPaymentId).map(row => row.paymentId);
  const readRows = async () => paymentsIn(await readHeader(queryClient, target), orderPaymentId);

  /** A payment that was saved but couldn't be shown yet is easily taken for lost, and typed again. */
  async function noteBefore({ body }: Try): Promise<string[]> {
    const shown = shownIds();
    if (!isHeaderOutdated(queryClient, target)) return shown;
    const rows = await readRows();
    if (rows.some(row => !shown.includes(row.paymentId) && isRecordOf(type, row, body)))
      throw new ApiError('business', RECORDED_UNSEEN);
    return rows.map(row => row.paymentId);
  }

  /**
   * A payment can't be changed, and none is removed behind the user's back. So what differs from the one that has arrived
   * is sent only as a further payment: from a new draft, under another number, with the arrived one on the screen.
   */
  async function hasArrived({ input: lost, before }: Doubt<Try, string[]>, next: Try): Promise<boolean> {
    const shown = shownIds();
    const rows = await readRows();
    const arrived = rows.find(row => !before.includes(row.paymentId) && isRecordOf(type, row, lost.body));
    if (!arrived) return false;
    if (hashKey([lost.body]) === hashKey([next.body])) return true;

    const isAnother =
      next.draftId !== lost.draftId && numberOf(type, next.body) !== numberOf(type, lost.body);
    if (isAnother && shown.includes(arrived.paymentId)) return false;
    throw new ApiError('business', ARRIVED_OTHERWISE);
  }

  const { run, isBusy, message } = useChange<Try, void, string[]>(
    {
      key: [...saleKeys.paymentEdits(orderHeaderId), 'add', orderPaymentId, type],
      title: `ثبت ${PAYMENT_KINDS[type].noun}`,
      send: ({ body }) => ADD[type](body),
      stale: [saleKeys.payment(orderHeaderId)],
      noteBefore,
      hasArrived,
    },
    { onDone: onSaved },
  );
  return { save: (body: PaymentBodies[Type]) => void run({ draftId, body }), isBusy, message };
}
