/*
 * Holds the rules of a new ticket apart from any view: the empty form, its checks, the request
 * body, the flattened category tree and the notice after creation. The form keeps plain strings,
 * with an empty one for "not chosen", and only the request body turns them into what the server
 * gets. The checks and the request both trim title and body, so the text that is measured is the
 * text that is sent.
 */
import { toPersianDigits } from '@/core/format/digits';
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

import { DOCUMENT_CONTENT_TYPE, DOCUMENT_SCHEMA_VERSION, documentFromText } from '../blockDocument';
import { BODY_MAX, type SupportCategory, type TicketHead, ticketNoLabel, TITLE_MAX } from '../rules';

export interface NewTicketForm {
  systemId: string;
  categoryId: string;
  priorityId: string;
  title: string;
  body: string;
}

/**
 * Category and priority are missing because they're optional.
 */
type NewTicketErrors = Partial<Record<'systemId' | 'title' | 'body', string>>;

/**
 * Little enough that both the answer to a creation and a fully fetched ticket can fill it.
 */
export type CreatedTicket = Pick<TicketHead, 'ticketId' | 'ticketNo'>;

export interface Creation {
  ticket: CreatedTicket;
  /** Even if the photos failed, the ticket has been created. */
  photosFailed: boolean;
}

export const EMPTY_TICKET: NewTicketForm = {
  systemId: '',
  categoryId: '',
  priorityId: '',
  title: '',
  body: '',
};

/**
 * Checks only the shape, 8-4-4-4-12 hexadecimal digits in either case.
 */
const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

/**
 * A field without a problem has no key at all, not an undefined one, because the sheet counts the
 * keys to decide whether it may send.
 */
export function newTicketErrors(form: NewTicketForm, photoCount = 0): NewTicketErrors {
  const title = form.title.trim();
  const body = form.body.trim();
  const errors: NewTicketErrors = {};
  if (form.systemId === '') errors.systemId = 'سیستم را انتخاب کنید.';
  if (title === '') errors.title = 'عنوان را وارد کنید.';
  if (title.length > TITLE_MAX) errors.title = `عنوان نباید بیش از ${toPersianDigits(TITLE_MAX)} نویسه باشد.`;
  // A photo replaces the body. Without the second argument the body is required.
  if (body === '' && photoCount === 0) errors.body = 'شرح درخواست را وارد کنید.';
  if (body.length > BODY_MAX) errors.body = `شرح نباید بیش از ${toPersianDigits(BODY_MAX)} نویسه باشد.`;
  return errors;
}

/** A ticket from the phone is never a draft, and names no page of the web panel. */
export function buildCreateTicketBody(form: NewTicketForm) {
  // The text travels as a block document, so the plain body stays null. A category or priority id
  // that isn't a UUID is sent as null, whereas the system id goes out unchanged.
  return {
    systemId: form.systemId,
    categoryId: uuidOrNull(form.categoryId),
    title: form.title.trim(),
    body: null,
    bodyContentType: DOCUMENT_CONTENT_TYPE,
    bodySchemaVersion: DOCUMENT_SCHEMA_VERSION,
    bodyDocument: documentFromText(form.body.trim()),
    priorityId: uuidOrNull(form.priorityId),
    menuId: null,
    menuPath: null,
    menuAutoCaptured: false,
    asDraft: false,
  };
}

function uuidOrNull(id: string): string | null {
  return UUID.test(id.trim()) ? id.trim() : null;
}

/** Lists each category before its children. A title begins with the titles of the ancestors. */
export function flatCategories(tree: SupportCategory['children'], above = ''): SupportCategory[] {
  return arrayOf(tree).flatMap(category => {
    // The separator is already part of the prefix. Under "a" the prefix is "a / ", so its child
    // "b" becomes "a / b" and the child's own children start with "a / b / ".
    const title = above + textOf(category.title);
    return [{ ...category, title }, ...flatCategories(category.children, `${title} / `)];
  });
}

export function findCategory(tree: SupportCategory['children'], id: string | null): SupportCategory | null {
  // Searches all levels. The category found has its full path as title. An id that isn't in the
  // tree gives null, as does a tree that hasn't loaded.
  return flatCategories(tree).find(({ categoryId }) => categoryId === id) ?? null;
}

/**
 * When the photos failed, the text asks for a reply with the photos and not for a new ticket,
 * since the ticket already exists.
 */
export function creationNotice({ ticket, photosFailed }: Creation): string {
  const number = ticketNoLabel(ticket.ticketNo);
  return photosFailed
    ? `درخواست ${number} ثبت شد، ولی عکس‌ها فرستاده نشدند؛ آنها را با یک پاسخ دوباره بفرستید.`
    : `درخواست ${number} ثبت شد.`;
}
