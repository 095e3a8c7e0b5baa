/*
 * Asks the user to confirm one decision and sends it. The kind of the decision picks the texts,
 * and the decision itself goes both to the change hook and to its run call. When the hook reports
 * that it is done, the sheet closes.
 */
import { ReasonSheet } from '../../kit';
import { useDecide } from './changes';
import { CONFIRM_TEXT, confirmMessage, type DiscrepancyDecision } from './decisions';

interface DecisionSheetProps {
  visible: boolean;
  decision: DiscrepancyDecision;
  onClose: () => void;
  /** Called when the whole discrepancy was decided, not only a row. */
  onMasterDone?: () => void;
}

export function DecisionSheet({ visible, decision, onClose, onMasterDone }: DecisionSheetProps) {
  const texts = CONFIRM_TEXT[decision.kind];
  const change = useDecide(decision, {
    onDone() {
      onClose();
      // Only a row decision has a detailId, so after one the screen behind the sheet stays.
      if (decision.detailId === undefined) onMasterDone?.();
    },
  });

  return (
    <ReasonSheet
      {...texts}
      visible={visible}
      message={confirmMessage(decision)}
      warning={texts.isDanger ? 'این تصمیم قابل بازگشت نیست.' : undefined}
      change={change}
      onConfirm={() => void change.run(decision)}
      onClose={onClose}
      testID="sheet-discrepancy-decision"
    />
  );
}
