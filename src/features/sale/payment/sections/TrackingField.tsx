/*
 * Shows the number in Persian digits, but passes each edit through `digitsOnly` before the parent
 * gets it, so the displayed form never becomes the stored value.
 */
import { digitsOnly, toPersianDigits } from '@/core/format/digits';
import { TextField } from '@/design';

interface TrackingFieldProps {
  /** Latin digits. */
  value: string;
  onChange: (digits: string) => void;
  testID: string;
}

export function TrackingField({ value, onChange, testID }: TrackingFieldProps) {
  return (
    <TextField
      testID={testID}
      label="شماره پیگیری پرداخت *"
      keyboardType="number-pad"
      ltr
      value={toPersianDigits(value)}
      onChangeText={text => onChange(digitsOnly(text))}
    />
  );
}
