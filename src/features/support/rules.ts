/*
 * Holds the shared vocabulary of the support feature: the shapes of the server's data, the limits
 * on input, and small helpers for routes and labels. A list row and a full ticket record extend
 * one common head with fields of their own. Titles arrive as lists of constants, which titlesOf
 * turns into a lookup by id. Many ticket fields may be null or absent, so readers must handle
 * both.
 */
import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import type { Maybe } from '@/core/server/records';

import type { BlockDocument } from './blockDocument';

export interface SupportScope {
  kind: string;
  canApprove: boolean;
}

export interface SupportConstant {
  id: string;
  title: string;
  displayOrder: number;
}

export interface SupportSystem {
  systemId: string;
  name: string;
}

/**
 * Categories nest through children, so a search by id has to walk the tree rather than only the
 * top level.
 */
export interface SupportCategory {
  categoryId: string;
  title: string;
  defaultPriorityId?: Maybe<string>;
  children?: Maybe<SupportCategory[]>;
}

/** The fields that a row of the list and the ticket's own record share. */
export interface TicketHead {
  ticketId: string;
  ticketNo?: Maybe<string>;
  title?: Maybe<string>;
  systemId?: Maybe<string>;
  systemName?: Maybe<string>;
  categoryTitle?: Maybe<string>;
  statusId?: Maybe<string>;
  statusTitle?: Maybe<string>;
  priorityId?: Maybe<string>;
  priorityTitle?: Maybe<string>;
  approvalStateId?: Maybe<string>;
  insertDate?: Maybe<string>;
}

export interface TicketRow extends TicketHead {
  rejectReason?: Maybe<string>;
}

export interface SupportTicket extends TicketHead {
  body?: Maybe<string>;
  bodyDocument?: Maybe<BlockDocument>;
  approvalStateTitle?: Maybe<string>;
}

export interface TicketAttachment {
  ticketAttachmentId: string;
  fileName: string;
  contentType: string;
  sizeBytes: number;
}

export interface TicketMessage {
  ticketMessageId: string;
  body?: Maybe<string>;
  bodyDocument?: Maybe<BlockDocument>;
  authorName?: Maybe<string>;
  isFromSupport?: Maybe<boolean>;
  insertDate?: Maybe<string>;
  attachments: TicketAttachment[];
}

export interface TicketConversation {
  ticketAttachments: TicketAttachment[];
  messages: TicketMessage[];
}

export interface TicketChange {
  changeLogId: string;
  fieldName?: Maybe<string>;
  fieldLabel?: Maybe<string>;
  oldValue?: Maybe<string>;
  oldValueDisplay?: Maybe<string>;
  newValue?: Maybe<string>;
  newValueDisplay?: Maybe<string>;
  reason?: Maybe<string>;
  insertUserName?: Maybe<string>;
  insertDate?: Maybe<string>;
}

/** A file on the device, ready to be uploaded. */
export interface SupportPhoto {
  uri: string;
  name: string;
  mimeType: string;
}

/** The titles of statuses, priorities and approval states always come from these lists of the server. */
export const SUPPORT_CONSTANT_DOMAINS = {
  status: 'sup.Tickets.Status',
  priority: 'sup.Tickets.Priority',
  approvalState: 'sup.Tickets.ApprovalState',
} as const;

export const REASON_MIN = 5;
export const REASON_MAX = 500;
export const TITLE_MAX = 200;
export const BODY_MAX = 8000;
export const MAX_ATTACHMENTS = 5;

/**
 * Builds the number from MAX_ATTACHMENTS, so the text follows the limit when it changes.
 */
export function attachmentLimitMessage(): string {
  return `هر پیام حداکثر ${toPersianDigits(MAX_ATTACHMENTS)} پیوست دارد.`;
}

export const TICKETS_ROUTE = '/support-tickets';

export function ticketRoute(id: string) {
  return { pathname: '/support-tickets/[id]', params: { id } } as const;
}

/**
 * The || also catches an empty result of isolateCode, so a ticket without a usable number shows
 * MISSING.
 */
export function ticketNoLabel(ticketNo: Maybe<string>): string {
  return isolateCode(ticketNo) || MISSING;
}

/**
 * Partial makes a lookup possibly undefined, so callers must cope with an id that has no title.
 */
export type Titles = Readonly<Partial<Record<string, string>>>;

/**
 * An undefined list, such as one not yet loaded, gives an empty lookup. If two constants share an
 * id, the later title wins.
 */
export function titlesOf(constants: readonly SupportConstant[] = []): Titles {
  return Object.fromEntries(constants.map(({ id, title }) => [id, title]));
}
