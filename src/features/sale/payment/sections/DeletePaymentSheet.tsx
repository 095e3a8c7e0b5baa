/*
 * Asks for confirmation and then deletes one recorded payment, with the wording that belongs to
 * its type.
 */
import type { PaymentTarget, PaymentType } from '../records';
import { RemovalSheet } from '../RemovalSheet';
import { useDeletePayment } from './changes';
import { PAYMENT_KINDS } from './paymentKinds';

interface DeletePaymentSheetProps {
  visible: boolean;
  type: PaymentType;
  target: PaymentTarget;
  paymentId: string;
  onClose: () => void;
}

export function DeletePaymentSheet({ type, target, paymentId, ...sheet }: DeletePaymentSheetProps) {
  // The same onClose serves the user's dismissal and a finished deletion, so a failed deletion
  // leaves the sheet open with its message.
  const deletion = useDeletePayment(type, target, paymentId, { onDone: sheet.onClose });
  return (
    <RemovalSheet
      {...sheet}
      testID={`${type}-${paymentId}-confirm`}
      noun={PAYMENT_KINDS[type].noun}
      change={deletion}
      onConfirm={() => void deletion.run()}
    />
  );
}
