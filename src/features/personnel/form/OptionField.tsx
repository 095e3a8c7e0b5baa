/*
 * Connects a select field to the options of a personnel field, and translates between the form's
 * empty text and the null that the select uses for no choice.
 */
import { SelectField } from '@/design';

import { usePersonnelOptions } from '../queries';
import type { PersonnelFieldSpec } from '../schema/fields';

interface OptionFieldProps {
  field: PersonnelFieldSpec;
  value: string;
  error?: string;
  onChange: (value: string) => void;
  testID: string;
}

export function OptionField({ field, value, error, onChange, testID }: OptionFieldProps) {
  // The loaded choices are spread first below, so the props after them take precedence.
  const choices = usePersonnelOptions(field.options ?? '');
  return (
    <SelectField
      {...choices}
      testID={testID}
      label={field.label}
      required={field.required}
      clearable={!field.required}
      hint={field.helper}
      value={value || null}
      error={error}
      onChange={chosen => onChange(chosen ?? '')}
    />
  );
}
