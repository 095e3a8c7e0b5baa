/*
 * Chooses the tone in which an order's state, origin and waiting time are shown. Whatever isn't
 * listed falls back to neutral, so a new value from the server still gets a tone.
 */
import { toPersianDigits } from '@/core/format/digits';
import { ORDER_STATE } from '@/core/server/orderStates';
import type { Tone } from '@/design';

import type { OrderTrackingRow } from './rules';

/** An open request is stuck after more days than this in the same state. */
export const STUCK_DAYS = 5;
/**
 * This limit is included, unlike `STUCK_DAYS`: 1 day is neutral, 2 to 5 days are a warning, and 6
 * are a danger.
 */
export const SLOW_DAYS = 2;

/**
 * `stateTone` looks up the id in lower case, so a key with a capital letter would never be found.
 */
const STATE_TONES: Partial<Record<string, Tone>> = {
  [ORDER_STATE.draft]: 'neutral',
  [ORDER_STATE.purchaseRequest]: 'warning',
  [ORDER_STATE.proforma]: 'accent',
  [ORDER_STATE.proformaUnderReview]: 'warning',
  [ORDER_STATE.financialReview]: 'info',
  [ORDER_STATE.collecting]: 'info',
  [ORDER_STATE.goodsReceived]: 'success',
  [ORDER_STATE.canceled]: 'danger',
  [ORDER_STATE.invoiceCanceled]: 'danger',
  [ORDER_STATE.invoice]: 'success',
  [ORDER_STATE.proformaReceived]: 'warning',
  [ORDER_STATE.awaitingSellerFinancialApproval]: 'info',
  [ORDER_STATE.collectingByCounterparty]: 'neutral',
};

export function stateTone(stateId: string | null | undefined): Tone {
  return STATE_TONES[stateId?.toLowerCase() ?? ''] ?? 'neutral';
}

export function originTone(origin: string | null | undefined): Tone {
  if (origin === 'Mirrored') return 'info';
  return origin === 'Pull' ? 'warning' : 'neutral';
}

/** Null for a closed request, even if the server sends days. */
export function daysInStateView(row: OrderTrackingRow): { text: string; tone: Tone } | null {
  // Only an explicit `false` counts as closed. A row that doesn't say whether it is open still
  // shows its days.
  if (row.isOpen === false || !row.daysInCurrentStateStr) return null;
  return { text: toPersianDigits(row.daysInCurrentStateStr), tone: daysTone(row.daysInCurrentState ?? 0) };
}

function daysTone(days: number): Tone {
  if (days > STUCK_DAYS) return 'danger';
  return days >= SLOW_DAYS ? 'warning' : 'neutral';
}
