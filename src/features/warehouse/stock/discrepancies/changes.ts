/*
 * Two hooks that change a discrepancy on the server: one saves the reason of a row, the other
 * sends a decision. Both give useChange a function that sends, a correction for cached records and
 * the query keys that the change makes stale.
 */
import { correction } from '@/core/server/cachedRecords';
import { type MessageProbe, unlessServerSpoke } from '@/core/server/messageProbe';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { CONFIRM_TEXT, type DiscrepancyDecision, type RowDecisionKind, SUCCESS_TEXT } from './decisions';
import { discrepancyKeys } from './queries';
import { type ReasonBody, reasonFieldsOf } from './reasons';
import type { DiscrepancyMaster, DiscrepancyRow } from './rules';
import { sendDecision, setDetailReason } from './service';

interface ReasonInput {
  body: ReasonBody;
  /** The decision that follows when the reason is saved. */
  next?: RowDecisionKind;
}

export function useSetDetailReason(
  masterId: string,
  detailId: string,
  handlers: ChangeHandlers<ReasonInput, MessageProbe>,
) {
  return useChange(
    {
      key: ['warehouseDiscrepancy', 'reason', detailId],
      title: 'ثبت دلیل مغایرت',
      // `next` is not sent. It travels with the input so that doneText and the onDone handler can
      // read it.
      send: ({ body }: ReasonInput) => setDetailReason(detailId, body),
      corrects: ({ body }) =>
        correction<DiscrepancyRow>({ discrepancyDetailId: detailId }, reasonFieldsOf(body)),
      stale: [discrepancyKeys.detail(useShopId(), masterId)],
      isDoneOnAnswer: true,
      // No text of our own if the server sent a message, or if a decision follows and the user is
      // not finished yet. A plain save without a server message shows the text.
      doneText: ({ hadMessage }, { next }) => (hadMessage || next ? null : 'دلیل مغایرت ثبت شد.'),
    },
    handlers,
  );
}

/** Approves or rejects a row, or the whole discrepancy. The server refuses a second decision. */
export function useDecide(
  decision: DiscrepancyDecision,
  handlers: ChangeHandlers<DiscrepancyDecision, MessageProbe>,
) {
  const { kind, masterId, detailId } = decision;
  const shopId = useShopId();
  return useChange(
    {
      key: ['warehouseDiscrepancy', 'decision', masterId, detailId],
      title: CONFIRM_TEXT[kind].title,
      send: sendDecision,
      // A final decision matches the master and passes null instead of fields. A row decision
      // matches the row and sets only isDecided, which is enough to make its review sheet
      // read-only.
      corrects: () =>
        detailId === undefined
          ? correction<DiscrepancyMaster>({ discrepancyId: masterId }, null)
          : correction<DiscrepancyRow>({ discrepancyDetailId: detailId }, { isDecided: true }),
      stale: [discrepancyKeys.detail(shopId, masterId), discrepancyKeys.pending(shopId)],
      isDoneOnAnswer: true,
      doneText: unlessServerSpoke(SUCCESS_TEXT[kind]),
    },
    handlers,
  );
}
