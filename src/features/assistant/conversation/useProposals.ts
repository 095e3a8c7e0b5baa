import { useState } from 'react';

import type { AssistantActionResult } from '../payloads';
import type { MessageCards } from './cards';

export type ConfirmDecisions = Readonly<Record<string, AssistantActionResult | undefined>>;
/** True for proposals whose confirmation was sent, but not answered yet. */
export type ConfirmDoubts = Readonly<Record<string, boolean | undefined>>;

/** The outcomes of the conversation's proposals, and the proposal that is pinned above the composer. */
export function useProposals(cards: MessageCards) {
  const [confirmDecisions, setDecisions] = useState<ConfirmDecisions>({});
  const [confirmDoubts, setDoubts] = useState<ConfirmDoubts>({});
  const [postponedIds, setPostponedIds] = useState<readonly string[]>([]);
  /** The last decided proposal, if it failed. It stays pinned, since its own card may be scrolled out of view. */
  const [failedId, setFailedId] = useState<string | null>(null);

  // Cards are added with their messages, so the proposals are in the order of the conversation.
  const proposals = Object.values(cards)
    .flatMap(ofMessage => ofMessage ?? [])
    .flatMap(card => (card.kind === 'confirm' ? [card.confirm] : []));
  const receiptIds = proposals
    .filter(({ preview }) => preview.kind === 'receipt')
    .map(({ action_id }) => action_id);
  const supersededIds = new Set(
    receiptIds.slice(0, -1).filter(id => !confirmDecisions[id] && !confirmDoubts[id]),
  );
  const pinned = proposals.findLast(
    ({ action_id: id }) =>
      !supersededIds.has(id) && !postponedIds.includes(id) && (!confirmDecisions[id] || id === failedId),
  );

  return {
    pinned,
    supersededIds,
    confirmDecisions,
    confirmDoubts,
    onConfirmDoubt: (actionId: string, mayStand: boolean) =>
      setDoubts(all => ({ ...all, [actionId]: mayStand })),
    onConfirmDecided: (actionId: string, result: AssistantActionResult) => {
      setDecisions(all => ({ ...all, [actionId]: result }));
      setFailedId(result.status === 'failed' ? actionId : null);
    },
    postpone: (actionId: string) => setPostponedIds(ids => [...ids, actionId]),
  };
}
