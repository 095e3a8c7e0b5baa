import { useState } from 'react';

import type { PersonnelRecord } from '../rules';
import type { FieldList } from '../schema/fields';
import { type FormErrors, validateFields } from './validation';
import { type FormValue, type FormValues, toFormValues } from './values';

export interface RecordForm {
  values: FormValues;
  lockedNames: readonly string[];
  /** Empty until the user has tried to save. */
  errors: FormErrors;
  change: (name: string, value: FormValue) => void;
  /** Hands on what the user has touched of a record, or all of a new one, unless a field is wrong. */
  submit: (save: (edits: FormValues) => unknown) => void;
  /** These edits are the record's now. What was typed while they were on their way stays. */
  settle: (saved: FormValues) => void;
}

/**
 * Keeps only what the user has touched, so every other field follows the record. A locked field isn't checked, as nobody
 * could put it right here.
 */
export function useRecordForm(
  fields: FieldList,
  record: PersonnelRecord | undefined,
  lockedNames: readonly string[] = [],
): RecordForm {
  const [edits, setEdits] = useState<FormValues>({});
  const [isTried, setIsTried] = useState(false);
  const values = { ...toFormValues(fields, record), ...edits };
  const errors = validateFields(
    fields.filter(({ name }) => !lockedNames.includes(name)),
    values,
  );

  function change(name: string, value: FormValue) {
    setEdits(last => ({ ...last, [name]: value }));
  }

  function submit(save: (edits: FormValues) => unknown) {
    setIsTried(true);
    if (Object.keys(errors).length === 0) save(record ? edits : values);
  }

  function settle(saved: FormValues) {
    setIsTried(false);
    setEdits(last =>
      Object.fromEntries(Object.entries(last).filter(([name, value]) => value !== saved[name])),
    );
  }

  return { values, lockedNames, errors: isTried ? errors : {}, change, submit, settle };
}
