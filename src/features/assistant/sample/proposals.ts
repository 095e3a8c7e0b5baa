/*
 * Holds actions that need the user's consent until a decision arrives. propose stores the action
 * as a callback with its owner and a deadline 15 minutes ahead, and returns the id, expiry and
 * preview. The callback runs only when decide receives "confirm".
 */
import { DevFixtureRefusal } from '@/core/server/devFixtures';
import { sampleId } from '@/features/sampleBusiness/ids';
import { freshNumber, living } from '@/features/sampleBusiness/living/living';

import type { ActionPreview, ActionProposal, AssistantActionResult } from '../payloads';

const LIFETIME_MS = 15 * 60_000;

interface Proposed {
  userId: string;
  deadline: number;
  carryOut: () => AssistantActionResult;
  result?: AssistantActionResult;
}

const proposed = living(() => new Map<string, Proposed>());

export function propose(
  userId: string,
  preview: ActionPreview,
  carryOut: Proposed['carryOut'],
): ActionProposal {
  const action_id = sampleId('other', freshNumber());
  const deadline = Date.now() + LIFETIME_MS;
  proposed().set(action_id, { userId, deadline, carryOut });
  return { action_id, expires_at: new Date(deadline).toISOString(), preview };
}

/** A proposal is decided only once. A repeated request gets the same result. */
export function decide(userId: string, actionId: string, decision: string): AssistantActionResult {
  const proposal = proposed().get(actionId);
  // An unknown id and another user's proposal get the same 404.
  if (proposal?.userId !== userId) throw new DevFixtureRefusal(404);
  // The deadline applies only to undecided proposals; a repeated request after it still gets the
  // stored result.
  if (!proposal.result && Date.now() > proposal.deadline) {
    throw new DevFixtureRefusal(410, 'مهلت تأیید این پیشنهاد گذشته است.');
  }
  // The assignment evaluates its right side only while there is no result, so carryOut can't run
  // again after it has returned one, even a failed one. If it throws, nothing is stored. Any
  // decision other than "confirm" cancels.
  return (proposal.result ??=
    decision === 'confirm' ? proposal.carryOut() : { status: 'cancelled', message: 'پیشنهاد لغو شد.' });
}
