import { formatMoney, formatMoneyInput, wholeRial } from '@/core/format/money';
import { TextField } from '@/design';

import { amountText, type TypedAmount } from '../rules';

interface AmountFieldProps {
  label: string;
  value: TypedAmount;
  remain: number;
  error?: string;
  onChange: (amount: TypedAmount) => void;
  testID: string;
}

/** Left empty, it takes the whole remainder, and follows it. */
export function AmountField({ label, value, remain, error, onChange, testID }: AmountFieldProps) {
  return (
    <TextField
      testID={testID}
      label={`${label} *`}
      keyboardType="number-pad"
      ltr
      placeholder={formatMoney(Math.max(remain, 0))}
      value={formatMoneyInput(amountText(value, remain))}
      error={error}
      onChangeText={text => onChange(wholeRial(text))}
      onBlur={() => value === '' && onChange(null)}
    />
  );
}
