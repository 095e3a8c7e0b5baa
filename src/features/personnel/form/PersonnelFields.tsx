import { PersonnelField } from './PersonnelField';
import type { RecordForm } from './useRecordForm';
import type { FieldList } from '../schema/fields';

interface PersonnelFieldsProps {
  fields: FieldList;
  form: RecordForm;
  lockedNames?: readonly string[];
}

export function PersonnelFields({ fields, form, lockedNames = [] }: PersonnelFieldsProps) {
  return fields.map(field => (
    <PersonnelField
      key={field.name}
      field={field}
      value={form.values[field.name]}
      error={form.errors[field.name]}
      locked={lockedNames.includes(field.name)}
      onChange={form.change}
    />
  ));
}
