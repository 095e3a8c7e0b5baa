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
  /** Unless a field has an error, calls `save` with the edited fields of a record, or with all fields of a new one. */
  submit: (save: (edits: FormValues) => unknown) => void;
  /** Drops the edits that have been saved, but keeps what the user has typed since. */
  settle: (saved: FormValues) => void;
}

/**
 * Keeps only the fields that the user has edited, so all others follow the record. A locked field isn't checked,
 * because the user couldn't correct it here.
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
