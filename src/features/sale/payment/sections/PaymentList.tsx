/*
 * Provides the frame that the sections of the different payment kinds share: saved rows, a draft,
 * an add button and a deletion sheet. The caller supplies the facts of a row and the draft's
 * content. The draft reports back through the callbacks in DraftEnds, and a press on a row's
 * delete action opens the sheet for that payment.
 */
import { type ReactNode, useState } from 'react';

import { AppButton, AppText } from '@/design';
import { type Fact, SheetSlot } from '@/patterns';

import type { PaymentDetail, PaymentTarget, PaymentType } from '../records';
import { canAddRow } from '../rules';
import { DeletePaymentSheet } from './DeletePaymentSheet';
import { PAYMENT_KINDS } from './paymentKinds';
import { SavedRow } from './SavedRow';

export interface ListSectionProps {
  target: PaymentTarget;
  /** The amount that is still unpaid, in Rial. */
  remain: number;
  payments: readonly PaymentDetail[];
}

export interface DraftEnds {
  onSaved: () => void;
  /** Missing if the section shows nothing but the draft. */
  onDiscard?: () => void;
}

interface PaymentListProps extends ListSectionProps {
  type: PaymentType;
  /** The facts besides the amount, which every payment shows. */
  factsOf: (payment: PaymentDetail) => (Fact | false)[];
  renderDraft: (ends: DraftEnds) => ReactNode;
  addTestID: string;
}

/** The recorded payments of one kind, and at most one draft. The draft is lost when the card is closed. */
export function PaymentList({
  type,
  target,
  remain,
  payments,
  factsOf,
  renderDraft,
  addTestID,
}: PaymentListProps) {
  // Evaluated only on mount: with no payments the draft is open from the start. Deleting the last
  // payment later doesn't open it; the add button does.
  const [isDraftOpen, setIsDraftOpen] = useState(payments.length === 0);
  // One sheet serves all rows. Null means that no deletion is being asked for.
  const [doomedId, setDoomedId] = useState<string | null>(null);
  // The hint has two uses: its presence is passed to canAddRow as a flag, and its text explains a
  // disabled add button while an amount is still unpaid and no draft is open.
  const { noun, imageHint } = PAYMENT_KINDS[type];
  const canAdd = canAddRow(isDraftOpen, remain, payments, !!imageHint);
  // Ends the draft after a save as well as on discard. Discarding is offered only if there are
  // saved rows to return to.
  const closeDraft = () => setIsDraftOpen(false);

  return (
    <>
      {payments.map(payment => (
        <SavedRow
          key={payment.paymentId}
          type={type}
          orderHeaderId={target.orderHeaderId}
          payment={payment}
          facts={factsOf(payment)}
          onDelete={() => setDoomedId(payment.paymentId)}
        />
      ))}
      {isDraftOpen &&
        renderDraft({ onSaved: closeDraft, onDiscard: payments.length > 0 ? closeDraft : undefined })}
      <AppButton
        testID={addTestID}
        title={`افزودن ${noun}`}
        variant="secondary"
        disabled={!canAdd}
        onPress={() => setIsDraftOpen(true)}
      />
      {!canAdd && !isDraftOpen && remain > 0 && (
        <AppText variant="caption" tone="muted">
          {imageHint}
        </AppText>
      )}
      <SheetSlot sheet={doomedId}>
        {(paymentId, visible) => (
          <DeletePaymentSheet
            visible={visible}
            type={type}
            target={target}
            paymentId={paymentId}
            onClose={() => setDoomedId(null)}
          />
        )}
      </SheetSlot>
    </>
  );
}
