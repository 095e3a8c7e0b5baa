/*
 * Sends a requisition back from collection after the user has explained why. It uses the same hook
 * and stage as accepting, but with stateForward false and a description.
 */
import { formatCode } from '@/core/format/money';

import { ReasonSheet } from '../kit';
import { useChangeRequisitionState } from '../requisitions/changes';
import { RETURN_DESCRIPTION_MAX } from '../requisitions/rules';
import type { StepSheetProps } from '../requisitions/widgets/rowSheet';

export function ReturnCollectionSheet({ row, onDone, ...sheet }: StepSheetProps) {
  const number = formatCode(row.factorId);
  const title = `برگشت از جمع‌آوری ${number}`;
  const change = useChangeRequisitionState(
    { row, stage: 'collection', title, doneText: `درخواست ${number} از جمع‌آوری برگشت.` },
    { onDone },
  );

  // The description is required and limited by RETURN_DESCRIPTION_MAX; ReasonSheet hands the text
  // to onConfirm, which sends it along with the change.
  return (
    <ReasonSheet
      {...sheet}
      title={title}
      message={`درخواست ${number} از جمع‌آوری برمی‌گردد و از این فهرست خارج می‌شود.`}
      confirmLabel="برگشت از جمع‌آوری"
      isDanger
      description={{
        label: 'توضیحات برگشت',
        max: RETURN_DESCRIPTION_MAX,
        required: true,
        requiredError: 'توضیحات برگشت را بنویسید.',
      }}
      change={change}
      onConfirm={description => void change.run({ stateForward: false, description })}
      testID="sheet-collection-return"
    />
  );
}
