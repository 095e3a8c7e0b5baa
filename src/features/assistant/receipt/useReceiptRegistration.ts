/*
 * Takes a receipt from form to registration. `prepare` sends the form with the answers so far, and
 * the reply decides the next step: the form with an error, a question, a proposal to confirm, or a
 * block. `settle` takes the decision on a proposal. The state is kept outside the card under the
 * attachment and receipt index, so updates go through `change` and apply to the latest kept state.
 */
import { parseAmount } from '@/core/format/numberInput';
import { errorText } from '@/core/server/apiError';
import { arrayOf } from '@/core/server/lists';

import { usePrepareReceipt } from '../changes';
import { NO_ANSWER, statusOf } from '../errors';
import type {
  ActionProposal,
  AssistantActionResult,
  ReceiptPrepareAnswer,
  VoucherReading,
} from '../payloads';
import { type Registration, type RegistrationStep, useKeptRegistration } from './KeptRegistrations';
import { formOf, questionOf, type ReceiptForm } from './receiptForm';

function stepAfter(answer: ReceiptPrepareAnswer): RegistrationStep {
  const { confirmation_required, action_id, expires_at, preview, complete } = answer;
  const errors = arrayOf(answer.errors);
  // Errors win even if the answer also carries a proposal.
  if (errors.length > 0) return { phase: 'editing', error: errors.join('\n') };
  if (confirmation_required && action_id && preview) {
    return { phase: 'confirm', proposal: { action_id, expires_at: expires_at ?? '', preview } };
  }
  // Only an explicit false leads to a question; an answer that says nothing about it ends in the
  // error below.
  if (complete === false) return { phase: 'question', question: questionOf(answer) };
  return { phase: 'editing', error: 'پیش‌نمایشی برای این رسید ساخته نشد.' };
}

function stepAfterFailure(failure: unknown): RegistrationStep {
  // 403 and 404 take the form away, while other failures leave it open for another try.
  const status = statusOf(failure);
  return {
    phase: status === 403 || status === 404 ? 'blocked' : 'editing',
    error: errorText(failure, NO_ANSWER),
  };
}

/** After a failure the card disappears, so the form has to show the reason. */
function stepAfterDecision(proposal: ActionProposal, result: AssistantActionResult): RegistrationStep {
  if (result.status === 'done') return { phase: 'confirm', proposal, result };
  return { phase: 'editing', error: result.message || 'ثبت رسید انجام نشد.' };
}

/** Turns a receipt into a proposal. Answers to the service's questions are kept until the proposal is cancelled. */
export function useReceiptRegistration(
  receipt: VoucherReading,
  attachmentId: string,
  getSessionId: () => string | null,
) {
  // The reading counts from 1 and the request from 0, so index 2 becomes 1; an index of 0 stays 0.
  const receiptIndex = Math.max(0, receipt.index - 1);
  const preparing = usePrepareReceipt(attachmentId, receiptIndex);
  const [{ form, answers, step, doubts }, change] = useKeptRegistration(`${attachmentId} ${receiptIndex}`, {
    form: formOf(receipt),
    answers: {},
    step: { phase: 'editing' },
    doubts: {},
  });
  const goTo = (next: RegistrationStep) => change(() => ({ step: next }));
  /** Drops the answers: otherwise a wrongly chosen customer would stay. */
  const editAgain = () => change(() => ({ answers: {}, step: { phase: 'editing' } }));

  async function prepare(further: Registration['answers'] = {}) {
    // Merged here because `answers` is the value of this render and wouldn't yet hold the new
    // answer when the request is sent.
    const given = { ...answers, ...further };
    // Also removes the last question or error while the request runs.
    change(() => ({ answers: given, step: { phase: 'editing' } }));
    const outcome = await preparing.run({
      sessionId: getSessionId(),
      attachmentId,
      receiptIndex,
      number: form.number.trim(),
      date: form.date.trim(),
      amountRial: String(parseAmount(form.amount).value ?? ''),
      ...given,
    });
    goTo(outcome.isDone ? stepAfter(outcome.result) : stepAfterFailure(outcome.error));
  }

  return {
    form,
    step,
    doubts,
    mayBeRegistered: Object.values(doubts).some(Boolean),
    isBusy: preparing.isBusy,
    edit: (typed: Partial<ReceiptForm>) => change(last => ({ form: { ...last.form, ...typed } })),
    prepare,
    editAgain,
    // Doubts are kept per action id and survive `editAgain`, which is how the form can still warn
    // about an earlier proposal.
    noteDoubt: (actionId: string, mayStand: boolean) =>
      change(last => ({ doubts: { ...last.doubts, [actionId]: mayStand } })),
    // Cancelling drops the answers; a decision that failed keeps them for the next try.
    settle: (proposal: ActionProposal, result: AssistantActionResult) =>
      result.status === 'cancelled' ? editAgain() : goTo(stepAfterDecision(proposal, result)),
  };
}
