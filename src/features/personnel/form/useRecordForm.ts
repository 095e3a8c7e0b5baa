import { useState } from 'react';

import type { PersonnelRecord } from '../rules';
import { type FormErrors, validateFields } from './validation';
import { type FormValue, type FormValues, toFormValues } from './values';
import type { FieldList } from '../schema/fields';

export interface RecordForm {
  values: FormValues;
  /** Empty until the user has tried to save. */
  errors: FormErrors;
  change: (name: string, value: FormValue) => void;
  /** Hands on the fields that the user has touched, unless one of the form's is wrong. */
  submit: (save: (edits: FormValues) => unknown) => void;
  /** These edits are the record's now. What was typed while they were on their way stays. */
  settle: (saved: FormValues) => void;
}

/** Keeps only what the user has touched, so every other field follows the record. */
export function useRecordForm(fields: FieldList, record: PersonnelRecord | undefined): RecordForm {
  const [edits, setEdits] = useState<FormValues>({});
  const [isTried, setIsTried] = useState(false);
  const values = { ...toFormValues(fields, record), ...edits };

  function change(name: string, value: FormValue) {
    setEdits(last => ({ ...last, [name]: value }));
  }

  function submit(save: (edits: FormValues) => unknown) {
    setIsTried(true);
    if (Object.keys(validateFields(fields, values)).length === 0) save(edits);
  }

  function settle(saved: FormValues) {
    setIsTried(false);
    setEdits(last =>
      Object.fromEntries(Object.entries(last).filter(([name, value]) => value !== saved[name])),
    );
  }

  return { values, errors: isTried ? validateFields(fields, values) : {}, change, submit, settle };
}
