/*
 * Shows the form for one sub-record, with its inputs drawn from the fields of the spec. Whether
 * `row` is given decides between editing and adding, both for the words and for the request.
 * Saving passes through the form's submit, which is handed `saving.run`, and a finished change
 * closes the sheet.
 */
import { FormSheet } from '@/patterns';

import { PersonnelFields } from '../form/PersonnelFields';
import { useRecordForm } from '../form/useRecordForm';
import type { PersonnelRecord } from '../rules';
import type { SubRecordSpec } from '../schema/subRecords';
import { useSaveSubRecord } from './changes';

interface SubRecordFormSheetProps {
  visible: boolean;
  spec: SubRecordSpec;
  employeeId: string;
  /** Missing for a new row. */
  row?: PersonnelRecord;
  onClose: () => void;
}

export function SubRecordFormSheet({ visible, spec, employeeId, row, onClose }: SubRecordFormSheetProps) {
  const form = useRecordForm(spec.fields, row);
  // Gets the same `row` as the form, so both agree on whether this is an edit.
  const saving = useSaveSubRecord(spec, employeeId, row, { onDone: onClose });

  return (
    <FormSheet
      testID="sheet-sub-record"
      visible={visible}
      title={`${row ? 'ویرایش' : 'افزودن'} ${spec.singular}`}
      onClose={onClose}
      saveLabel="ثبت"
      saveTestID="btn-sub-record-save"
      change={saving}
      failureTestID="sub-record-error"
      onSave={() => form.submit(saving.run)}
    >
      <PersonnelFields fields={spec.fields} form={form} />
    </FormSheet>
  );
}
