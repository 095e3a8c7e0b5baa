/*
 * Edits a member's role with a single checkbox: checked means supervisor. The choice stays in the
 * sheet until it is saved, and the sheet closes when the change is done.
 */
import { useState } from 'react';

import { CheckRow } from '@/design';
import { FormSheet } from '@/patterns';

import { useUpdateMemberRole } from '../changes';
import { nameOf, type WarehouseMember } from '../rules';

interface RoleSheetProps {
  visible: boolean;
  member: WarehouseMember;
  /**
   * Used in the title if the member record has no warehouse name of its own.
   */
  warehouseName: string;
  onClose: () => void;
}

export function RoleSheet({ visible, member, warehouseName, onClose }: RoleSheetProps) {
  // Taken from the member only when the sheet mounts; a later change of the prop doesn't move the
  // checkbox. `!!` turns a missing value into false.
  const [isSupervisor, setIsSupervisor] = useState(!!member.isSupervisor);
  const change = useUpdateMemberRole(member, { onDone: onClose });

  return (
    <FormSheet
      visible={visible}
      title={`ویرایش نقش کاربر ${nameOf(member)} از ${member.warehouseName || warehouseName}`}
      saveLabel="ویرایش"
      change={change}
      onSave={() => void change.run(isSupervisor)}
      onClose={onClose}
      testID="sheet-member-role"
      saveTestID="sheet-member-role-confirm"
      cancelTestID="sheet-member-role-cancel"
      failureTestID="member-role-error"
    >
      <CheckRow
        label="آیا کاربر سرپرست انبار می‌باشد؟"
        checked={isSupervisor}
        onChange={setIsSupervisor}
        testID="check-member-supervisor"
      />
    </FormSheet>
  );
}
