import type { ReactNode } from 'react';

import { AppButton, toneColors, useTheme } from '@/design';
import { Caption, SideBySide, useTakesPress } from '@/patterns';

import { useDecideAction } from '../changes';
import { statusOf } from '../errors';
import { AnswerCard } from '../parts/AnswerCard';
import { Notice } from '../parts/Notice';
import type { ActionProposal, AssistantActionResult } from '../payloads';
import { ActionOutcome } from './ActionOutcome';
import { ProposalPreview } from './ProposalPreview';
import { useDeadline } from './useDeadline';

const STILL_WRITING = 'این پیشنهاد در حال ثبت است؛ چند ثانیه بعد دوباره تأیید کنید.';
const ASK_AGAIN = 'برای روشن شدن دوباره «تأیید» را بزنید.';

export interface ConfirmCardProps {
  confirm: ActionProposal;
  /** A later proposal has replaced this one. */
  isSuperseded?: boolean;
  /** The outcome of the decision on any copy of the card. The parent stores it. */
  result?: AssistantActionResult;
  onDecided: (actionId: string, result: AssistantActionResult) => void;
  /** A confirmation was sent, but its outcome is unknown: the service may have carried it out. */
  mayStand?: boolean;
  onDoubt: (actionId: string, mayStand: boolean) => void;
  /** The copy above the composer, which disappears after its decision. */
  isPinned?: boolean;
  /** Another button. Hidden while a decision is sent: otherwise the same thing could be proposed and written twice. */
  children?: ReactNode;
  testID: string;
}

/** Shows what the assistant will write if the user confirms, and then the outcome. */
export function ConfirmCard({
  confirm,
  isSuperseded = false,
  result,
  onDecided,
  mayStand = false,
  onDoubt,
  isPinned = false,
  children,
  testID,
}: ConfirmCardProps) {
  const theme = useTheme();
  const deadline = useDeadline(confirm.expires_at);
  const deciding = useDecideAction(confirm.action_id, { onDecided, onDoubt, isPinned });
  const refusal = statusOf(deciding.error);
  const isGone = !result && (refusal === 410 || refusal === 404);
  // The service answers a repeated confirmation even after the deadline.
  const isClosed = isGone || (!result && deadline.hasPassed && !mayStand);
  const isOpen = !result && !isClosed && !isSuperseded && !deciding.isBusy;
  const takesPress = useTakesPress(isOpen);
  const reason = deciding.message && mayStand ? `${deciding.message} ${ASK_AGAIN}` : deciding.message;
  const failure = refusal === 409 ? STILL_WRITING : reason;
  const tone =
    result?.status === 'done' ? 'success' : result?.status === 'failed' || isGone ? 'danger' : null;
  const { fg, border } = toneColors(theme, tone ?? 'info');

  return (
    <AnswerCard testID={testID} style={tone && { borderColor: border }}>
      <ProposalPreview
        preview={confirm.preview}
        isSuperseded={isSuperseded}
        isFaded={isSuperseded || isClosed || result?.status === 'cancelled'}
      />
      <Caption text={isOpen && deadline.time && `مهلت تأیید تا ${deadline.time}`} />
      <Notice
        variant="label"
        text={result ? result.message : failure}
        style={{ color: fg }}
        testID={`${testID}-notice`}
      />
      {result && <ActionOutcome result={result} testID={testID} />}
      {isOpen && (
        <SideBySide>
          <AppButton
            title="انصراف"
            variant="secondary"
            disabled={!takesPress}
            onPress={() => void deciding.run('cancel')}
            testID={`${testID}-cancel`}
          />
          <AppButton
            title="تأیید"
            disabled={!takesPress}
            onPress={() => void deciding.run('confirm')}
            testID={`${testID}-confirm`}
          />
        </SideBySide>
      )}
      {!result && !deciding.isBusy && children}
      {deciding.isSending && !result && <Notice text="در حال ثبت…" />}
    </AnswerCard>
  );
}
