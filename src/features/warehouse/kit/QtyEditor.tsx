import { toLatinDigits } from '@/core/format/digits';
import { Stepper, useTypedValue, type ValueEditor } from '@/patterns';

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
  // What was typed may go out without the field being left; from then on the server's word shows.
  const field = useTypedValue(qty, text => clampQtyDraft(text, null, max), qty.isSaving);

  return (
    <Stepper
      look="large"
      value={field.typed ?? qty.value}
      onType={text => field.type(toLatinDigits(text).replace(/[^0-9-]/g, ''))}
      onStep={by => field.set(clampQty(qty.value + by, max))}
      onBlur={() => field.typed !== null && field.commit()}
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
