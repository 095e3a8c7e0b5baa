import { useQuery, useQueryClient } from '@tanstack/react-query';

import { type MessageProbe, unlessServerSpoke } from '@/core/server/messageProbe';
import { type ShopId, useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { CONFIRM_TEXT, type DiscrepancyDecision, type RowDecisionKind, SUCCESS_TEXT } from './decisions';
import type { ReasonBody } from './reasons';
import type { DiscrepancyDetail } from './rules';
import { fetchDiscrepancyDetail, fetchPendingDiscrepancies, sendDecision, setDetailReason } from './service';

const discrepancyKeys = {
  pending: (shopId: ShopId) => ['warehouseDiscrepancy', 'pending', shopId],
  detail: (shopId: ShopId, masterId: string) => ['warehouseDiscrepancy', 'detail', shopId, masterId],
};

export function usePendingDiscrepancies() {
  return useQuery({
    queryKey: discrepancyKeys.pending(useShopId()),
    queryFn: ({ signal }) => fetchPendingDiscrepancies(signal),
    retry: false,
  });
}

export function useDiscrepancyDetail(masterId: string) {
  return useQuery({
    queryKey: discrepancyKeys.detail(useShopId(), masterId),
    queryFn: ({ signal }) => (masterId ? fetchDiscrepancyDetail(masterId, signal) : null),
    staleTime: 0,
    retry: false,
  });
}

interface ReasonInput {
  body: ReasonBody;
  /** The decision on the way to which the reason is saved. */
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
      send: ({ body }: ReasonInput) => setDetailReason(detailId, body),
      stale: [discrepancyKeys.detail(useShopId(), masterId)],
      leavesAtOnce: true,
      doneText: ({ hadMessage }, { next }) => (hadMessage || next ? null : 'دلیل مغایرت ثبت شد.'),
    },
    handlers,
  );
}

/** Approves or rejects a row, or the whole discrepancy. What is decided already, the server refuses. */
export function useDecide(
  decision: DiscrepancyDecision,
  handlers: ChangeHandlers<DiscrepancyDecision, MessageProbe>,
) {
  const { kind, masterId, detailId } = decision;
  const queryClient = useQueryClient();
  const shopId = useShopId();
  const detailKey = discrepancyKeys.detail(shopId, masterId);

  async function send(sent: DiscrepancyDecision) {
    const answer = await sendDecision(sent);
    // The row can't be decided again, even where reading the discrepancy anew takes long or fails.
    queryClient.setQueryData<DiscrepancyDetail | null>(
      detailKey,
      detail => detail && withDecided(detail, detailId),
    );
    return answer;
  }

  return useChange(
    {
      key: ['warehouseDiscrepancy', 'decision', masterId, detailId],
      title: CONFIRM_TEXT[kind].title,
      send,
      stale: [detailKey, discrepancyKeys.pending(shopId)],
      leavesAtOnce: true,
      doneText: unlessServerSpoke(SUCCESS_TEXT[kind]),
    },
    handlers,
  );
}

function withDecided(detail: DiscrepancyDetail, detailId: string | undefined): DiscrepancyDetail {
  const rows = detail.rows.map(row =>
    row.discrepancyDetailId === detailId ? { ...row, isDecided: true } : row,
  );
  return { ...detail, rows };
}
