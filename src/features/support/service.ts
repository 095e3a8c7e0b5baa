/*
 * Wraps the support server's endpoints in functions that return the feature's own types. Reads
 * pass the response through helpers that settle its shape before it reaches a screen, and take an
 * abort signal so that a caller can drop them. Apart from creating a ticket, writes resolve with
 * no data, so a caller has to fetch again to see the new state. Replies and later uploads share
 * postWithPhotos, which sends everything in one form.
 */
import { appConfig } from '@/core/config';
import { api } from '@/core/server/api';
import { isJsonObject } from '@/core/server/fields';
import { AS_FORM } from '@/core/server/httpClient';
import { arrayOf, listOf } from '@/core/server/lists';
import { recordOf, textOf } from '@/core/server/records';
import type { RowPage } from '@/core/server/rowPages';
import { appendFile } from '@/design/pictures';

import { DOCUMENT_CONTENT_TYPE, DOCUMENT_SCHEMA_VERSION, documentFromText } from './blockDocument';
import { buildListRequest, type TicketFilters } from './list/filters';
import { buildCreateTicketBody, type CreatedTicket, type NewTicketForm } from './newTicket/rules';
import type {
  SupportCategory,
  SupportConstant,
  SupportPhoto,
  SupportScope,
  SupportSystem,
  SupportTicket,
  TicketAttachment,
  TicketChange,
  TicketConversation,
  TicketRow,
} from './rules';

/**
 * Ids go through this before they enter a path, so a slash or question mark in one cannot change
 * the address.
 */
const segment = encodeURIComponent;

export async function fetchSupportScope(signal: AbortSignal): Promise<SupportScope> {
  const { data } = await api.support.get<SupportScope | null>('scope/me', { signal });
  return recordOf(data);
}

/**
 * map builds a new array first, so the sort by displayOrder leaves the response untouched;
 * constants with equal orders keep their sequence.
 */
export async function fetchSupportConstants(domain: string, signal: AbortSignal): Promise<SupportConstant[]> {
  const { data } = await api.support.get('core/constants', { params: { domain }, signal });
  return arrayOf<SupportConstant>(data)
    .map(constant => ({ ...constant, title: textOf(constant.title) }))
    .sort((one, other) => one.displayOrder - other.displayOrder);
}

export async function fetchSupportSystems(signal: AbortSignal): Promise<SupportSystem[]> {
  const { data } = await api.support.get('scope/systems', { signal });
  return arrayOf<SupportSystem>(data).map(system => ({ ...system, name: textOf(system.name) }));
}

export async function fetchSupportCategories(
  systemId: string,
  signal: AbortSignal,
): Promise<SupportCategory[]> {
  const { data } = await api.support.get(`scope/categories/${segment(systemId)}`, { signal });
  return arrayOf(data);
}

/**
 * Rows and total come from the same response; without a totalCount the total is 0.
 */
export async function fetchSupportTickets(
  { filters, search, startRow }: { filters: TicketFilters; search: string; startRow: number },
  signal?: AbortSignal,
): Promise<RowPage<TicketRow>> {
  const body = buildListRequest(filters, search, startRow);
  const { data } = await api.support.post<{ totalCount?: number } | null>('ticket/list', body, { signal });
  return { rows: listOf(data), totalRows: data?.totalCount ?? 0 };
}

/**
 * The ticketId of the argument overrides whatever the response holds, so a returned record has the
 * id it was asked for. A response that is not an object gives null.
 */
export async function fetchSupportTicket(
  ticketId: string,
  signal?: AbortSignal,
): Promise<SupportTicket | null> {
  const { data } = await api.support.get(`ticket/${segment(ticketId)}`, { signal });
  return isJsonObject(data) ? { ...data, ticketId } : null;
}

/**
 * Attachments come at two levels, those of the ticket and those of each message, and both go
 * through attachmentsOf to get the same shape.
 */
