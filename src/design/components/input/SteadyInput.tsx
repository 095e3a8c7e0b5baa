import { type Ref, useContext, useEffect, useState } from 'react';
import { TextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native';

import { FieldsLockContext } from './FieldsLock';
import { keptCursor, type TypedText } from './keptCursor';

interface SteadyInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/**
 * The text input inside every field. It is read-only while its form is being sent. If a field formats the typed text,
 * the cursor stays behind the same digits.
 */
export function SteadyInput({ value, editable, selection, onChange, ...input }: SteadyInputProps) {
  const isLocked = useContext(FieldsLockContext);
  const [typed, setTyped] = useState<TypedText | null>(null);
  const isRewritten = typed !== null && value !== undefined && value !== typed.text;

  // On a phone, `selection` would hold the cursor in its place, so it is set only once.
  useEffect(() => {
    const timer = typed && setTimeout(() => setTyped(null));
    return () => clearTimeout(timer ?? undefined);
  }, [typed]);

  return (
    <TextInput
      {...input}
      value={value}
      editable={!isLocked && editable}
      selection={isRewritten ? { start: keptCursor(typed, value) } : selection}
      onChange={event => {
        setTyped(typedIn(event));
        onChange?.(event);
      }}
    />
  );
}

/** A phone sends the cursor with the event, and a browser has it in the field. The types lack both. */
function typedIn({ nativeEvent }: TextInputChangeEvent): TypedText {
  const { text, selection, target } = nativeEvent as {
    text: string;
    selection?: { end: number };
    target?: { selectionEnd?: number };
  };
  return { text, cursor: selection?.end ?? target?.selectionEnd ?? text.length };
}
