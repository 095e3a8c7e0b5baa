/*
 * Shows options as a scrolling row of chips that acts as one radio group, with the selection held
 * by the parent.
 */
import { ScrollRow } from '../frame/ScrollRow';
import { Chip, type ChipOption, type ChipTint } from './Chip';

interface ChipGroupProps<Value extends string | number> {
  options: readonly ChipOption<Value>[];
  /**
   * Null selects nothing. The comparison is strict, so the text "1" doesn't select the number 1.
   */
  value: Value | null;
  onChange: (value: Value) => void;
  /** The colours of the selected chip, instead of the accent colour. */
  selectedTint?: ChipTint;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * The React key includes the value's type: 1 and "1" become `number-1` and `string-1` and don't
 * collide. Pressing the selected chip calls `onChange` again.
 */
export function ChipGroup<Value extends string | number>({
  options,
  value,
  onChange,
  selectedTint,
  accessibilityLabel,
  testID,
}: ChipGroupProps<Value>) {
  return (
    <ScrollRow accessibilityRole="radiogroup" accessibilityLabel={accessibilityLabel} testID={testID}>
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
    </ScrollRow>
  );
}
