/*
 * Draws the fields in the order of the list. A name must occur only once in it, because it is the
 * key and also finds the value, error and lock.
 */
import type { FieldList } from '../schema/fields';
import { PersonnelField } from './PersonnelField';
import type { RecordForm } from './useRecordForm';

interface PersonnelFieldsProps {
  fields: FieldList;
  form: RecordForm;
}

export function PersonnelFields({ fields, form }: PersonnelFieldsProps) {
  return fields.map(field => (
    <PersonnelField
      key={field.name}
      field={field}
      value={form.values[field.name]}
      error={form.errors[field.name]}
      locked={form.lockedNames.includes(field.name)}
      onChange={form.change}
    />
  ));
}
