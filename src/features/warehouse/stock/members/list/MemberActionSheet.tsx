/*
 * Offers the two actions on a member and reports the choice through onChoose, without carrying out
 * either. The members screen uses the reported value as the name of the next sheet, so the two
 * must match.
 */
import { ActionSheet } from '../../../kit';
import { nameOf, type WarehouseMember } from '../rules';

interface MemberActionSheetProps {
  visible: boolean;
  member: WarehouseMember;
  onChoose: (action: 'role' | 'remove') => void;
  onClose: () => void;
}

/**
 * `sheet` holds the remaining props, visible and onClose, which go to ActionSheet unchanged. A
 * member without a name gets a general title.
 */
export function MemberActionSheet({ member, onChoose, ...sheet }: MemberActionSheetProps) {
  return (
    <ActionSheet
      {...sheet}
      title={nameOf(member) || 'عضو انبار'}
      groups={[
        {
          title: 'عملیات',
          actions: [
            {
              key: 'edit',
              label: 'ویرایش نقش',
              icon: 'account-edit-outline',
              onPress: () => onChoose('role'),
            },
          ],
        },
        {
          title: 'حذف',
          actions: [
            {
              key: 'remove',
              label: 'حذف',
              icon: 'trash-can-outline',
              danger: true,
              onPress: () => onChoose('remove'),
            },
          ],
        },
      ]}
      testID="sheet-member-actions"
    />
  );
}
