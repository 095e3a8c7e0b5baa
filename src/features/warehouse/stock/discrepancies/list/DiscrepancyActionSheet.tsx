/*
 * Offers the actions for one discrepancy of the list: open its detail, or decide it as a whole. A
 * decision is not sent from here but handed to onDecide, and the list screen then asks for
 * confirmation.
 */
import { type ActionGroup, ActionSheet } from '../../../kit';
import type { DiscrepancyDecision, FinalDecisionKind } from '../decisions';
import { canFinalize, type DiscrepancyMaster, kindText } from '../rules';

interface DiscrepancyActionSheetProps {
  visible: boolean;
  master: DiscrepancyMaster;
  onOpen: () => void;
  onDecide: (decision: DiscrepancyDecision) => void;
  onClose: () => void;
}

export function DiscrepancyActionSheet({ master, onOpen, onDecide, ...sheet }: DiscrepancyActionSheetProps) {
  const label = kindText(master);
  // Returns the press handler, so calling it while the actions are built does not decide anything
  // yet.
  const decide = (kind: FinalDecisionKind) => () =>
    onDecide({ kind, label, masterId: master.discrepancyId, discrepancyKind: master.discrepancyKind });
  // Shown only if canFinalize accepts the master. No rows are loaded here, so it has to judge by
  // the master alone.
  const decisions: ActionGroup['actions'] = [
    {
      key: 'approve',
      label: 'تایید نهایی',
      icon: 'check-decagram-outline',
      onPress: decide('approveMaster'),
    },
    { key: 'reject', label: 'رد نهایی', icon: 'cancel', danger: true, onPress: decide('rejectMaster') },
  ];

  return (
    <ActionSheet
      {...sheet}
      title={label}
      groups={[
        {
          title: 'مشاهده',
          actions: [{ key: 'detail', label: 'جزئیات', icon: 'eye-outline', onPress: onOpen }],
        },
        { title: 'عملیات', actions: canFinalize(master) ? decisions : [] },
      ]}
      testID="sheet-discrepancy-actions"
    />
  );
}
