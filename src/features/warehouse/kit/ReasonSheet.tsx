import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { ConfirmSheet, type Progress } from '@/patterns';

import { NoteField } from './NoteField';

interface ReasonField {
  label: string;
  initial?: string;
  max: number;
  required?: boolean;
  requiredError?: string;
}

interface ReasonSheetProps {
  visible: boolean;
  title: string;
  message: string;
  warning?: string;
  confirmLabel: string;
  isDanger?: boolean;
  description?: ReasonField;
  /** The change that the confirmation starts. The sheet shows its progress and error, and stays open meanwhile. */
  change: Progress;
  /** Called with the text. A required reason is trimmed, an optional one isn't. */
  onConfirm: (text: string) => void;
  onClose: () => void;
  testID: string;
}

/** A confirmation that may ask for a reason. Use it in a `SheetSlot`, which resets the text at each opening. */
export function ReasonSheet({ description, change, onConfirm, ...sheet }: ReasonSheetProps) {
  const [text, setText] = useState(description?.initial ?? '');
  const [error, setError] = useState('');

  function confirm() {
    if (!description?.required) onConfirm(text);
    else if (text.trim()) onConfirm(text.trim());
    else setError(description.requiredError ?? `${description.label} الزامی است.`);
  }

  function edit(next: string) {
    setText(next);
    setError('');
  }

  return (
    <ConfirmSheet {...sheet} change={change} onConfirm={confirm}>
      {description && (
        <NoteField
          label={description.required ? `${description.label} *` : description.label}
          value={text}
          max={description.max}
          counter={toPersianDigits(`${text.length} از ${description.max} نویسه`)}
          error={error}
          onChangeText={edit}
          testID={`${sheet.testID}-description`}
        />
      )}
    </ConfirmSheet>
  );
}
