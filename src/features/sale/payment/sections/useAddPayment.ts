/*
 * Adds a card-terminal, voucher or cheque payment without recording the same one twice. Before
 * sending, it compares the rows that the user has been shown with the current ones, and stops if
 * an unseen row matches the draft. To tell whether a lost request did arrive, it looks for a
 * matching row whose id wasn't known before. Both checks use `isRecordOf` and look only at the
 * target's instalment.
 */
import { useQueryClient } from '@tanstack/react-query';

import { ApiError } from '@/core/server/apiError';
import { useChange } from '@/patterns';

import { saleKeys } from '../../keys';
import type { ChequeBody } from '../cheque';
import { currentHeader, heldHeader, readHeader } from '../queries';
import type { PaymentHeader, PaymentTarget, PaymentType, PosBody, VoucherBody } from '../records';
import { paymentsIn } from '../rules';
import { addCheque, addPos, addVoucher } from '../service';
import { isRecordOf, PAYMENT_KINDS } from './paymentKinds';

interface PaymentBodies {
  pos: PosBody;
  voucher: VoucherBody;
  cheque: ChequeBody;
}

/**
 * The mapped type ties each payment type to its own body, so a voucher body can't be passed to
 * `addCheque`.
 */
const ADD: { [Type in PaymentType]: (body: PaymentBodies[Type]) => Promise<void> } = {
  pos: addPos,
  voucher: addVoucher,
  cheque: addCheque,
};

const RECORDED_UNSEEN = 'این پرداخت پیش‌تر ثبت شده است.';

/** For the draft's component: all that it sends counts as the same payment, even if the user has corrected it. */
export function useAddPayment<Type extends PaymentType>(
  type: Type,
  target: PaymentTarget,
  onSaved: () => void,
) {
  type Body = PaymentBodies[Type];
  const queryClient = useQueryClient();
  const { orderHeaderId, orderPaymentId } = target;
  const rowsIn = (header: PaymentHeader | null | undefined) => paymentsIn(header, orderPaymentId);
  const idsIn = (header: PaymentHeader | null | undefined) => rowsIn(header).map(row => row.paymentId);

  /** If a saved payment isn't shown yet, the user may think that it is lost, and enter it again. */
  async function ensureUnrecorded(body: Body) {
    // Taken before the await below, so these are the rows held when sending began, not those that
    // arrive meanwhile.
    const shownIds = idsIn(heldHeader(queryClient, target));
    const rows = rowsIn(await currentHeader(queryClient, target));
    // If `a` is shown and the header now has `a` and `b`, only `b` is compared with the body. A
    // match among the shown rows is allowed, as the user can see it and may mean a second equal
    // payment.
    if (rows.some(row => !shownIds.includes(row.paymentId) && isRecordOf(type, row, body)))
      throw new ApiError('business', RECORDED_UNSEEN);
  }

  const { run, isBusy, message } = useChange<Body, void, string[]>(
    {
      key: [...saleKeys.payments(orderHeaderId), 'add', orderPaymentId, type],
      title: `ثبت ${PAYMENT_KINDS[type].noun}`,
      // The check has to finish first: if it throws, nothing is sent.
      send: async body => {
        await ensureUnrecorded(body);
        await ADD[type](body);
      },
      stale: [saleKeys.payment(orderHeaderId)],
      // These ids become `knownIds` in `hasArrived`. Without them, an older payment with the same
      // amount and number would pass for the new one.
      noteBefore: async () => idsIn(await currentHeader(queryClient, target)),
      hasArrived: async (lost, knownIds) =>
        rowsIn(await readHeader(target)).some(
          row => !knownIds.includes(row.paymentId) && isRecordOf(type, row, lost),
        ),
      correction: 'برای اصلاح، ابتدا همان را حذف کنید.',
    },
    { onDone: onSaved },
  );
  return { save: (body: Body) => void run(body), isBusy, message };
}
