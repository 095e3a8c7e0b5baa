/*
 * Adds a required reason to ConfirmSheet. The caller supplies the rule for the text and gets the
 * trimmed reason back, but only once that rule finds nothing wrong.
 */
import { type ComponentProps, useState } from 'react';

import { TextField } from '@/design';
import { ConfirmSheet } from '@/patterns';

import { REASON_MAX } from '../../rules';

interface ReasonSheetProps extends Omit<ComponentProps<typeof ConfirmSheet>, 'onConfirm' | 'children'> {
  label: string;
  /** Returns what is wrong with the reason; null if it's valid. */
  check: (text: string) => string | null;
  onConfirm: (reason: string) => void;
}

export function ReasonSheet({ label, check, onConfirm, ...sheet }: ReasonSheetProps) {
  const [text, setText] = useState('');
  const [isTried, setIsTried] = useState(false);
  // Worked out again on each render, so after a failed attempt the error follows the text as the
  // user corrects it.
  const problem = check(text) ?? undefined;

  // The attempt is recorded even when the text is fine; until then the field shows no error, so an
  // untouched sheet doesn't open with a complaint.
  function confirm() {
    setIsTried(true);
    if (!problem) onConfirm(text.trim());
  }

  return (
    <ConfirmSheet {...sheet} onConfirm={confirm}>
      <TextField
        multiline
        testID={`${sheet.testID}-reason`}
        label={label}
        value={text}
        numberOfLines={3}
        maxLength={REASON_MAX}
        error={isTried ? problem : undefined}
        onChangeText={setText}
      />
    </ConfirmSheet>
  );
}
