/*
 * Shows the two final buttons and turns a press into a decision, or into a message if the caller
 * does not allow one yet. Whether it is allowed is worked out by the caller; the state here only
 * records that a press was refused.
 */
import { useState } from 'react';

import { AppButton, InlineMessage } from '@/design';
import { SideBySide } from '@/patterns';

import { FINALIZE_BLOCKED, type FinalDecisionKind } from '../decisions';

interface FinalButtonsProps {
  isAllowed: boolean;
  onDecide: (kind: FinalDecisionKind) => void;
}

/** The buttons are never disabled. If rows are still undecided, a press shows a message about them. */
export function FinalButtons({ isAllowed, onDecide }: FinalButtonsProps) {
  // Not reset anywhere. The message also depends on isAllowed, so it goes away by itself once the
  // last row is decided.
  const [isTried, setIsTried] = useState(false);
  const decide = (kind: FinalDecisionKind) => (isAllowed ? onDecide(kind) : setIsTried(true));

  return (
    <>
      {isTried && !isAllowed && (
        <InlineMessage tone="warning" text={FINALIZE_BLOCKED} testID="discrepancy-blocked" />
      )}
      <SideBySide>
        <AppButton
          title="تایید نهایی"
          onPress={() => decide('approveMaster')}
          testID="btn-discrepancy-approve"
        />
        <AppButton
          title="رد نهایی"
          variant="secondary"
          onPress={() => decide('rejectMaster')}
          testID="btn-discrepancy-reject"
        />
      </SideBySide>
    </>
  );
}
