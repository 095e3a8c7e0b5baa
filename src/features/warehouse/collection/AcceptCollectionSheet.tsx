/*
 * Confirms that a requisition was collected and moves it forward. The button runs the state change
 * with stateForward true, and onDone goes to that change rather than to the sheet.
 */
import { formatCode } from '@/core/format/money';

import { ReasonSheet } from '../kit';
import { useChangeRequisitionState } from '../requisitions/changes';
import type { StepSheetProps } from '../requisitions/widgets/rowSheet';

export function AcceptCollectionSheet({ row, onDone, ...sheet }: StepSheetProps) {
  const number = formatCode(row.factorId);
  const title = `تائید جمع‌آوری ${number}`;
  // stage tells the shared hook which step of the requisition is being changed.
  const change = useChangeRequisitionState(
    { row, stage: 'collection', title, doneText: `جمع‌آوری درخواست ${number} تائید شد.` },
    { onDone },
  );

  return (
    <ReasonSheet
      {...sheet}
      title={title}
      message={`جمع‌آوری درخواست ${number} تائید می‌شود و از این فهرست به مرحله بعد می‌رود.`}
      confirmLabel="تائید جمع‌آوری"
      change={change}
      onConfirm={() => void change.run({ stateForward: true })}
      testID="sheet-collection-accept"
    />
  );
}
