import { useState } from 'react';

import { formatMoney, formatMoneyInput, wholeRial } from '@/core/format/money';
import { parseAmount } from '@/core/format/numberInput';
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
  const [refusal, setRefusal] = useState<string>();

  function read(text: string) {
    const reading = parseAmount(text);
    setRefusal(reading.error);
    if (!reading.error) onChange(wholeRial(text));
  }

  return (
    <TextField
      testID={testID}
      label={`${label} *`}
      keyboardType="number-pad"
      ltr
      placeholder={formatMoney(Math.max(remain, 0))}
      value={formatMoneyInput(amountText(value, remain))}
      error={refusal ?? error}
      onChangeText={read}
      onBlur={() => value === '' && !refusal && onChange(null)}
    />
  );
}
