/*
 * Draws one action as a wide button with its icon, its label and a chevron. The colours follow
 * `danger`, and the press is left to the parent.
 */
import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';

import { AppText, type GlyphName, toneColors, useTheme } from '@/design';

export interface RowAction {
  key: string;
  label: string;
  icon: GlyphName;
  danger?: boolean;
  /**
   * Not called by `ActionRow`, which takes a separate `onPress`. That lets the parent do something
   * first, such as closing a sheet, before it runs the action.
   */
  onPress: () => void;
}

interface ActionRowProps {
  action: RowAction;
  onPress: () => void;
  testID: string;
}

export function ActionRow({ action: { label, icon, danger }, onPress, testID }: ActionRowProps) {
  const theme = useTheme();
  const { color, iconSize, radius, space } = theme;
  // A dangerous action takes all three colours from the danger tone; others use the accent on a
  // plain surface. While pressed, both kinds get the same subtle accent background.
  const { fg, bg, border } = danger
    ? toneColors(theme, 'danger')
    : { fg: color.accentDefault, bg: color.bgSurface, border: color.borderSubtle };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.row,
        {
          gap: space[3],
          paddingHorizontal: space[3],
          borderRadius: radius.lg,
          borderColor: border,
          backgroundColor: pressed ? color.accentSubtle : bg,
        },
      ]}
    >
      <Icon name={icon} size={iconSize.md} color={fg} />
      <AppText variant="label" tone={danger ? 'danger' : 'primary'} style={styles.label}>
        {label}
      </AppText>
      <Icon name="chevron-left" size={iconSize.md} color={color.textMuted} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Taller than other rows: it is often pressed with a glove.
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  label: { flex: 1 },
});
