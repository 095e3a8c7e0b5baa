/*
 * Shows a button for each action that the ticket and the user's scope allow, and the sheet of the
 * button that was pressed. actionsOf decides which actions appear and in which order; ACTIONS
 * supplies the look and the sheet of each. The pressed action is kept in state, and each sheet
 * clears it through onClose.
 */
import { useState } from 'react';

import { AppButton, Card } from '@/design';
import { SheetSlot } from '@/patterns';

import type { SupportScope, SupportTicket } from '../../rules';
import { actionsOf, type TicketAction } from '../rules';
import { ApproveSheet } from './ApproveSheet';
import { CancelSheet } from './CancelSheet';
import { DeleteDraftSheet } from './DeleteDraftSheet';
import { RejectSheet } from './RejectSheet';
import { StatusChangeSheet } from './StatusChangeSheet';
import { SubmitDraftSheet } from './SubmitDraftSheet';

/**
 * Needs an entry for every TicketAction, since both the buttons and the slot look actions up here
 * without a check. The sheets are interchangeable because they all take ActionSheetProps. "as
 * const" keeps the variants as literal types; the order of entries has no effect on the buttons.
 */
const ACTIONS = {
  approve: { title: 'تأیید درخواست', variant: 'primary', testID: 'btn-ticket-approve', Sheet: ApproveSheet },
  reject: {
    title: 'عدم تایید درخواست',
    variant: 'secondary',
    testID: 'btn-ticket-reject',
    Sheet: RejectSheet,
  },
  submit: {
    title: 'ارسال پیش‌نویس',
    variant: 'primary',
    testID: 'btn-draft-submit',
    Sheet: SubmitDraftSheet,
  },
  deleteDraft: {
    title: 'حذف پیش‌نویس',
    variant: 'danger',
    testID: 'btn-draft-delete',
    Sheet: DeleteDraftSheet,
  },
  status: {
    title: 'تغییر وضعیت',
    variant: 'secondary',
    testID: 'btn-ticket-status',
    Sheet: StatusChangeSheet,
  },
  cancel: { title: 'لغو درخواست', variant: 'danger', testID: 'btn-ticket-cancel', Sheet: CancelSheet },
} as const;

interface TicketActionsProps {
  ticket: SupportTicket;
  scope: SupportScope;
}

/** An open sheet stays open, even if the ticket no longer allows its action. */
export function TicketActions({ ticket, scope }: TicketActionsProps) {
  // Holds the action rather than a flag for each sheet, so at most one sheet is chosen at a time;
  // null means none.
  const [open, setOpen] = useState<TicketAction | null>(null);
  const actions = actionsOf(ticket, scope);

  return (
    <>
      {actions.length > 0 && (
        <Card testID="card-ticket-actions" title="اقدام‌ها">
          {actions.map(action => {
            const { title, variant, testID } = ACTIONS[action];
            return (
              <AppButton
                key={action}
                testID={testID}
                title={title}
                variant={variant}
                onPress={() => setOpen(action)}
              />
            );
          })}
        </Card>
      )}
      <SheetSlot sheet={open}>
        {(action, visible) => {
          // The action comes from the slot and not from the list of allowed actions, so a
          // refreshed ticket that loses the action doesn't remove the sheet in use.
          const { Sheet } = ACTIONS[action];
          return <Sheet visible={visible} ticket={ticket} onClose={() => setOpen(null)} />;
        }}
      </SheetSlot>
    </>
  );
}
