import { useState } from 'react';

import { errorText } from '@/core/server/apiError';
import { arrayOf } from '@/core/server/lists';

import { formOf, questionOf, type ReceiptForm, type ReceiptQuestion } from './receiptForm';
import { usePrepareReceipt } from '../changes';
import { NO_ANSWER, statusOf } from '../errors';
import type {
  ActionProposal,
  AssistantActionResult,
  ReceiptPrepareAnswer,
  VoucherReading,
} from '../payloads';

type Step =
  | { phase: 'editing'; error?: string }
  | { phase: 'question'; question: ReceiptQuestion }
  | { phase: 'confirm' | 'done'; proposal: ActionProposal }
  | { phase: 'blocked'; error: string };

type Answers = Partial<Record<ReceiptQuestion['field'], string>>;

function stepAfter(answer: ReceiptPrepareAnswer): Step {
  const { confirmation_required, action_id, expires_at, preview, complete } = answer;
  const errors = arrayOf(answer.errors);
  if (errors.length > 0) return { phase: 'editing', error: errors.join('\n') };
  if (confirmation_required && action_id && preview) {
    return { phase: 'confirm', proposal: { action_id, expires_at: expires_at ?? '', preview } };
  }
  if (complete === false) return { phase: 'question', question: questionOf(answer) };
  return { phase: 'editing', error: 'پیش‌نمایشی برای این رسید ساخته نشد.' };
}

function stepAfterFailure(failure: unknown): Step {
  const status = statusOf(failure);
  return {
    phase: status === 403 || status === 404 ? 'blocked' : 'editing',
    error: errorText(failure, NO_ANSWER),
  };
}

/** The card leaves with any result but "done", so the form has to say why nothing was registered. */
function stepAfterDecision(proposal: ActionProposal, { status, message }: AssistantActionResult): Step {
  if (status === 'done') return { phase: 'done', proposal };
  return { phase: 'editing', error: status === 'cancelled' ? undefined : message || 'ثبت رسید انجام نشد.' };
}

/** The way from a read receipt, over the service's questions, to a proposal. Answers add up from try to try. */
export function useReceiptRegistration(
  receipt: VoucherReading,
  attachmentId: string,
  getSessionId: () => string | null,
) {
  const receiptIndex = Math.max(0, receipt.index - 1);
  const preparing = usePrepareReceipt(attachmentId, receiptIndex);
  const [form, setForm] = useState(() => formOf(receipt));
  const [answers, setAnswers] = useState<Answers>({});
  const [step, setStep] = useState<Step>({ phase: 'editing' });

  async function prepare(further: Answers = {}) {
    const given = { ...answers, ...further };
    setAnswers(given);
    setStep({ phase: 'editing' });
    const outcome = await preparing.run({
      sessionId: getSessionId(),
      attachmentId,
      receiptIndex,
      number: form.number.trim(),
      date: form.date.trim(),
      amountRial: form.amount,
      ...given,
    });
    setStep(outcome.isDone ? stepAfter(outcome.result) : stepAfterFailure(outcome.error));
  }

  return {
    form,
    step,
    isBusy: preparing.isBusy,
    edit: (change: Partial<ReceiptForm>) => setForm(last => ({ ...last, ...change })),
    prepare,
    editAgain: () => setStep({ phase: 'editing' }),
    settle: (proposal: ActionProposal, result: AssistantActionResult) =>
      setStep(stepAfterDecision(proposal, result)),
  };
}
