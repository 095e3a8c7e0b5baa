/*
 * Provides the hooks through which the action sheets alter a ticket on the server. Four of them
 * describe a step and pass it to useTicketStep, which adds the shop, the key, the correction of
 * cached tickets and the reads to renew. Deleting goes to useChange directly, because it removes
 * the record instead of altering its fields. The sheets run the change they get back and are told
 * of its end through the handlers.
 */
import { isNotFound } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { supportKeys, ticketReads } from '../../queries';
import type { SupportTicket } from '../../rules';
import {
  approveSupportTicket,
  changeSupportTicketStatus,
  deleteSupportDraft,
  fetchSupportTicket,
  rejectSupportTicket,
  submitSupportDraft,
} from '../../service';
import { SUPPORT_APPROVAL_ID } from '../../states';

/**
 * Also has to read well after the name of a deed, since the status change puts its own words in
 * front of it.
 */
const FAILURE_TEXT = 'انجام نشد؛ دوباره تلاش کنید.';

/**
 * What differs between the steps. The name becomes the last part of the change's key, so two
 * different steps on a ticket need different names.
 */
interface Step<Input> {
  name: string;
  title: string;
  failureText?: string;
  send: (input: Input) => Promise<void>;
  /** How the step alters the ticket. The title of a new state comes with the next read. */
  leadsTo: (input: Input) => Partial<SupportTicket>;
}

/** A step leads to one state, in which the server refuses it: sending it twice does no harm. */
function useTicketStep<Input = void>(ticketId: string, step: Step<Input>, handlers: ChangeHandlers<Input>) {
  const shop = useShopId();
  const { name, title, failureText = FAILURE_TEXT, send, leadsTo } = step;
  return useChange<Input>(
    {
      key: [...supportKeys.ticket(shop, ticketId), name],
      title,
      failureText,
      send,
      // Matches cached tickets by their id and gives them only the fields that the step is known
      // to alter.
      corrects: input => correction<SupportTicket>({ ticketId }, leadsTo(input)),
      stale: ticketReads(shop),
    },
    handlers,
  );
}

export function useApproveSupportTicket(ticketId: string, handlers: ChangeHandlers<void>) {
  const step = {
    name: 'approve',
    title: 'تأیید درخواست',
    send: () => approveSupportTicket(ticketId),
    // The old title is cleared along with the id; otherwise a corrected ticket would pair the new
    // state with the title of the previous one.
    leadsTo: () => ({ approvalStateId: SUPPORT_APPROVAL_ID.approved, approvalStateTitle: null }),
  };
  return useTicketStep(ticketId, step, handlers);
}

export function useRejectSupportTicket(ticketId: string, handlers: ChangeHandlers<string>) {
  const step = {
    name: 'reject',
    title: 'عدم تایید درخواست',
    send: (reason: string) => rejectSupportTicket(ticketId, reason),
    leadsTo: () => ({ approvalStateId: SUPPORT_APPROVAL_ID.rejected, approvalStateTitle: null }),
  };
  return useTicketStep(ticketId, step, handlers);
}

export function useSubmitSupportDraft(ticketId: string, handlers: ChangeHandlers<void>) {
  const step = {
    name: 'submit',
    title: 'ارسال پیش‌نویس',
    send: () => submitSupportDraft(ticketId),
    // The server decides whether the ticket needs an approval.
    leadsTo: () => ({ approvalStateId: null, approvalStateTitle: null }),
  };
  return useTicketStep(ticketId, step, handlers);
}

interface StatusChange {
  statusId: string;
  note: string;
}

/**
 * Serves both the status sheet and the cancel sheet, so their changes on one ticket share the same
 * key.
 */
export function useChangeSupportTicketStatus(ticketId: string, handlers: ChangeHandlers<StatusChange>) {
  const step: Step<StatusChange> = {
    name: 'status',
    title: 'تغییر وضعیت',
    failureText: `تغییر وضعیت ${FAILURE_TEXT}`,
    send: ({ statusId, note }) => changeSupportTicketStatus(ticketId, statusId, note),
    // Takes the status from the input, as this step can lead to several states, unlike the
    // approval steps, whose result is fixed.
    leadsTo: ({ statusId }) => ({ statusId, statusTitle: null }),
  };
  return useTicketStep(ticketId, step, handlers);
}

/**
 * Doesn't fit a Step, whose leadsTo can only give new field values.
 */
export function useDeleteSupportDraft(ticketId: string, handlers: ChangeHandlers<void>) {
  const shop = useShopId();
  return useChange(
    {
      key: [...supportKeys.ticket(shop, ticketId), 'delete'],
      title: 'حذف پیش‌نویس',
      failureText: FAILURE_TEXT,
      send: () => deleteSupportDraft(ticketId),
      // Null in place of changed fields stands for a ticket that is gone.
      corrects: () => correction<SupportTicket>({ ticketId }, null),
      isDoneOnAnswer: true,
      // Asks the server whether the draft is gone. An empty answer counts as deleted, and a failed
      // read is judged by isNotFound, so another kind of failure isn't taken as proof of the
      // deletion.
      hasArrived: () => fetchSupportTicket(ticketId).then(ticket => !ticket, isNotFound),
      // Without the draft itself: its screen closes, and renewing the draft would only fail.
      stale: [supportKeys.ticketLists(shop)],
    },
    handlers,
  );
}
