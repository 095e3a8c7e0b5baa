/*
 * Lets the customer's side pick a new status and add a note, then sends both as one change. The
 * status titles come from a server list, while the statuses on offer come from
 * CUSTOMER_STATUS_TARGETS. The choice and the note are checked together by statusChangeProblem,
 * and its message appears only after the first attempt to save.
 */
import { useState } from 'react';

import { AppText, ChipGroup, TextField } from '@/design';
import { Answer, FormSheet } from '@/patterns';

import { useSupportConstants } from '../../queries';
import { REASON_MAX, SUPPORT_CONSTANT_DOMAINS, type SupportConstant, titlesOf } from '../../rules';
import { CUSTOMER_STATUS_TARGETS, statusNeedsNote } from '../../states';
import { statusChangeProblem } from '../rules';
import { type ActionSheetProps, sheetTitle } from './actionSheet';
import { useChangeSupportTicketStatus } from './changes';

export function StatusChangeSheet({ visible, ticket, onClose }: ActionSheetProps) {
  // Starts with no status chosen, which statusChangeProblem reports before it looks at the note.
  const [statusId, setStatusId] = useState('');
  const [note, setNote] = useState('');
  const [isTried, setIsTried] = useState(false);
  const statuses = useSupportConstants(SUPPORT_CONSTANT_DOMAINS.status);
  const change = useChangeSupportTicketStatus(ticket.ticketId, { onDone: onClose });
  // Depends on both fields: choosing a status that needs a note can turn an empty note into a
  // problem, and the label of the text field changes with it.
  const problem = statusChangeProblem(statusId, note);

  // Marking the attempt first is what makes the problem visible; with a problem, nothing is sent
  // and the sheet stays as it is.
  function confirm() {
    setIsTried(true);
    if (!problem) void change.run({ statusId, note });
  }

  return (
    <FormSheet
      testID="sheet-ticket-status"
      visible={visible}
      title={sheetTitle('تغییر وضعیت —', ticket)}
      onClose={onClose}
      saveLabel="ثبت وضعیت"
      saveTestID="btn-ticket-status-save"
      change={change}
      problem={isTried && problem}
      problemTone="warning"
      failureTestID="ticket-status-error"
      onSave={confirm}
    >
      <AppText variant="label">وضعیت تازه</AppText>
      <Answer read={statuses} heights={[36]} canRetryForbidden failureText="فهرست دریافت نشد.">
        {constants => (
          <ChipGroup
            testID="ticket-new-status"
            accessibilityLabel="وضعیت تازه"
            options={targetOptions(constants)}
            value={statusId}
            onChange={setStatusId}
          />
        )}
      </Answer>
      <TextField
        multiline
        testID="input-status-note"
        label={statusNeedsNote(statusId) ? 'علت (برای پشتیبانی)' : 'توضیح برای پشتیبانی (اختیاری)'}
        value={note}
        numberOfLines={3}
        maxLength={REASON_MAX}
        onChangeText={setNote}
      />
    </FormSheet>
  );
}

/** Leaves out a status without a title from the server. */
function targetOptions(statuses: readonly SupportConstant[]) {
  // The order of the chips is that of CUSTOMER_STATUS_TARGETS, not of the server's list. A target
  // the server doesn't name gets an empty label, which the filter then drops.
  const titles = titlesOf(statuses);
  return CUSTOMER_STATUS_TARGETS.map(value => ({ value, label: titles[value] ?? '' })).filter(
    ({ label }) => label,
  );
}
