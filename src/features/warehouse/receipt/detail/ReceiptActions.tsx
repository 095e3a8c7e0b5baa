/*
 * Shows the buttons for a bill that awaits its permanent receipt. Printing starts right here,
 * while the other steps are only reported through `onAsk`, so that the caller can ask for
 * confirmation first.
 */
import { AppButton } from '@/design';

import { ButtonBlock, ButtonRow } from '../../kit';
import { usePrintRequisitions } from '../../requisitions/prints';
import { isInitialStock, type RequisitionRow } from '../../requisitions/rules';

export type ReceiptStep = 'receipt' | 'return' | 'cancel';

interface ReceiptActionsProps {
  row: RequisitionRow;
  /** The receipt waits until the changed quantities are saved. */
  isWaiting: boolean;
  onAsk: (step: ReceiptStep) => void;
}

export function ReceiptActions({ row, isWaiting, onAsk }: ReceiptActionsProps) {
  const print = usePrintRequisitions('inv_multiRequisition');
  // While the receipt waits, its button shows as loading and the return and cancel buttons are
  // disabled, so no other step can be asked for in between. Printing stays possible. Cancelling is
  // offered only for initial stock.
  return (
    <ButtonBlock>
      <AppButton
        title="رسید دائم"
        loading={isWaiting}
        onPress={() => onAsk('receipt')}
        testID="btn-permanent-receipt"
      />
      <ButtonRow>
        <AppButton
          title="چاپ"
          variant="secondary"
          loading={print.isBusy}
          onPress={() => void print.run([row.requisitionHeaderId])}
          testID="btn-permanent-print"
        />
        <AppButton
          title="برگشت از رسید دائم"
          variant="secondary"
          disabled={isWaiting}
          onPress={() => onAsk('return')}
          testID="btn-permanent-return"
        />
      </ButtonRow>
      {isInitialStock(row) && (
        <AppButton
          title="لغو رسید"
          variant="danger"
          disabled={isWaiting}
          onPress={() => onAsk('cancel')}
          testID="btn-permanent-cancel"
        />
      )}
    </ButtonBlock>
  );
}
