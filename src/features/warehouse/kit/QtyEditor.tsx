import { toLatinDigits } from '@/core/format/digits';
import { Stepper, useTypedValue, type ValueEditor } from '@/patterns';

import { clampQty, clampQtyDraft } from './qtyText';

/** Limits a mistyped quantity, so that it stays an exact number. */
const MOST_DIGITS = 9;

interface QtyEditorProps {
  /** From `useSavedValue`. */
  qty: ValueEditor<number>;
  max?: number | null;
  /** Disables the editor while another change uses the quantities. */
  busy?: boolean;
  /** What a screen reader says for the field. */
  label: string;
  testID: string;
}

/** A quantity set by the buttons is sent after a pause, a typed one when the user leaves the field. */
export function QtyEditor({ qty, max, busy = false, label, testID }: QtyEditorProps) {
  // A typed quantity may be sent before the user leaves the field. The field then shows `qty.value` again.
  const field = useTypedValue(qty, text => clampQtyDraft(text, null, max), qty.isSaving);

  return (
    <Stepper
      look="large"
      value={field.typed ?? qty.value}
      onType={text => field.type(toLatinDigits(text).replace(/[^0-9-]/g, ''))}
      onStep={by => field.set(clampQty(qty.value + by, max))}
      onBlur={field.commit}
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
