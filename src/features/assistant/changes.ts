import { useChange } from '@/patterns';

import { NO_ANSWER } from './errors';
import type { AssistantActionResult } from './payloads';
import { assistantKeys } from './queries';
import { decideAction, type Decision, prepareReceipt } from './service';

/** The cards say themselves how it ended. */
const NO_TOAST = () => null;

/**
 * One for all copies of a proposal's card. The service carries out a proposal once and answers a repetition with the
 * same result, so a try whose answer got lost needs no look before the next.
 */
export function useDecideAction(actionId: string, onDecided: (result: AssistantActionResult) => void) {
  return useChange({
    key: [...assistantKeys.all, 'decide', actionId],
    title: 'ثبت تصمیم دربارهٔ پیشنهاد دستیار',
    // Not by `onDone`: the conversation must hear of it even when the card has left the screen.
    send: (decision: Decision) => decideAction(actionId, decision).then(onDecided),
    stale: decision => (decision === 'confirm' ? [assistantKeys.welcomes] : []),
    doneText: NO_TOAST,
    failureText: NO_ANSWER,
  });
}

export function usePrepareReceipt(attachmentId: string, receiptIndex: number) {
  return useChange({
    key: [...assistantKeys.all, 'prepareReceipt', attachmentId, receiptIndex],
    title: 'آماده‌سازی رسید دریافت',
    send: prepareReceipt,
    doneText: NO_TOAST,
    failureText: NO_ANSWER,
  });
}
