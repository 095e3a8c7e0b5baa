/*
 * Builds sample tickets in memory and changes them the way support work would. Each ticket keeps a
 * record with bare ids beside its attachments, messages and change log, and recordOf adds the
 * titles when the ticket is read. Seeding goes through newTicket and then, for tickets no longer
 * new, answerTicket, which adds a message and leaves the status and the log entry to changeTicket.
 * Those last two mutate the ticket they are given, so every holder of that object sees the change.
 */
import { serverNow, serverTime } from '@/features/sampleBusiness/days';
import { sampleId } from '@/features/sampleBusiness/ids';
import { freshNumber } from '@/features/sampleBusiness/living/living';
import { fullName, staff } from '@/features/sampleBusiness/people';

import { documentFromText } from '../blockDocument';
import { findCategory } from '../newTicket/rules';
import type { SupportTicket, TicketAttachment, TicketChange, TicketMessage, TicketRow } from '../rules';
import { SUPPORT_APPROVAL_ID as APPROVAL, SUPPORT_STATUS_ID as STATUS } from '../states';
import { categories, PRIORITY, system, titleOf } from './constants';

export interface SampleAttachment extends TicketAttachment {
  imagePath: string;
}

export interface SampleTicket {
  /** The buyer who created the ticket; missing if it was the seller. */
  buyerId?: string;
  /**
   * categoryId is added because neither joined type has it, and recordOf needs it to find the
   * category's title.
   */
  record: SupportTicket & TicketRow & { categoryId: string | null };
  attachments: SampleAttachment[];
  messages: (Omit<TicketMessage, 'attachments'> & { attachments: SampleAttachment[] })[];
  changes: TicketChange[];
}

export const AUTHOR = fullName(staff[0]);

/** The ticket's record, with the titles that the server adds. */
export function recordOf({ record }: SampleTicket): SupportTicket & TicketRow {
  // The titles are worked out on each read and placed after the spread, so they follow the current
  // ids and replace any title stored in the record.
  return {
    ...record,
    systemName: system.name,
    categoryTitle: findCategory(categories, record.categoryId)?.title,
    statusTitle: titleOf(record.statusId),
    priorityTitle: titleOf(record.priorityId),
    approvalStateTitle: titleOf(record.approvalStateId),
  };
}

export function newTicket(number: number, details: Partial<SampleTicket['record']>): SampleTicket {
  // details come last and can replace any default, even the id; without them the ticket is new and
  // already approved.
  const record = {
    ticketId: sampleId('ticket', number),
    ticketNo: `TK-${number}`,
    systemId: system.systemId,
    categoryId: null,
    statusId: STATUS.new,
    approvalStateId: APPROVAL.approved,
    insertDate: serverNow(),
    ...details,
  };
  return { record, attachments: [], messages: [], changes: [] };
}

export function changeTicket(
  ticket: SampleTicket,
  field: 'statusId' | 'approvalStateId',
  id: string,
  more: Partial<TicketChange> = {},
): void {
  // The entry must be added before the field is assigned, since oldValueDisplay reads the old id
  // from the record. more comes last, so it can replace the author and the date.
  ticket.changes.push({
    changeLogId: sampleId('other', freshNumber()),
    fieldLabel: field === 'statusId' ? 'وضعیت' : 'وضعیت تأیید',
    oldValueDisplay: titleOf(ticket.record[field]),
    newValueDisplay: titleOf(id),
    insertUserName: AUTHOR,
    insertDate: serverNow(),
    ...more,
  });
  ticket.record[field] = id;
}

/** Adds an answer from support, and sets the ticket's new status. */
export function answerTicket(ticket: SampleTicket, statusId: string, insertDate = serverNow()): void {
  const body = 'سلام. مورد بررسی و اصلاح شد؛ لطفاً یک بار دیگر امتحان کنید و نتیجه را بنویسید.';
  const ticketMessageId = sampleId('message', freshNumber());
  ticket.messages.push({
    ticketMessageId,
    body,
    authorName: null,
    isFromSupport: true,
    insertDate,
    attachments: [],
  });
  changeTicket(ticket, 'statusId', statusId, { insertUserName: 'پشتیبانی کوروانتا', insertDate });
}

export const NEWEST_NUMBER = 1026;
const TICKET_COUNT = 26;

/** The newest tickets; the older ones have the same subjects, and are closed. */
const SUBJECTS: [title: string, statusId: string, approvalStateId?: string][] = [
  ['فاکتور نهایی چاپ نمی‌شود', STATUS.waitingForCustomer],
  ['دسترسی انباردار تازه به کاردکس کالا', STATUS.new, APPROVAL.pendingApproval],
  ['افزودن شعبهٔ اصفهان به گزارش فروش', STATUS.new, APPROVAL.draft],
  ['موجودی انبار کرج پس از انتقال بین انباری با شمارش آخر ماه یکی نیست', STATUS.resolved],
  ['پیامک پیش‌فاکتور به مشتری نمی‌رسد', STATUS.inReview],
  ['تغییر رنگ نشان کسب‌وکار', STATUS.new, APPROVAL.rejected],
  ['کندی جستجوی کالا', STATUS.technicalReview],
];

/**
 * Index 0 is the newest ticket. For example, index 8 takes subject 1 (8 % 7), number 1018,
 * category 0 and the high priority ((8 + 2) % 4 = 2); it is closed and approved, created 34 days
 * ago and answered 33 days ago.
 */
function seededTicket(index: number): SampleTicket {
  const [title, ...state] = SUBJECTS[index % SUBJECTS.length];
  // Past the first round of subjects the listed state is ignored, approval included, so an older
  // copy of the draft subject is closed and approved.
  const [statusId, approvalStateId = APPROVAL.approved] = index < SUBJECTS.length ? state : [STATUS.closed];
  const daysAgo = 2 + index * 4;
  const ticket = newTicket(NEWEST_NUMBER - index, {
    title,
    bodyDocument: documentFromText(`سلام.\n${title}. لطفاً بررسی کنید.`),
    categoryId: categories[index % categories.length].categoryId,
    priorityId: Object.values(PRIORITY)[(index + 2) % 4],
    approvalStateId,
    rejectReason: approvalStateId === APPROVAL.rejected ? 'این کار از تنظیمات کسب‌وکار انجام می‌شود.' : null,
    insertDate: serverTime(daysAgo),
  });
  // Tickets that are still new get no answer; the others get one a day after they were created.
  if (statusId !== STATUS.new) answerTicket(ticket, statusId, serverTime(daysAgo - 1, '09:15'));
  return ticket;
}

export function seededTickets(): SampleTicket[] {
  const tickets = Array.from({ length: TICKET_COUNT }, (_, index) => seededTicket(index));
  // Only the newest ticket has files. Both show the same image, the PDF too.
  tickets[0].attachments = [
    { fileName: 'فاکتور.png', contentType: 'image/png', sizeBytes: 184_000 },
    { fileName: 'گزارش چاپگر.pdf', contentType: 'application/pdf', sizeBytes: 1_572_864 },
  ].map((file, index) => ({
    ...file,
    ticketAttachmentId: sampleId('ticket', 950 + index),
    imagePath: 'papers/invoice-1.svg',
  }));
  return tickets;
}
