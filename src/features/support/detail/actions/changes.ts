import { isNotFound } from '@/core/server/apiError';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { supportKeys } from '../../queries';
import type { SupportTicket } from '../../rules';
import {
  approveSupportTicket,
  changeSupportTicketStatus,
  deleteSupportDraft,
  fetchSupportTicket,
  rejectSupportTicket,
  submitSupportDraft,
} from '../../service';
import { isDraft, SUPPORT_APPROVAL_ID } from '../../states';

const FAILURE_TEXT = 'انجام نشد؛ دوباره تلاش کنید.';

interface Step<Input> {
  name: string;
  title: string;
  failureText?: string;
  send: (input: Input) => Promise<void>;
  /** Whether the ticket is where the step leads. */
  isTaken: (ticket: SupportTicket, input: Input) => boolean;
}

function useTicketStep<Input = void>(ticketId: string, step: Step<Input>, handlers: ChangeHandlers<Input>) {
  const shop = useShopId();
  const { name, title, failureText = FAILURE_TEXT, send, isTaken } = step;
  return useChange<Input>(
    {
      key: [...supportKeys.ticket(shop, ticketId), name],
      title,
      failureText,
      send,
      async hasArrived(_doubt, input) {
        const ticket = await fetchSupportTicket(ticketId);
        return ticket !== null && isTaken(ticket, input);
      },
      stale: [supportKeys.all(shop)],
    },
    handlers,
  );
}

export function useApproveSupportTicket(ticketId: string, handlers: ChangeHandlers<void>) {
  const step: Step<void> = {
    name: 'approve',
    title: 'تأیید درخواست',
    send: () => approveSupportTicket(ticketId),
    isTaken: ({ approvalStateId }) => approvalStateId === SUPPORT_APPROVAL_ID.approved,
  };
  return useTicketStep(ticketId, step, handlers);
}

export function useRejectSupportTicket(ticketId: string, handlers: ChangeHandlers<string>) {
  const step: Step<string> = {
    name: 'reject',
    title: 'عدم تایید درخواست',
    send: reason => rejectSupportTicket(ticketId, reason),
    isTaken: ({ approvalStateId }) => approvalStateId === SUPPORT_APPROVAL_ID.rejected,
  };
  return useTicketStep(ticketId, step, handlers);
}

export function useSubmitSupportDraft(ticketId: string, handlers: ChangeHandlers<void>) {
  const step: Step<void> = {
    name: 'submit',
    title: 'ارسال پیش‌نویس',
    send: () => submitSupportDraft(ticketId),
    isTaken: ticket => !isDraft(ticket),
  };
  return useTicketStep(ticketId, step, handlers);
}

interface StatusChange {
  statusId: string;
  note: string;
}

export function useChangeSupportTicketStatus(ticketId: string, handlers: ChangeHandlers<StatusChange>) {
  const step: Step<StatusChange> = {
    name: 'status',
    title: 'تغییر وضعیت',
    failureText: `تغییر وضعیت ${FAILURE_TEXT}`,
    send: ({ statusId, note }) => changeSupportTicketStatus(ticketId, statusId, note),
    isTaken: (ticket, { statusId }) => ticket.statusId === statusId,
  };
  return useTicketStep(ticketId, step, handlers);
}

export function useDeleteSupportDraft(ticketId: string, handlers: ChangeHandlers<void>) {
  const shop = useShopId();
  return useChange(
    {
      key: [...supportKeys.ticket(shop, ticketId), 'delete'],
      title: 'حذف پیش‌نویس',
      failureText: FAILURE_TEXT,
      send: () => deleteSupportDraft(ticketId),
      hasArrived: () => fetchSupportTicket(ticketId).then(ticket => !ticket, isNotFound),
      // Not the draft itself: its screen is about to be left, and reading it again would only fail.
      stale: [supportKeys.ticketLists(shop)],
    },
    handlers,
  );
}
