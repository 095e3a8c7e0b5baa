/*
 * Confirms the temporary receipt of one bill, with a description that starts from the row's own
 * and is sent along with the move to the next stage.
 */
import { ReasonSheet } from '../../kit';
import { useChangeRequisitionState } from '../../requisitions/changes';
import { DESCRIPTION_MAX } from '../../requisitions/rules';
import type { StepSheetProps } from '../../requisitions/widgets/rowSheet';
import { temporaryConfirmText } from '../rules';

const TITLE = 'رسید موقت';

export function TemporaryReceiptSheet({ row, onDone, ...sheet }: StepSheetProps) {
  // Before sending, the stage 'bill' has the row looked up again by its billOfLanding, so the row
  // must carry that number.
  const change = useChangeRequisitionState(
    { row, stage: 'bill', title: TITLE, doneText: 'رسید موقت ثبت شد.' },
    { onDone },
  );
  return (
    <ReasonSheet
      {...sheet}
      title={TITLE}
      message={temporaryConfirmText(row)}
      confirmLabel={TITLE}
      description={{ label: 'توضیحات', max: DESCRIPTION_MAX, initial: row.description ?? '' }}
      change={change}
      onConfirm={description => void change.run({ description, stateForward: true })}
      testID="sheet-receipt-temporary"
    />
  );
}
