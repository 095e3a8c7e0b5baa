import { digitsOnly } from '@/core/format/digits';
import { formatMoney, formatMoneyInput } from '@/core/format/money';
import { TextField } from '@/design';

import { defaultAmountOf } from '../rules';

interface AmountFieldProps {
  label: string;
  /** Latin digits. */
  value: string;
  remain: number;
  error?: string;
  onChange: (digits: string) => void;
  testID: string;
}

/** Left empty, it takes the whole remainder. */
export function AmountField({ label, value, remain, error, onChange, testID }: AmountFieldProps) {
  return (
    <TextField
      testID={testID}
      label={`${label} *`}
      keyboardType="number-pad"
      ltr
      placeholder={formatMoney(Math.max(remain, 0))}
      value={formatMoneyInput(value)}
      error={error}
      onChangeText={text => onChange(digitsOnly(text))}
      onBlur={() => value === '' && onChange(defaultAmountOf(remain))}
    />
  );
}
