/*
 * Asks for a reason and sends the bill back from its permanent receipt. The reason is required, so
 * `ReasonSheet` confirms only with a trimmed text that isn't empty.
 */
import { ReasonSheet } from '../../kit';
import { useChangeRequisitionState } from '../../requisitions/changes';
import { RETURN_DESCRIPTION_MAX } from '../../requisitions/rules';
import type { StepSheetProps } from '../../requisitions/widgets/rowSheet';
import { returnConfirmText } from '../rules';

const TITLE = 'برگشت از رسید دائم';

export function ReturnReceiptSheet({ row, onDone, ...sheet }: StepSheetProps) {
  // The stage is the same as for registering the receipt. What makes this a return is
  // `stateForward: false` in the body sent below.
  const change = useChangeRequisitionState(
    { row, stage: 'permanent', title: TITLE, doneText: `${TITLE} ثبت شد.` },
    { onDone },
  );
  return (
    <ReasonSheet
      {...sheet}
      title={TITLE}
      message={returnConfirmText(row, 'رسید دائم')}
      confirmLabel={TITLE}
      isDanger
      description={{ label: 'توضیحات برگشت', max: RETURN_DESCRIPTION_MAX, required: true }}
      change={change}
      onConfirm={description => void change.run({ description, stateForward: false })}
      testID="sheet-permanent-return"
    />
  );
}
