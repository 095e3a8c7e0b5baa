import { useNavigation } from 'expo-router';
import { useEffect, useRef } from 'react';

import { isUncertain } from '@/core/server/apiError';
import { showToast } from '@/design';
import { useChange } from '@/patterns';

import { NO_ANSWER, statusOf } from './errors';
import type { AssistantActionResult } from './payloads';
import { assistantKeys } from './queries';
import { decideAction, type Decision, prepareReceipt, type ReceiptRequest } from './service';

/** The cards themselves show the outcome. */
const NO_TOAST = () => null;

/** For a result that no card shows: a pinned card disappears with its decision, or the user has left the screen. */
function tellWithoutCard({ status, message }: AssistantActionResult): void {
  if (status === 'failed') showToast(message || 'پیشنهاد دستیار ثبت نشد.', 'danger');
  else if (status === 'done' || message) showToast(message || 'پیشنهاد دستیار ثبت شد.');
}

interface DecisionListeners {
  onDecided: (actionId: string, result: AssistantActionResult) => void;
  /** Called with true when a confirmation is sent, and with false once its outcome is known. */
  onDoubt: (actionId: string, mayStand: boolean) => void;
  isPinned: boolean;
}

/**
 * All copies of a proposal's card share one decision. The service carries out a proposal only once and answers a
 * repeated request with the same result, so `hasArrived` isn't needed.
 */
export function useDecideAction(actionId: string, { onDecided, onDoubt, isPinned }: DecisionListeners) {
  const navigation = useNavigation();
  const isCardShown = useRef(false);
  useEffect(() => {
    isCardShown.current = true;
    return () => void (isCardShown.current = false);
  }, []);

  // Calls `onDecided` itself, since `onDone` isn't called once the card has left the screen.
  async function decide(decision: Decision) {
    if (decision === 'confirm') onDoubt(actionId, true);
    const result = await decideAction(actionId, decision).catch(error => {
      const mayStand = isUncertain(error) || statusOf(error) === 409;
      if (decision === 'confirm' && !mayStand) onDoubt(actionId, false);
      throw error;
    });
    onDoubt(actionId, false);
    const isInSight = isCardShown.current && navigation.isFocused();
    if (!isInSight || (isPinned && result.status !== 'failed')) tellWithoutCard(result);
    onDecided(actionId, result);
  }

  return useChange({
    key: [...assistantKeys.all, 'decide', actionId],
    title: 'ثبت تصمیم دربارهٔ پیشنهاد دستیار',
    send: decide,
    stale: decision => (decision === 'confirm' ? [assistantKeys.welcomes] : []),
    doneText: NO_TOAST,
    failureText: NO_ANSWER,
  });
}

export function usePrepareReceipt(attachmentId: string, receiptIndex: number) {
  return useChange({
    key: [...assistantKeys.all, 'prepareReceipt', attachmentId, receiptIndex],
    title: 'آماده‌سازی رسید دریافت',
    send: (request: ReceiptRequest) => prepareReceipt(request),
    doneText: NO_TOAST,
    failureText: NO_ANSWER,
  });
}
