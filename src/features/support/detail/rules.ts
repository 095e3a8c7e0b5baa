/*
 * Holds the plain rules and formatting behind the ticket screen, without state or server calls.
 * actionsOf combines the state checks into the list of buttons. The "problem" functions return a
 * message for the user, or null when the input is fine, and the sheets hold back their change
 * while there is a message. The rest turns attachments, dates and the change log into what the
 * screen shows.
 */
import { formatJalaliDate, formatTime } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { shortDecimal } from '@/core/format/money';
import type { StatusHistoryEntry } from '@/design';

import {
  REASON_MAX,
  REASON_MIN,
  type SupportScope,
  type SupportTicket,
  type TicketAttachment,
  type TicketChange,
} from '../rules';
import {
  canCancel,
  canDecide,
  customerStatusTargets,
  isCustomerSide,
  isDraft,
  statusNeedsNote,
} from '../states';

export type TicketAction = 'approve' | 'reject' | 'submit' | 'deleteDraft' | 'status' | 'cancel';

/** Used while the scope isn't known: the fewest rights that a user of a business can have. */
export const PLAIN_REQUESTER: SupportScope = { kind: 'Requester', canApprove: false };

/** In the order of their buttons. */
export function actionsOf(ticket: SupportTicket, scope: SupportScope): TicketAction[] {
  // Kinds outside the customer's side, such as Agent, get no action, whatever the ticket's state.
  if (!isCustomerSide(scope.kind)) return [];
  const actions: TicketAction[] = [];
  // The checks are independent, so their actions add up: an OwnerAdmin sees approve, reject and
  // cancel on a new ticket that waits for approval. Moving a line here moves its button.
  if (canDecide(ticket, scope)) actions.push('approve', 'reject');
  if (isDraft(ticket)) actions.push('submit', 'deleteDraft');
  if (customerStatusTargets(ticket, scope.kind).length > 0) actions.push('status');
  if (canCancel(ticket, scope.kind)) actions.push('cancel');
  return actions;
}

/**
 * Both limits are inclusive and apply to the trimmed text, so spaces can't make up the minimum
 * length.
 */
export function rejectReasonProblem(text: string): string | null {
  const { length } = text.trim();
  if (length < REASON_MIN) return `علت عدم تایید را بنویسید (دست‌کم ${toPersianDigits(REASON_MIN)} نویسه).`;
  return length > REASON_MAX ? `علت نباید بیش از ${toPersianDigits(REASON_MAX)} نویسه باشد.` : null;
}

/**
 * Any text that isn't blank will do; the minimum length for a rejection doesn't apply to a
 * cancellation.
 */
export function cancelReasonProblem(text: string): string | null {
  return text.trim() === '' ? 'علت لغو را بنویسید.' : null;
}

export function statusChangeProblem(statusId: string, note: string): string | null {
  if (statusId === '') return 'وضعیت تازه را انتخاب کنید.';
  // The note is compulsory only for a status that statusNeedsNote picks out, and spaces alone
  // don't count as one.
  return statusNeedsNote(statusId) && note.trim() === '' ? 'برای «رد» علت را بنویسید.' : null;
}

export function isImageAttachment({ contentType, fileName }: TicketAttachment): boolean {
  // The name is checked too, for files whose content type doesn't say "image/". The pattern is
  // tied to the end of the name, so "scan.png.pdf" fails. HEIC isn't among the extensions, so such
  // a picture is recognised by its type alone.
  return contentType.startsWith('image/') || /(^|\.)(png|jpe?g|webp)$/i.test(fileName);
}

const KILOBYTE = 1024;
const MEGABYTE = 1024 * KILOBYTE;

export function formatFileSize(bytes: number): string {
  // 1,572,864 bytes divided by 1,048,576 gives 1.5 megabytes. Below one megabyte the size is
  // rounded to whole kilobytes: 1,536 bytes is 1.5 and becomes 2. The floor of 1 keeps an empty or
  // tiny file from being shown as zero.
  return bytes >= MEGABYTE
    ? `${shortDecimal(bytes / MEGABYTE, 1)} مگابایت`
    : `${toPersianDigits(Math.max(Math.round(bytes / KILOBYTE), 1))} کیلوبایت`;
}

export function momentText(date: string | null | undefined): string {
  // Trimming removes the joining space when the date or the time comes out empty, so with both
  // empty the result is an empty string.
  return `${formatJalaliDate(date)} ${formatTime(date)}`.trim();
}

/**
 * Prefers the readable label or value over the raw one, and turns null into undefined for the
 * history component. The order of the changes is kept.
 */
export function toHistoryEntries(changes: readonly TicketChange[]): StatusHistoryEntry[] {
  return changes.map(change => ({
    id: change.changeLogId,
    stage: change.fieldLabel ?? change.fieldName ?? undefined,
    fromState: change.oldValueDisplay ?? change.oldValue ?? undefined,
    toState: change.newValueDisplay ?? change.newValue ?? undefined,
    date: formatJalaliDate(change.insertDate),
    time: formatTime(change.insertDate),
    user: change.insertUserName ?? undefined,
    reason: change.reason ?? undefined,
  }));
}
