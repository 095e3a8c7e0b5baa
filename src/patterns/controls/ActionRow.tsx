/*
 * Renders a pressable row: an icon, a label that takes up the free width, and a muted chevron at
 * the end. The danger flag selects the colours of the border, the resting background and the
 * leading icon together.
 */
import { Pressable, StyleSheet } from 'react-native';

import { AppText, type GlyphName, toneColors, useTheme } from '@/design';
import { Icon } from '@/design/theme/Icon';

interface ActionRowProps {
  icon: GlyphName;
  label: string;
  isDanger?: boolean;
  onPress: () => void;
  testID: string;
}

/** One of the actions that a sheet offers. */
export function ActionRow({ icon, label, isDanger = false, onPress, testID }: ActionRowProps) {
  const theme = useTheme();
  const { color, iconSize, radius, space } = theme;
  // Both branches give the same three names, so the styles below don't check `isDanger` again.
  // Only the label does, because `AppText` takes the name of a tone.
  const { fg, bg, border } = isDanger
    ? toneColors(theme, 'danger')
    : { fg: color.accentDefault, bg: color.bgSurface, border: color.borderSubtle };

  // While pressed, the background is `accentSubtle` even in a danger row; its border and icon keep
  // the danger colours.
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
      <AppText variant="label" tone={isDanger ? 'danger' : 'primary'} style={styles.label}>
        {label}
      </AppText>
      <Icon name="chevron-left" size={iconSize.md} color={color.textMuted} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Taller than other rows, because users often press it with a glove.
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  label: { flex: 1 },
});
