/*
 * Asks for confirmation, deletes a draft and then leaves its screen.
 */
import { ConfirmSheet, useMoves } from '@/patterns';

import { TICKETS_ROUTE } from '../../rules';
import { type ActionSheetProps, sheetTitle } from './actionSheet';
import { useDeleteSupportDraft } from './changes';

export function DeleteDraftSheet({ visible, ticket, onClose }: ActionSheetProps) {
  const { goBack } = useMoves();
  const deletion = useDeleteSupportDraft(ticket.ticketId, { onDone: leave });

  // Runs once the deletion is done. Dismissing the sheet calls onClose alone, so the user then
  // stays on the draft. The hook above can take this function before its declaration because
  // function declarations are hoisted.
  function leave() {
    onClose();
    goBack(TICKETS_ROUTE);
  }

  return (
    <ConfirmSheet
      change={deletion}
      isDanger
      testID="sheet-draft-delete"
      visible={visible}
      title={sheetTitle('حذف پیش‌نویس', ticket)}
      message="این پیش‌نویس حذف می‌شود و برنمی‌گردد."
      confirmLabel="حذف پیش‌نویس"
      onConfirm={() => void deletion.run()}
      onClose={onClose}
    />
  );
}
