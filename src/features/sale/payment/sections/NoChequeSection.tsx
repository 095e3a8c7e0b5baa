/*
 * Offers one button for a credit month: it either records the remainder as left without a cheque
 * or takes that back. The month's dueDate decides which of the two is shown, so the button
 * switches when the month's data changes, not when it is pressed.
 */
import { rialText } from '@/core/format/money';
import { AppButton, AppText } from '@/design';
import { useTakesPress } from '@/patterns';

import type { Instalment, PaymentTarget } from '../records';
import { NO_DEFERRAL, useSaveNesieh } from './changes';

interface NoChequeSectionProps {
  target: PaymentTarget;
  month: Instalment;
}

/** Leaves a credit month's remainder on the customer's account, without a cheque. */
export function NoChequeSection({ target, month }: NoChequeSectionProps) {
  // There is no room for a message here, so failures of both changes go to a toast.
  const saving = useSaveNesieh(target, 'ثبت بدون چک', { failureAs: 'toast' });
  const removal = useSaveNesieh(target, 'حذف بدون چک', { failureAs: 'toast' });
  // The month's own payment date is sent as the due date, together with the whole remainder.
  const { orderPaymentId, remain, paymentDateMiladi } = month;
  // Each button appears where the user has just pressed the other one.
  const canSave = useTakesPress(!month.dueDate);
  // Guards the opposite case of canSave, so exactly one of the two conditions holds at a time.
  const canRemove = useTakesPress(!!month.dueDate);

  return (
    <>
      <AppText variant="label">مبلغ بدون چک: {rialText(remain)}</AppText>
      {month.dueDate ? (
        <AppButton
          testID={`btn-no-cheque-delete-${orderPaymentId}`}
          title="حذف بدون چک"
          variant="secondary"
          disabled={!canRemove}
          loading={removal.isBusy}
          onPress={() => void removal.run(NO_DEFERRAL)}
        />
      ) : (
        <AppButton
          testID={`btn-no-cheque-${orderPaymentId}`}
          title="ثبت بدون چک"
          variant="secondary"
          disabled={remain === 0 || !canSave}
          loading={saving.isBusy}
          onPress={() => void saving.run({ dueDate: paymentDateMiladi ?? null, dueAmount: remain })}
        />
      )}
    </>
  );
}
