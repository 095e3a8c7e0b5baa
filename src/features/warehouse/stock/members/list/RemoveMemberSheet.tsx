/*
 * Asks for confirmation before a member is removed.
 */
import { ReasonSheet } from '../../../kit';
import { useRemoveMember } from '../changes';
import type { WarehouseMember } from '../rules';

interface RemoveMemberSheetProps {
  visible: boolean;
  member: WarehouseMember;
  onClose: () => void;
}

export function RemoveMemberSheet({ visible, member, onClose }: RemoveMemberSheetProps) {
  // Closing is tied to the finished removal and not to the press on confirm, so the sheet stays
  // while the request runs. The user can also close it through the same onClose.
  const remove = useRemoveMember(member, { onDone: onClose });
  return (
    <ReasonSheet
      visible={visible}
      title="هشدار"
      message="آیا از حذف عنوان انتخاب شده اطمینان دارید؟"
      confirmLabel="تایید"
      isDanger
      change={remove}
      onConfirm={() => void remove.run()}
      onClose={onClose}
      testID="sheet-member-remove"
    />
  );
}
