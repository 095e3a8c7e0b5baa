/*
 * Shows the current sort order in a pill and lets the user change it in a bottom sheet of radio
 * rows. Whether the sheet is open is the component's own state; the chosen value belongs to the
 * parent. A press on the pill opens the sheet, and a row closes it through `choose`, which then
 * reports the value if it is new.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { BottomSheet } from '../sheet/BottomSheet';
import { Pill } from './Pill';
import { RadioRow } from './RadioRow';

interface SortOption<Value extends string> {
  value: Value;
  label: string;
}

interface SortDropdownProps<Value extends string> {
  options: readonly SortOption<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  title?: string;
  testID?: string;
}

export function SortDropdown<Value extends string>({
  options,
  value,
  onChange,
  title = 'مرتب‌سازی',
  testID,
}: SortDropdownProps<Value>) {
  const { color } = useTheme();
  const [open, setOpen] = useState(false);
  // A `value` that matches no option shows the first option's label, though no row in the sheet is
  // marked. With no options at all the label is empty.
  const currentLabel = (options.find(option => option.value === value) ?? options[0])?.label ?? '';

  // Closes the sheet in any case, but calls `onChange` only for a different value. With `new`
  // current, choosing `new` just closes it, so the parent doesn't reload or sort for nothing.
  function choose(next: Value) {
    setOpen(false);
    if (next !== value) onChange(next);
  }

  return (
    <>
      <Pill
        accessibilityRole="button"
        accessibilityLabel={`${title}: ${currentLabel}`}
        aria-expanded={open}
        onPress={() => setOpen(true)}
        testID={testID}
        borderColor={color.borderDefault}
        background="transparent"
        pressedBackground={color.bgSurfaceSunken}
        shrinks
      >
        <Icon name="sort" size={18} color={color.textSecondary} />
        <AppText variant="label" tone="secondary" numberOfLines={1} style={styles.label}>
          {currentLabel}
        </AppText>
        <Icon name="chevron-down" size={18} color={color.textSecondary} />
      </Pill>
      <BottomSheet
        visible={open}
        title={title}
        onClose={() => setOpen(false)}
        testID={testID && `${testID}-sheet`}
      >
        <View accessibilityRole="radiogroup" accessibilityLabel={title}>
          {options.map(option => (
            <RadioRow
              key={option.value}
              label={option.label}
              selected={option.value === value}
              onPress={() => choose(option.value)}
              inMenu
              testID={testID && `${testID}-${option.value}`}
            />
          ))}
        </View>
      </BottomSheet>
    </>
  );
}

/**
 * Works with `shrinks` on the pill: in a narrow row the label gives way and is cut, rather than
 * pushing the arrow out.
 */
const styles = StyleSheet.create({
  label: { flexShrink: 1 },
});
