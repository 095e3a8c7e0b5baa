import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { formatMoneyInput } from '@/core/format/money';
import { AppText, TextField, useTheme } from '@/design';

import { salePriceText, timesThousand } from './salePriceText';

interface SalePriceFieldProps {
  /** In Latin digits, with a decimal point. */
  value: string;
  error?: string;
  onChange: (value: string) => void;
  onSubmit: () => void;
}

/** "fresh" until the first key or tap: the old price is selected, so that typing replaces it. */
type Focus = 'none' | 'fresh' | 'editing';

/** Shows the price with thousands separators, but not during typing, because they would move the cursor. */
export function SalePriceField({ value, error, onChange, onSubmit }: SalePriceFieldProps) {
  const [focus, setFocus] = useState<Focus>('none');
  const isFresh = focus === 'fresh';
  const thousandfold = timesThousand(value);
  return (
    <TextField
      testID="input-sale-price"
      label="قیمت فروش جدید (ریال)"
      ltr
      keyboardType="decimal-pad"
      value={focus === 'none' ? formatMoneyInput(value) : value}
      // Removing the separators from the text clears its selection, so it's set again.
      selectTextOnFocus
      selection={isFresh ? { start: 0, end: value.length } : undefined}
      onSelectionChange={() => isFresh && setFocus('editing')}
      onChangeText={text => {
        setFocus('editing');
        onChange(salePriceText(text));
      }}
      onFocus={() => setFocus('fresh')}
      onBlur={() => setFocus('none')}
      onSubmitEditing={onSubmit}
      error={error}
      trailing={<TimesThousandButton onPress={() => thousandfold !== value && onChange(thousandfold)} />}
    />
  );
}

function TimesThousandButton({ onPress }: { onPress: () => void }) {
  const { color, controlHeight, radius, space } = useTheme();
  return (
    <Pressable
      testID="btn-times-thousand"
      accessibilityRole="button"
      accessibilityLabel="ضرب در هزار"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        {
          minHeight: controlHeight.md,
          paddingHorizontal: space[2],
          borderRadius: radius.md,
          backgroundColor: pressed ? color.bgSurfaceSunken : color.accentSubtle,
        },
      ]}
    >
      <AppText variant="label" tone="accent">
        ×۱۰۰۰
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { justifyContent: 'center' } });
