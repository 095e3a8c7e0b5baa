import { isNotFound } from '@/core/server/apiError';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { supportKeys } from '../../queries';
import {
  approveSupportTicket,
  changeSupportTicketStatus,
  deleteSupportDraft,
  fetchSupportTicket,
  rejectSupportTicket,
  submitSupportDraft,
} from '../../service';

const FAILURE_TEXT = 'انجام نشد؛ دوباره تلاش کنید.';

interface Step<Input> {
  name: string;
  title: string;
  failureText?: string;
  send: (input: Input) => Promise<void>;
}

/** A step leads to one state, and the server refuses it from there: taking it twice does no harm. */
function useTicketStep<Input = void>(ticketId: string, step: Step<Input>, handlers: ChangeHandlers<Input>) {
  const shop = useShopId();
  const { name, title, failureText = FAILURE_TEXT, send } = step;
  return useChange<Input>(
    {
      key: [...supportKeys.ticket(shop, ticketId), name],
      title,
      failureText,
      send,
      stale: [supportKeys.all(shop)],
    },
    handlers,
  );
}

export function useApproveSupportTicket(ticketId: string, handlers: ChangeHandlers<void>) {
  const send = () => approveSupportTicket(ticketId);
  return useTicketStep(ticketId, { name: 'approve', title: 'تأیید درخواست', send }, handlers);
}

export function useRejectSupportTicket(ticketId: string, handlers: ChangeHandlers<string>) {
  const send = (reason: string) => rejectSupportTicket(ticketId, reason);
  return useTicketStep(ticketId, { name: 'reject', title: 'عدم تایید درخواست', send }, handlers);
}

export function useSubmitSupportDraft(ticketId: string, handlers: ChangeHandlers<void>) {
  const send = () => submitSupportDraft(ticketId);
  return useTicketStep(ticketId, { name: 'submit', title: 'ارسال پیش‌نویس', send }, handlers);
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
