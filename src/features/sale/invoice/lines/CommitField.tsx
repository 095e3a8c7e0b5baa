import { useState } from 'react';
import type { KeyboardTypeOptions } from 'react-native';

import { formatMoneyInput } from '@/core/format/money';
import { useTheme } from '@/design';
import { NumberInput, type TypedValue } from '@/patterns';

import { decimalsOnly } from '../amounts';

interface CommitFieldProps {
  field: TypedValue;
  /** Shown until the user types. */
  value: number;
  keyboardType?: KeyboardTypeOptions;
  accessibilityLabel: string;
  testID: string;
}

/** A field whose amount is sent when the user leaves it. */
export function CommitField({ field, value, keyboardType = 'number-pad', ...names }: CommitFieldProps) {
  const { color, component } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  return (
    <NumberInput
      {...names}
      keyboardType={keyboardType}
      value={formatMoneyInput(field.typed ?? String(value))}
      onChangeText={text => field.type(decimalsOnly(text))}
      onFocus={() => setIsFocused(true)}
      onBlur={() => {
        setIsFocused(false);
        field.commit();
      }}
      style={{
        // The same height as the stepper beside it, which has a border around its buttons.
        minHeight: 42,
        borderColor: isFocused ? color.accentDefault : component.fieldBorder,
      }}
    />
  );
}