export async function fetchSupportConversation(
  ticketId: string,
  signal?: AbortSignal,
): Promise<TicketConversation> {
  const { data } = await api.support.get<TicketConversation | null>(`message/${segment(ticketId)}`, {
    signal,
  });
  return {
    ticketAttachments: attachmentsOf(data?.ticketAttachments),
    messages: arrayOf(data?.messages).map(message => ({
      ...message,
      attachments: attachmentsOf(message.attachments),
    })),
  };
}

/**
 * Copies only four fields, so any others that the server sends are dropped. A missing size becomes
 * 0.
 */
function attachmentsOf(attachments: TicketAttachment[] | undefined): TicketAttachment[] {
  return arrayOf(attachments).map(({ ticketAttachmentId, fileName, contentType, sizeBytes }) => ({
    ticketAttachmentId,
    fileName: textOf(fileName),
    contentType: textOf(contentType),
    sizeBytes: sizeBytes ?? 0,
  }));
}

/**
 * No slash is added between the two parts, so the configured support address must end with one.
 */
export function attachmentAddress({ ticketAttachmentId }: TicketAttachment): string {
  return `${appConfig.services.support}message/attachment/${segment(ticketAttachmentId)}`;
}

export async function fetchSupportHistory(ticketId: string, signal: AbortSignal): Promise<TicketChange[]> {
  const { data } = await api.support.get(`ticket/${segment(ticketId)}/history`, { signal });
  return arrayOf(data);
}

export async function createSupportTicket(form: NewTicketForm): Promise<CreatedTicket> {
  const { data } = await api.support.post<CreatedTicket | null>('ticket/', buildCreateTicketBody(form));
  return recordOf(data);
}

/**
 * Needs the ticket's id, so it can only run after the ticket was created. With no photos it sends
 * nothing.
 */
export async function uploadSupportAttachments(
  ticketId: string,
  photos: readonly SupportPhoto[],
): Promise<void> {
  if (photos.length > 0)
    await postWithPhotos(`message/${segment(ticketId)}/attachment`, new FormData(), photos);
}

/**
 * The text fields are added only when the trimmed text is not empty, so a reply can consist of
 * photos alone. The form carries strings, hence String and JSON.stringify.
 */
export function replyToSupportTicket(
  ticketId: string,
  text: string,
  photos: readonly SupportPhoto[],
): Promise<void> {
  const form = new FormData();
  if (text.trim() !== '') {
    form.append('bodyContentType', DOCUMENT_CONTENT_TYPE);
    form.append('bodySchemaVersion', String(DOCUMENT_SCHEMA_VERSION));
    form.append('bodyDocument', JSON.stringify(documentFromText(text.trim())));
  }
  return postWithPhotos(`message/${segment(ticketId)}/reply`, form, photos);
}

async function postWithPhotos(path: string, form: FormData, photos: readonly SupportPhoto[]): Promise<void> {
  // Files are appended one at a time, which keeps their order, and all must succeed before the
  // post; if one fails, nothing is sent.
  for (const { uri, name, mimeType } of photos)
    await appendFile(form, 'files', { uri, name, type: mimeType });
  await api.support.post(path, form, AS_FORM);
}

export async function approveSupportTicket(ticketId: string): Promise<void> {
  await api.support.post(`approval/${segment(ticketId)}/approve`);
}

export async function rejectSupportTicket(ticketId: string, reason: string): Promise<void> {
  await api.support.post(`approval/${segment(ticketId)}/reject`, { reason: reason.trim() });
}

export async function submitSupportDraft(ticketId: string): Promise<void> {
  await api.support.post(`approval/${segment(ticketId)}/submit`);
}

export async function deleteSupportDraft(ticketId: string): Promise<void> {
  await api.support.delete(`ticket/${segment(ticketId)}`);
}

/**
 * A note of only spaces is sent as null. Whether a status needs a note is answered by
 * statusNeedsNote, not here.
 */
export async function changeSupportTicketStatus(
  ticketId: string,
  statusId: string,
  note: string,
): Promise<void> {
  const body = { statusId, targetTeamId: null, note: note.trim() || null };
  await api.support.post(`ticket/${segment(ticketId)}/status`, body);
}
