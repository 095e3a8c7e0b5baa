import { type ReactNode, useState } from 'react';

import { AppButton, toneColors, useTheme } from '@/design';
import { Caption, SideBySide } from '@/patterns';

import { ActionOutcome } from './ActionOutcome';
import { ProposalPreview } from './ProposalPreview';
import { useDeadline } from './useDeadline';
import { useDecideAction } from '../changes';
import { statusOf } from '../errors';
import { AnswerCard } from '../parts/AnswerCard';
import { Notice } from '../parts/Notice';
import type { ActionProposal, AssistantActionResult } from '../payloads';

const STILL_WRITING = 'این پیشنهاد در حال ثبت است؛ چند ثانیه بعد دوباره تأیید کنید.';

interface ConfirmCardProps {
  confirm: ActionProposal;
  /** A later proposal has taken its place. */
  isSuperseded?: boolean;
  /** The decision that the conversation holds, taken on whichever copy of the card. */
  resolved?: AssistantActionResult;
  onDecided: (actionId: string, result: AssistantActionResult) => void;
  /** A further way out. It goes while a decision is on its way, or the same thing could be proposed and written twice. */
  children?: ReactNode;
  testID: string;
}

/** What the assistant will write once the user confirms it, and afterwards what came of it. */
export function ConfirmCard({
  confirm,
  isSuperseded = false,
  resolved,
  onDecided,
  children,
  testID,
}: ConfirmCardProps) {
  const theme = useTheme();
  const [ownResult, setOwnResult] = useState<AssistantActionResult>();
  const deadline = useDeadline(confirm.expires_at);
  const deciding = useDecideAction(confirm.action_id, answer => {
    setOwnResult(answer);
    onDecided(confirm.action_id, answer);
  });

  const result = resolved ?? ownResult;
  const refusal = statusOf(deciding.error);
  const isGone = !result && (refusal === 410 || refusal === 404);
  const isClosed = isGone || (!result && deadline.hasPassed);
  const isOpen = !result && !isClosed && !isSuperseded && !deciding.isBusy;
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
        text={result ? result.message : refusal === 409 ? STILL_WRITING : deciding.message}
        style={{ color: fg }}
        testID={`${testID}-notice`}
      />
      {result && <ActionOutcome result={result} testID={testID} />}
      {isOpen && (
        <SideBySide>
          <AppButton
            title="انصراف"
            variant="secondary"
            onPress={() => void deciding.run('cancel')}
            testID={`${testID}-cancel`}
          />
          <AppButton
            title="تأیید"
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
