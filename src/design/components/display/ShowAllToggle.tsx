/*
 * A full-width style of button that switches a list between its short and its full form. It keeps
 * no state: the parent passes `expanded`, changes it in `onPress`, and shows or hides the rows.
 */
import { Pressable, StyleSheet } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';

interface ShowAllToggleProps {
  /**
   * Shown only while the list is collapsed.
   */
  count: number;
  expanded: boolean;
  onPress: () => void;
  testID: string;
}

export function ShowAllToggle({ count, expanded, onPress, testID }: ShowAllToggleProps) {
  const { color, component, controlHeight, iconSize, space } = useTheme();
  // Names what a press will do, not the current state. A screen reader hears it without the count:
  // with 12 rows, the collapsed button shows the label and "(۱۲)", but only the label is spoken.
  const label = expanded ? 'نمایش کمتر' : 'مشاهده همه';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.button,
        {
          minHeight: controlHeight.md,
          gap: space[1],
          borderRadius: component.cardRadius,
          borderColor: color.borderSubtle,
          backgroundColor: pressed ? color.bgSurfaceSunken : color.bgSurface,
        },
      ]}
    >
      <AppText variant="label">{expanded ? label : `${label} (${toPersianDigits(count)})`}</AppText>
      <Icon name={expanded ? 'chevron-up' : 'chevron-down'} size={iconSize.md} color={color.textMuted} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
