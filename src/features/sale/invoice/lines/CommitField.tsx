import { useState } from 'react';
import type { KeyboardTypeOptions } from 'react-native';

import { formatMoneyInput } from '@/core/format/money';
import { useTheme } from '@/design';
import { NumberInput, type TypedValue } from '@/patterns';

import { decimalsOnly } from '../amounts';

interface CommitFieldProps {
  field: TypedValue;
  /** Shown while nothing is being typed. */
  value: number;
  keyboardType?: KeyboardTypeOptions;
  accessibilityLabel: string;
  testID: string;
}

/** An amount that is sent when the field is left. */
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
        // As high as the stepper beside it, whose frame lies around its buttons.
        minHeight: 42,
        borderColor: isFocused ? color.accentDefault : component.fieldBorder,
      }}
    />
  );
}
