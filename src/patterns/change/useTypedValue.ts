import { useEffect, useState } from 'react';

import type { ValueEditor } from './useSavedValue';

/**
 * For a text field over a saved value that is sent when the user leaves the field. `read` turns the text into the
 * value, or into null if the text must not be sent. When the field becomes fixed, the typed text is dropped. A field
 * whose text is sent after a pause calls the editor's `change` itself.
 */
export function useTypedValue<Value>(
  editor: ValueEditor<Value>,
  read: (text: string) => Value | null,
  isFixed: boolean,
) {
  const [typed, setTyped] = useState<string | null>(null);
  const { discard } = editor;
  if (isFixed && typed !== null) setTyped(null);
  useEffect(() => {
    if (isFixed) discard();
  }, [isFixed, discard]);

  return {
    /** Null while the field shows the saved value. */
    typed,
    type(text: string) {
      setTyped(text);
      const value = read(text);
      if (value === null) discard();
      else editor.hold(value);
    },
    commit() {
      setTyped(null);
      void editor.flush();
    },
    /** For a button beside the field. Replaces the typed text. */
    set(value: Value) {
      setTyped(null);
      editor.change(value);
    },
  };
}

export type TypedValue = Omit<ReturnType<typeof useTypedValue>, 'set'>;
