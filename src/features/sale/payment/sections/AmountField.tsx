import { useState } from 'react';

import { plainAmount, toPersianDigits } from '@/core/format/digits';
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

/** Left empty, the field takes the whole remainder, and follows its changes. */
export function AmountField({ label, value, remain, error, onChange, testID }: AmountFieldProps) {
  // A text with a point stays as typed: the next digits make it thousands, or a fraction, which is refused.
  const [unsettled, setUnsettled] = useState('');
  const refusal = parseAmount(unsettled).error;

  function read(text: string) {
    const isRefused = !!parseAmount(text).error;
    setUnsettled(isRefused || plainAmount(text).includes('.') ? text : '');
    onChange(isRefused ? '' : wholeRial(text));
  }

  function leave() {
    if (refusal) return;
    setUnsettled('');
    if (value === '') onChange(null);
  }

  return (
    <TextField
      testID={testID}
      label={`${label} *`}
      keyboardType="number-pad"
      ltr
      placeholder={formatMoney(Math.max(remain, 0))}
      value={toPersianDigits(unsettled) || formatMoneyInput(amountText(value, remain))}
      error={refusal ?? error}
      onChangeText={read}
      onBlur={leave}
    />
  );
}
