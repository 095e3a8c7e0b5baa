import { useEffect, useState } from 'react';

import type { ValueEditor } from '@/patterns';

/**
 * A field over a saved value. Nothing is sent while the user types, and nothing at all for a field that was only looked
 * at; `read` gives the value that a text stands for, or null where it isn't to be sent. A field that has become fixed drops
 * what was being typed.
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
    /** Null while the field shows the editor's own value. */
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
    /** For a button beside the field: its value takes the place of what was typed. */
    set(value: Value) {
      setTyped(null);
      editor.change(value);
    },
  };
}

export type TypedValue = Omit<ReturnType<typeof useTypedValue>, 'set'>;
