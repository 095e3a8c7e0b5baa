import { useState } from 'react';

import { toLatinDigits } from '@/core/format/digits';
import { Stepper, type ValueEditor } from '@/patterns';

import { clampQty, clampQtyDraft } from './qtyText';

/** A slip of the thumb stays a number that can be counted. */
const MOST_DIGITS = 9;

interface QtyEditorProps {
  /** From `useSavedValue`. */
  qty: ValueEditor<number>;
  max?: number | null;
  /** Something else is at work on the quantities. */
  busy?: boolean;
  /** Spoken. */
  label: string;
  testID: string;
}

/** A stepped quantity is sent after a pause, a typed one when its field is left. */
export function QtyEditor({ qty, max, busy = false, label, testID }: QtyEditorProps) {
  const [draft, setDraft] = useState<{ text: string; before: number }>();

  // What was typed has gone out without the field being left; from now on the server's word shows.
  if (draft && qty.isSaving) setDraft(undefined);

  function type(typed: string) {
    const text = toLatinDigits(typed).replace(/[^0-9-]/g, '');
    const before = draft?.before ?? qty.value;
    setDraft({ text, before });
    qty.hold(clampQtyDraft(text, before, max));
  }

  function commit() {
    setDraft(undefined);
    if (draft) void qty.flush();
  }

  function step(by: number) {
    setDraft(undefined);
    qty.change(clampQty(qty.value + by, max));
  }

  return (
    <Stepper
      look="large"
      value={draft?.text ?? qty.value}
      onType={type}
      onStep={step}
      onBlur={commit}
      onSubmitEditing={commit}
      maxLength={MOST_DIGITS}
      canRaise={qty.value < (max ?? Infinity)}
      canLower={qty.value > 0}
      isBusy={busy || qty.isSaving}
      labels={{ input: label, plus: `افزایش ${label}`, minus: `کاهش ${label}` }}
      testID={testID}
      inputTestID={testID}
    />
  );
}
