import { ScrollView, StyleSheet } from 'react-native';

import { Chip, type ChipOption, type ChipTint } from './Chip';
import { useTheme } from '../../theme/ThemeProvider';

interface ChipGroupProps<Value extends string | number> {
  options: readonly ChipOption<Value>[];
  value: Value | null;
  onChange: (value: Value) => void;
  /** Replaces the accent fill of the selected chip. */
  selectedTint?: ChipTint;
  accessibilityLabel?: string;
  testID?: string;
}

export function ChipGroup<Value extends string | number>({
  options,
  value,
  onChange,
  selectedTint,
  accessibilityLabel,
  testID,
}: ChipGroupProps<Value>) {
  const { space } = useTheme();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      accessibilityRole="radiogroup"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={styles.row}
      contentContainerStyle={{ gap: space[2] }}
    >
      {options.map(option => (
        <Chip
          key={`${typeof option.value}-${option.value}`}
          option={option}
          selected={option.value === value}
          selectedTint={selectedTint}
          onPress={() => onChange(option.value)}
          groupTestID={testID}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
});
