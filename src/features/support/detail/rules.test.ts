/*
 * Pins down the rules of the ticket screen: which actions and replies each kind of user gets in
 * each state, how a reason is measured, how file sizes read and which attachments count as
 * pictures.
 */
import { canReply, SUPPORT_APPROVAL_ID, SUPPORT_STATUS_ID } from '../states';
import { actionsOf, formatFileSize, isImageAttachment, rejectReasonProblem } from './rules';

// A row holds the kind of user, the status, the approval, the expected actions in button order and
// whether a reply is accepted. Kinds other than Requester get canApprove, so the Agent's empty
// list follows from the kind and not from a missing right.
test.each([
  ['OwnerAdmin', 'new', 'pendingApproval', ['approve', 'reject', 'cancel'], true],
  ['Requester', 'new', 'pendingApproval', ['cancel'], true],
  ['OwnerAdmin', 'waitingForCustomer', 'draft', ['submit', 'deleteDraft'], false],
  ['OwnerAdmin', 'waitingForCustomer', 'approved', ['status', 'cancel'], true],
  ['Requester', 'waitingForCustomer', 'approved', ['status'], true],
  ['OwnerAdmin', 'inReview', 'approved', ['cancel'], true],
  ['Requester', 'inReview', 'approved', [], true],
  ['OwnerAdmin', 'resolved', 'approved', ['status'], true],
  ['OwnerAdmin', 'closed', 'approved', [], false],
  ['OwnerAdmin', 'new', 'rejected', ['cancel'], false],
  ['Agent', 'new', 'pendingApproval', [], true],
] as const)('%s, a ticket that is %s and %s', (kind, status, approval, actions, takesReplies) => {
  const ticket = {
    ticketId: 't',
    statusId: SUPPORT_STATUS_ID[status],
    approvalStateId: SUPPORT_APPROVAL_ID[approval],
  };
  expect(actionsOf(ticket, { kind, canApprove: kind !== 'Requester' })).toEqual(actions);
  expect(canReply(ticket)).toBe(takesReplies);
});

// The first text has eight characters with its spaces but four without them, one short of the
// minimum of five. The second has six and passes.
test('a reason is measured without the spaces around it', () => {
  expect(rejectReasonProblem('  نشد.  ')).toBe('علت عدم تایید را بنویسید (دست‌کم ۵ نویسه).');
  expect(rejectReasonProblem('تکراری')).toBeNull();
});

// Covers the floor of one kilobyte, the exact point where megabytes begin, and a fraction.
test.each([
  [0, '۱ کیلوبایت'],
  [1_048_576, '۱ مگابایت'],
  [1_572_864, '۱٫۵ مگابایت'],
])('%i bytes are %s', (bytes, text) => {
  expect(formatFileSize(bytes)).toBe(text);
});

// Either the extension or the content type is enough, and only the last extension counts.
test.each([
  ['scan.PNG', '', true],
  ['scan', 'image/heic', true],
  ['scan.png.pdf', 'application/pdf', false],
])('%s of the type "%s" is a picture: %s', (fileName, contentType, isImage) => {
  expect(isImageAttachment({ ticketAttachmentId: 'a', fileName, contentType, sizeBytes: 1 })).toBe(isImage);
});
