/*
 * Asks the user to confirm before an employee is deleted. Confirming runs the change, whose state
 * the sheet receives, and when it is done `leave` closes the sheet and returns to the staff list.
 */
import { ConfirmSheet, useMoves } from '@/patterns';

import { type Employee, fullNameOf, PERSONNEL_ROUTE } from '../rules';
import { useDeletePersonnel } from './changes';

interface DeletePersonnelSheetProps {
  visible: boolean;
  employee: Employee;
  onClose: () => void;
}

export function DeletePersonnelSheet({ visible, employee, onClose }: DeletePersonnelSheetProps) {
  const { returnTo } = useMoves();
  // `leave` is a function declaration, so it can be passed here, above its definition.
  const deletion = useDeletePersonnel(employee.employeeId, { onDone: leave });

  function leave() {
    onClose();
    returnTo(PERSONNEL_ROUTE);
  }

  return (
    <ConfirmSheet
      isDanger
      testID="sheet-personnel-delete"
      visible={visible}
      title="حذف پرسنل"
      message={`«${fullNameOf(employee) || 'این پرسنل'}» حذف شود؟ اگر حذف ممکن نباشد، پرسنل غیرفعال می‌شود.`}
      confirmLabel="حذف"
      change={deletion}
      onConfirm={() => void deletion.run()}
      onClose={onClose}
    />
  );
}
