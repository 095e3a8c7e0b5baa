/*
 * Asks for confirmation before a sub-record is deleted and names the row by its headline.
 * Confirming runs the change from useDeleteSubRecord, which the sheet also receives as `change`.
 * The same onClose serves for dismissing the sheet and, as `onDone`, for a finished deletion.
 */
import { ConfirmSheet } from '@/patterns';

import type { PersonnelRecord } from '../rules';
import { rowIdOf, type SubRecordSpec } from '../schema/subRecords';
import { useDeleteSubRecord } from './changes';
import { headlineOf } from './rowTexts';

interface DeleteSubRecordSheetProps {
  visible: boolean;
  spec: SubRecordSpec;
  employeeId: string;
  row: PersonnelRecord;
  onClose: () => void;
}

export function DeleteSubRecordSheet({ visible, spec, employeeId, row, onClose }: DeleteSubRecordSheetProps) {
  const deletion = useDeleteSubRecord(spec, employeeId, rowIdOf(spec, row), { onDone: onClose });
  return (
    <ConfirmSheet
      isDanger
      testID="sheet-sub-record-delete"
      visible={visible}
      title={`حذف ${spec.singular}`}
      message={`«${headlineOf(spec, row)}» حذف شود؟`}
      confirmLabel="حذف"
      change={deletion}
      onConfirm={() => void deletion.run()}
      onClose={onClose}
    />
  );
}
