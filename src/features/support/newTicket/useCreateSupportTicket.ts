import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { EMPTY_FILTERS } from '../list/filters';
import { supportKeys } from '../queries';
import type { SupportPhoto, TicketRow } from '../rules';
import {
  createSupportTicket,
  fetchSupportTickets,
  replyToSupportTicket,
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
      // The list has the same notice, but the new ticket opens over it.
      doneText: creationNotice,
      doneTone: ({ photosFailed }) => (photosFailed ? 'warning' : 'success'),
      send: async ({ form, photos }: NewTicket) => withPhotos(await createSupportTicket(form), photos),
      // A list that can't be read is no reason not to report it.
      noteBefore: ({ form }) => namesakesOf(form).catch(() => null),
      async hasArrived({ input: { form: earlier }, before }, { form, photos }) {
        // Without the earlier list, an old ticket of that title would pass for the new one.
        if (!before || form.title.trim() !== earlier.title.trim()) return false;
        const ticket = (await namesakesOf(earlier)).find(
          row => !before.some(old => old.ticketId === row.ticketId),
        );
        if (!ticket) return false;
        // A filed description can't be changed, so a new wording follows it as a reply.
        const body = form.body.trim();
        if (body && body !== earlier.body.trim()) await replyToSupportTicket(ticket.ticketId, body, []);
        return withPhotos(ticket, photos);
      },
      stale: [supportKeys.all(shop)],
    },
    handlers,
  );
}

function withPhotos(ticket: CreatedTicket, photos: readonly SupportPhoto[]): Promise<Creation> {
  return uploadSupportAttachments(ticket.ticketId, photos).then(
    () => ({ ticket, photosFailed: false }),
    () => ({ ticket, photosFailed: true }),
  );
}

/** The newest tickets are enough to tell whether one has been added. */
async function namesakesOf({ title }: NewTicketForm): Promise<TicketRow[]> {
  const { rows } = await fetchSupportTickets({ filters: EMPTY_FILTERS, search: '', startRow: 0 });
  return rows.filter(row => row.title === title.trim());
}
