/*
 * Answers the support requests of the app from sample data during development. The handlers share
 * one desk of tickets and change it in place, so a reply or an approval shows up in later reads.
 * Those that act on one ticket find it through ticketAt, which refuses an unknown ticket or a
 * forbidden state before anything is changed. The state rules are the same functions that the
 * app's own screens use, so both sides agree on what is allowed.
 */
import { type DevFixtureForm, DevFixtureRefusal, registerDevFixture } from '@/core/server/devFixtures';
import type { GridRequest } from '@/core/server/gridRequest';
import { serverNow } from '@/features/sampleBusiness/days';
import { gridRows } from '@/features/sampleBusiness/grid';
import { sampleId } from '@/features/sampleBusiness/ids';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { freshNumber, living } from '@/features/sampleBusiness/living/living';

import type { buildCreateTicketBody } from './newTicket/rules';
import type { SupportScope } from './rules';
import { categories, constantsOf, PRIORITY, system } from './sample/constants';
import {
  answerTicket,
  AUTHOR,
  changeTicket,
  NEWEST_NUMBER,
  newTicket,
  recordOf,
  type SampleAttachment,
  type SampleTicket,
  seededTickets,
} from './sample/tickets';
import {
  canCancel,
  canDecide,
  canReply,
  customerStatusTargets,
  isDraft,
  SUPPORT_APPROVAL_ID as APPROVAL,
  SUPPORT_STATUS_ID as STATUS,
} from './states';

/**
 * Derived from the function that builds the real request, so a change to that body is checked here
 * too. The import is of the type alone and loads nothing at run time.
 */
type NewTicketBody = ReturnType<typeof buildCreateTicketBody>;

/**
 * Served to the app as the user's scope and also used in the checks below, so the buttons shown
 * and the steps accepted rest on the same rights.
 */
const SCOPE: SupportScope = { kind: 'OwnerAdmin', canApprove: true };

/**
 * The handlers alter what desk() returns and count on later calls to see it. lastNumber starts at
 * the newest seeded number, so new tickets continue from there.
 */
const desk = living(() => ({ tickets: seededTickets(), lastNumber: NEWEST_NUMBER }));

/** The id is the second segment of every path that names a ticket. */
function ticketAt(path: string, isAllowed: (record: SampleTicket['record']) => boolean = () => true) {
  const ticket = desk().tickets.find(({ record }) => record.ticketId === path.split('/')[1]);
  if (!ticket) throw new DevFixtureRefusal(404);
  // An unknown ticket gives 404; one that exists but is in the wrong state gives 400 with a
  // message. Callers that pass no rule accept any state.
  if (!isAllowed(ticket.record)) throw new DevFixtureRefusal(400, 'این کار در وضعیت فعلی درخواست ممکن نیست.');
  return ticket;
}

/**
 * Gives each uploaded file a fresh id and keeps its size and image path, not its bytes. The path
 * is what the attachment route redirects to later.
 */
function attachmentsOf({ files }: DevFixtureForm): SampleAttachment[] {
  return files.map(({ fileName, type, bytes, imagePath }) => ({
    ticketAttachmentId: sampleId('ticket', freshNumber()),
    fileName,
    contentType: type,
    sizeBytes: bytes.length,
    imagePath,
  }));
}

export function registerSupportDevFixtures(): void {
  registerDevFixture('support', 'GET', 'scope/me', () => SCOPE);
  registerDevFixture('support', 'GET', 'core/constants', ({ domain }) => constantsOf(domain));
  registerDevFixture('support', 'GET', 'scope/systems', () => [system]);
  registerDevFixture('support', 'GET', 'scope/categories/*', () => categories);
  registerTickets();
  registerMessages();
  registerSteps();
}

function registerTickets(): void {
  registerDevFixture<GridRequest>('support', 'POST', 'ticket/list', (request, _, { shopId }) => {
    // The shop is looked up in the same way as when a ticket is created, so a new ticket appears
    // in the list of the shop that made it.
    const own = desk().tickets.filter(({ buyerId }) => buyerId === findCustomer(shopId)?.shopId);
    const rows = gridRows(own.map(recordOf), request);
    // The total is counted before the page is cut out: for rows 0 to 20 of 45, the list has 20
    // entries and totalCount is 45. endRow itself is left out.
    return { list: rows.slice(request.startRow, request.endRow), totalCount: rows.length };
  });
  registerDevFixture('support', 'GET', 'ticket/*', (_, path) => recordOf(ticketAt(path)));
  registerDevFixture('support', 'GET', 'ticket/*/history', (_, path) => ticketAt(path).changes);
  registerDevFixture<NewTicketBody>('support', 'POST', 'ticket/', (body, _, { shopId }) => {
    // The counter is raised before it's read, so the first new ticket gets NEWEST_NUMBER + 1. The
    // priority comes after the spread so that its default wins over a null in the body.
    const ticket = newTicket(++desk().lastNumber, {
      ...body,
      priorityId: body.priorityId ?? PRIORITY.normal,
    });
    // Puts the new ticket first and adds the buyer that the list filters by. Without it the ticket
    // would be stored but missing from that shop's list.
    desk().tickets.unshift({ ...ticket, buyerId: findCustomer(shopId)?.shopId });
    return recordOf(ticket);
  });
  registerDevFixture('support', 'DELETE', 'ticket/*', (_, path) => {
    const { tickets } = desk();
    // ticketAt throws for an unknown ticket or one that isn't a draft before splice runs.
    // Otherwise indexOf could give -1, and splice would remove the last ticket instead.
    tickets.splice(tickets.indexOf(ticketAt(path, isDraft)), 1);
  });
}

