import { useState } from 'react';

interface Draft<T> {
  draft: T;
  editing: boolean;
  begin: () => void;
  change: (draft: T) => void;
  cancel: () => void;
  submit: (value: T) => void;
}

/** The value that a sheet edits. The field only gets it on `submit`. */
export function useDraft<T>(value: T, onSubmit: (value: T) => void): Draft<T> {
  const [draft, change] = useState(value);
  const [editing, setEditing] = useState(false);
  return {
    draft,
    editing,
    begin: () => {
      change(value);
      setEditing(true);
    },
    change,
    cancel: () => setEditing(false),
    submit: submitted => {
      onSubmit(submitted);
      setEditing(false);
    },
  };
}
