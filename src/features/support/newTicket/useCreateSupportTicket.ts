/*
 * Creates a ticket, uploads its photos and can find out whether a creation went through when its
 * answer got lost. For that, the ids of the newest tickets are noted beforehand. Later, the
 * tickets that have been added since are compared with the form. Both ways end in the same
 * Creation value, from which the notice and its tone are derived.
 */
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { bodyText, documentFromText } from '../blockDocument';
import { EMPTY_FILTERS } from '../list/filters';
import { supportKeys, ticketReads } from '../queries';
import type { SupportPhoto, SupportTicket, TicketRow } from '../rules';
import {
  createSupportTicket,
  fetchSupportTicket,
  fetchSupportTickets,
  uploadSupportAttachments,
} from '../service';
import { type CreatedTicket, type Creation, creationNotice, type NewTicketForm } from './rules';

interface NewTicket {
  form: NewTicketForm;
  photos: readonly SupportPhoto[];
}

export function useCreateSupportTicket(handlers: ChangeHandlers<NewTicket, Creation>) {
  const shop = useShopId();
  return useChange(
    {
      key: [...supportKeys.all(shop), 'create'],
      title: 'ثبت درخواست',
      failureText: 'ثبت درخواست انجام نشد. ورودی‌ها را بررسی و دوباره تلاش کنید.',
      // The list shows the same notice, but the new ticket opens in front of it.
      doneText: creationNotice,
      doneTone: ({ photosFailed }) => (photosFailed ? 'warning' : 'success'),
      // The upload needs the new ticket's id, so it has to wait. If the creation fails, no photo
      // is sent.
      send: async ({ form, photos }: NewTicket) => withPhotos(await createSupportTicket(form), photos),
      // Must describe the list before sending, or the new ticket would count as an old one in
      // hasArrived.
      noteBefore: async () => (await newestTickets()).map(({ ticketId }) => ticketId),
      async hasArrived({ form, photos }, before) {
        // Leaving out the earlier ids keeps an older ticket with the same text from being taken
        // for this one.
        const added = (await newestTickets()).filter(({ ticketId }) => !before.includes(ticketId));
        // The tickets are fetched in full to compare their bodies as well. If one of these fetches
        // fails, the whole check fails.
        const tickets = await Promise.all(added.map(({ ticketId }) => fetchSupportTicket(ticketId)));
        const ticket = tickets.find(each => each && isFiledAs(each, form));
        // The photos are only sent after the ticket's answer, which got lost.
        return ticket && { ticket, photosFailed: photos.length > 0 };
      },
      correction: 'اگر چیزی مانده است، همان را از فهرست باز کنید و پاسخ بنویسید.',
      stale: ticketReads(shop),
      isDoneOnAnswer: true,
    },
    handlers,
  );
}

function withPhotos(ticket: CreatedTicket, photos: readonly SupportPhoto[]): Promise<Creation> {
  // A failed upload becomes a normal result. If it were passed on as an error, the creation would
  // look failed and the user might file the ticket twice.
  return uploadSupportAttachments(ticket.ticketId, photos).then(
    () => ({ ticket, photosFailed: false }),
    () => ({ ticket, photosFailed: true }),
  );
}

/** One page is enough to find a new ticket. */
async function newestTickets(): Promise<TicketRow[]> {
  // Without filters or search, and sorted newest first, the first page holds the latest tickets.
  return (await fetchSupportTickets({ filters: EMPTY_FILTERS, search: '', startRow: 0 })).rows;
}

/** Ignores the category and the priority, which support may have changed. */
function isFiledAs(ticket: SupportTicket, { systemId, title, body }: NewTicketForm): boolean {
  // The title is trimmed as it was for sending. Both bodies go through bodyText, so that text is
  // compared with text and not one document structure with another.
  return (
    ticket.systemId === systemId &&
    ticket.title === title.trim() &&
    bodyText(ticket) === bodyText({ bodyDocument: documentFromText(body) })
  );
}