function registerMessages(): void {
  registerDevFixture('support', 'GET', 'message/*', (_, path) => {
    const { attachments, messages } = ticketAt(path);
    return { ticketAttachments: attachments, messages };
  });
  registerDevFixture('support', 'GET', 'message/attachment/*', (_, path) => {
    // Here the second segment of the path is the word "attachment" and not a ticket's id, so
    // ticketAt can't help. The search covers the files of each ticket and those of its messages.
    const attachment = desk()
      .tickets.flatMap(ticket => [ticket, ...ticket.messages])
      .flatMap(({ attachments }) => attachments)
      .find(({ ticketAttachmentId }) => path.endsWith(ticketAttachmentId));
    if (!attachment) throw new DevFixtureRefusal(404);
    // The refusal serves as a redirect: status 302 with a Location header sends the request on to
    // the sample image.
    throw new DevFixtureRefusal(302, '', { Location: `/image/${attachment.imagePath}` });
  });
  registerDevFixture<DevFixtureForm>('support', 'POST', 'message/*/attachment', (form, path) => {
    // These files belong to the request itself and come back as ticketAttachments, apart from the
    // files of a message.
    ticketAt(path).attachments.push(...attachmentsOf(form));
  });
  registerDevFixture<DevFixtureForm>('support', 'POST', 'message/*/reply', (form, path) => {
    // A ticket that no longer takes replies, such as a closed one, is refused before the message
    // is added.
    const ticket = ticketAt(path, canReply);
    ticket.messages.push({
      ticketMessageId: sampleId('message', freshNumber()),
      bodyDocument: JSON.parse(form.fields.bodyDocument ?? 'null'),
      authorName: AUTHOR,
      insertDate: serverNow(),
      attachments: attachmentsOf(form),
    });
    // The sample has no support staff, so a new ticket is answered as soon as the business writes.
    const { statusId, approvalStateId } = ticket.record;
    // A new ticket that still waits for approval does take replies, but gets no answer here until
    // it's approved.
    if (statusId === STATUS.new && approvalStateId === APPROVAL.approved)
      answerTicket(ticket, STATUS.resolved);
  });
}

function registerSteps(): void {
  // Approving and rejecting share this condition, so a new ticket that was already rejected can't
  // then be approved.
  const undecidedAt = (path: string) => ticketAt(path, record => canDecide(record, SCOPE));

  registerDevFixture('support', 'POST', 'approval/*/approve', (_, path) =>
    changeTicket(undecidedAt(path), 'approvalStateId', APPROVAL.approved),
  );
  registerDevFixture('support', 'POST', 'approval/*/reject', ({ reason }, path) => {
    const ticket = undecidedAt(path);
    // The reason is kept on the record for the ticket's own view and is also passed along with the
    // change.
    ticket.record.rejectReason = reason;
    changeTicket(ticket, 'approvalStateId', APPROVAL.rejected, { reason });
  });
  // A submitted draft goes straight to approved, without waiting for a decision.
  registerDevFixture('support', 'POST', 'approval/*/submit', (_, path) =>
    changeTicket(ticketAt(path, isDraft), 'approvalStateId', APPROVAL.approved),
  );
  // Serves both a status change and a cancellation. Cancelling has a rule of its own because it
  // can be allowed where no other target is: a ticket in review offers an OwnerAdmin only the
  // cancellation.
  registerDevFixture('support', 'POST', 'ticket/*/status', ({ statusId, note }, path) => {
    const ticket = ticketAt(
      path,
      record =>
        customerStatusTargets(record, SCOPE.kind).includes(statusId) ||
        (statusId === STATUS.cancelled && canCancel(record, SCOPE.kind)),
    );
    changeTicket(ticket, 'statusId', statusId, { reason: note });
  });
}
