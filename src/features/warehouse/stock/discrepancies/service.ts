/*
 * Talks to the server about discrepancies: reads the pending list and one discrepancy with its
 * rows, and sends reasons and decisions. What is read passes through `discrepancyOf` and `rowOf`,
 * which fill in missing fields so that the rules can rely on them. What is sent goes through
 * `sendProbed`, whose probe is handed back to the caller.
 */
import { api } from '@/core/server/api';
import { arrayOf, listOf } from '@/core/server/lists';
import type { MessageProbe } from '@/core/server/messageProbe';
import { recordOf, textOf } from '@/core/server/records';

import { sendProbed } from '../../probed';
import type { DiscrepancyDecision } from './decisions';
import type { ReasonBody } from './reasons';
import {
  type Discrepancy,
  type DiscrepancyDetail,
  type DiscrepancyMaster,
  type DiscrepancyRow,
  PENDING_DISCREPANCY_STATE,
} from './rules';

/**
 * Encoding keeps a slash or question mark in an id from changing the path.
 */
const masterPath = (masterId: string) => `discrepancy/${encodeURIComponent(masterId)}`;
const rowPath = (detailId: string) => `discrepancy/detail/${encodeURIComponent(detailId)}`;

export async function fetchPendingDiscrepancies(signal?: AbortSignal): Promise<DiscrepancyMaster[]> {
  const { data } = await api.inv.get<unknown>('discrepancy/pending', { signal });
  // The two counts have different defaults on purpose. No rows is a harmless guess, as it forbids
  // finishing, but a pending count of 0 would permit it, so an absent one stays null.
  return listOf<Partial<DiscrepancyMaster>>(data).map(master => ({
    ...discrepancyOf(master),
    detailCount: master.detailCount ?? 0,
    pendingDetailCount: master.pendingDetailCount ?? null,
  }));
}

export async function fetchDiscrepancyDetail(
  masterId: string,
  signal?: AbortSignal,
): Promise<DiscrepancyDetail | null> {
  const { data } = await api.inv.get<Partial<DiscrepancyDetail> | null>(masterPath(masterId), { signal });
  // An empty answer gives null, which callers have to tell apart from a failed request, as that
  // rejects.
  if (!data) return null;
  const detail = recordOf(data);
  return {
    ...discrepancyOf(detail),
    reviewNotes: textOf(detail.reviewNotes),
    rows: arrayOf(detail.rows).map(rowOf),
  };
}

export function setDetailReason(detailId: string, body: ReasonBody): Promise<MessageProbe> {
  return sendProbed('put', `${rowPath(detailId)}/reason`, body);
}

/** A decision about a row sends the state in the query, a final decision in the body. */
export function sendDecision({ kind, masterId, detailId }: DiscrepancyDecision): Promise<MessageProbe> {
  // The verdict is read from the start of the kind: 'approveMaster' gives 'approve', and whatever
  // starts otherwise is a rejection. A new approving kind must keep that prefix.
  const verdict = kind.startsWith('approve') ? 'approve' : 'reject';
  const currentState = PENDING_DISCREPANCY_STATE;
  // The presence of `detailId` alone decides between a row and the whole discrepancy.
  return detailId === undefined
    ? sendProbed('put', `${masterPath(masterId)}/${verdict}`, { notes: null, currentState })
    : sendProbed('put', `${rowPath(detailId)}/${verdict}`, undefined, { currentState });
}

function discrepancyOf(sent: Partial<Discrepancy>): Discrepancy {
  return {
    discrepancyId: textOf(sent.discrepancyId),
    discrepancyKind: textOf(sent.discrepancyKind),
    discrepancyKindDesc: textOf(sent.discrepancyKindDesc),
    discrepancyStatusDesc: textOf(sent.discrepancyStatusDesc),
    insertDate: textOf(sent.insertDate),
  };
}

/**
 * The spread comes first so that the cleaned fields replace the raw ones. The quantities pass
 * through unchanged and may be absent, which `formatQty` accepts. Anything but a literal true
 * counts as undecided, so a missing flag can't help to finish a discrepancy.
 */
function rowOf(sent: Partial<DiscrepancyRow>): DiscrepancyRow {
  return {
    ...sent,
    discrepancyDetailId: textOf(sent.discrepancyDetailId),
    partNumber: textOf(sent.partNumber),
    baseItemName: textOf(sent.baseItemName).trim(),
    reason: textOf(sent.reason),
    reasonDesc: textOf(sent.reasonDesc),
    reasonDescription: textOf(sent.reasonDescription),
    isDecided: sent.isDecided === true,
    detailStatusDesc: textOf(sent.detailStatusDesc),
  };
}
