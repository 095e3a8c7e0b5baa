/*
 * Shows the chosen values as a wrapping row of chips, in the order of `selected`. Each chip looks
 * up its text in `options` and is a button as a whole: pressing it anywhere hands its value to
 * `onRemove`. Nothing is kept here, so a chip disappears only once the parent passes a `selected`
 * without it.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import type { ChoiceOption } from './ChoiceRow';

interface ChosenChipsProps<Value extends string | number> {
  options: readonly ChoiceOption<Value>[];
  selected: readonly Value[];
  onRemove: (value: Value) => void;
  testID: string;
}

export function ChosenChips<Value extends string | number>({
  options,
  selected,
  onRemove,
  testID,
}: ChosenChipsProps<Value>) {
  const { color, controlHeight, controlPaddingInline, radius, space } = useTheme();
  return (
    <View testID={`${testID}-chosen`} style={[styles.row, { gap: space[2] }]}>
      {selected.map(value => {
        // The first option with this value gives the text. A value without an option still gets a
        // chip that can be removed: 12 is shown as “12”.
        const label = options.find(option => option.value === value)?.label ?? String(value);
        // The type in the key keeps the number 1 and the string “1” apart.
        return (
          <Pressable
            key={`${typeof value}-${value}`}
            accessibilityRole="button"
            accessibilityLabel={`حذف ${label}`}
            hitSlop={space[1]}
            onPress={() => onRemove(value)}
            testID={`${testID}-remove-${value}`}
            style={[
              styles.chip,
              {
                minHeight: controlHeight.sm,
                paddingHorizontal: controlPaddingInline.md,
                gap: space[1],
                borderRadius: radius.full,
                backgroundColor: color.accentSubtle,
              },
            ]}
          >
            <AppText variant="caption" style={[styles.label, { color: color.accentDefault }]}>
              {label}
            </AppText>
            <Icon name="close" size={16} color={color.accentDefault} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
});
