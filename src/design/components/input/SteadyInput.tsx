import { type Ref, useContext, useEffect, useState } from 'react';
import { TextInput, type TextInputChangeEvent, type TextInputProps } from 'react-native';

import { FieldsLockContext } from './FieldsLock';
import { keptCursor, type TypedText } from './keptCursor';

interface SteadyInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/**
 * The platform's text input, as every field needs it: it takes nothing while its form is being sent, and where a field
 * rewrites what is typed, the cursor stays behind the same digits.
 */
export function SteadyInput({ value, editable, selection, onChange, ...input }: SteadyInputProps) {
  const isLocked = useContext(FieldsLockContext);
  const [typed, setTyped] = useState<TypedText | null>(null);
  const isRewritten = typed !== null && value !== undefined && value !== typed.text;

  // A phone holds the cursor wherever it is told to be, so it's told once.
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

/** A phone tells the cursor with the change, a browser keeps it in the field; the types know of neither. */
function typedIn({ nativeEvent }: TextInputChangeEvent): TypedText {
  const { text, selection, target } = nativeEvent as {
    text: string;
    selection?: { end: number };
    target?: { selectionEnd?: number };
  };
  return { text, cursor: selection?.end ?? target?.selectionEnd ?? text.length };
}
