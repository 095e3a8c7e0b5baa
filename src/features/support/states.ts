/*
 * Decides what a user may do with a support ticket and which tone its state gets. A ticket has two
 * separate states, its status and its approval, each given by an id. The functions only compare
 * those ids with the user's kind or scope and change nothing, so they can be called on every
 * render. A missing id is not an error; it simply matches no listed state.
 */
import type { Maybe } from '@/core/server/records';
import type { Tone } from '@/design';

import type { SupportScope, TicketHead } from './rules';

export const SUPPORT_STATUS_ID = {
  new: 'e4e07792-d654-4113-baea-13ce8022e274',
  inReview: 'e1403fe4-8b2d-4ab4-abfc-1d72565fa529',
  waitingForCustomer: 'd371d822-1a12-4517-8532-5bfc3a39eb9c',
  referred: 'ce632cb8-8bba-4e65-9b9c-90d7ca739ac1',
  inProgress: 'a52ddd2a-7dc1-414c-963b-b142f0c6ef85',
  technicalReview: 'e10c6e3b-41c4-4b20-99f8-94e7c9ce189e',
  rejected: '7658fb29-01ae-4700-b6bf-9ffe7ca48d70',
  resolved: 'dc65db60-76f1-4665-9676-607e1069281b',
  closed: '42c6a426-4e72-42a6-9787-28e6fde9a671',
  cancelled: '96938348-1509-427c-8245-6b43d20bf9ae',
  replied: 'abc08e76-e6c1-4f91-b00e-7c4230a548a6',
} as const;

/** A requester's ticket may need the approval of the business before it reaches support. */
export const SUPPORT_APPROVAL_ID = {
  draft: '8599cade-51fd-43b2-a3ad-28af7346b041',
  pendingApproval: '92d4d6fd-9651-48c9-9547-0bb7336f13f1',
  approved: '3500863f-0200-4ce0-a7da-c9509a0c9c7c',
  rejected: '3d5c119d-a509-4eff-828a-71e768c7d9d3',
} as const;

const STATUS = SUPPORT_STATUS_ID;
const APPROVAL = SUPPORT_APPROVAL_ID;

/**
 * Partial, since an id may be missing from a table; toneOf covers that case with neutral.
 */
type ToneTable = Readonly<Partial<Record<string, Tone>>>;

export const STATUS_TONE: ToneTable = {
  [STATUS.new]: 'info',
  [STATUS.inReview]: 'info',
  [STATUS.waitingForCustomer]: 'warning',
  [STATUS.referred]: 'warning',
  [STATUS.inProgress]: 'info',
  [STATUS.technicalReview]: 'warning',
  [STATUS.rejected]: 'danger',
  [STATUS.resolved]: 'success',
  [STATUS.closed]: 'success',
  [STATUS.cancelled]: 'neutral',
  [STATUS.replied]: 'info',
};

export const APPROVAL_TONE: ToneTable = {
  [APPROVAL.draft]: 'neutral',
  [APPROVAL.pendingApproval]: 'warning',
  [APPROVAL.approved]: 'success',
  [APPROVAL.rejected]: 'danger',
};

/** From the lowest priority to the highest. */
export const PRIORITY_TONE: ToneTable = {
  '81f257e3-32f5-412b-9801-78f0e0172a10': 'success',
  '576a1ef6-4cef-47f5-8663-322aed6128d5': 'info',
  'ffe4d342-edee-45c4-aeb0-870d48839ca0': 'warning',
  '46c2b2f2-3235-4bb8-b735-731863874eda': 'danger',
};

export function toneOf(table: ToneTable, id: Maybe<string>): Tone {
  return table[id ?? ''] ?? 'neutral';
}

type TicketState = Pick<TicketHead, 'statusId' | 'approvalStateId'>;

export const CUSTOMER_STATUS_TARGETS: readonly string[] = [
  STATUS.replied,
  STATUS.closed,
  STATUS.rejected,
  STATUS.cancelled,
];

function isAmong(id: Maybe<string>, ...ids: string[]): boolean {
  return ids.includes(id ?? '');
}

/** Every other kind belongs to the platform's support staff. */
export function isCustomerSide(kind: string): boolean {
  return kind === 'Requester' || kind === 'OwnerAdmin';
}

export function isDraft({ approvalStateId }: TicketState): boolean {
  return approvalStateId === APPROVAL.draft;
}

/**
 * Drafts are ruled out first, because a draft can also have the status new, which would pass the
 * next check. For example, a Requester can cancel a new ticket but not one in review, while an
 * OwnerAdmin can cancel both.
 */
export function canCancel(ticket: TicketState, kind: string): boolean {
  if (!isCustomerSide(kind) || isDraft(ticket)) return false;
  if (ticket.statusId === STATUS.new) return true;
  return kind === 'OwnerAdmin' && isAmong(ticket.statusId, STATUS.inReview, STATUS.waitingForCustomer);
}

/**
 * Two things are needed: the user's right to approve, and a ticket that still waits for a
 * decision.
 */
export function canDecide({ approvalStateId }: TicketState, { canApprove }: SupportScope): boolean {
  return canApprove && approvalStateId === APPROVAL.pendingApproval;
}

/**
 * Lists what blocks a reply, so any other state allows it. A ticket with pending approval or with
 * the status rejected can still be answered, while one whose approval was rejected cannot.
 */
export function canReply({ statusId, approvalStateId }: TicketState): boolean {
  return (
    !isAmong(statusId, STATUS.closed, STATUS.cancelled) &&
    !isAmong(approvalStateId, APPROVAL.rejected, APPROVAL.draft)
  );
}

/**
 * Offers a choice only on resolved or waiting tickets, when the customer has to act; other cases
 * give an empty list.
 */
export function customerStatusTargets(ticket: TicketState, kind: string): readonly string[] {
  const isCustomersTurn = isAmong(ticket.statusId, STATUS.resolved, STATUS.waitingForCustomer);
  return isCustomerSide(kind) && !isDraft(ticket) && isCustomersTurn ? CUSTOMER_STATUS_TARGETS : [];
}

/**
 * Among the targets a customer can choose, only rejected asks for a note.
 */
export function statusNeedsNote(statusId: Maybe<string>): boolean {
  return statusId === STATUS.rejected;
}
