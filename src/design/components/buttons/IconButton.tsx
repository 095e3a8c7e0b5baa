/*
 * Draws a round button that holds a single icon and tints its background while pressed. Size,
 * radius and colours come from the theme, and the rest of the press behaviour is handed on to
 * Pressable.
 */
import { Pressable, type PressableProps, StyleSheet } from 'react-native';

import type { GlyphName } from '../../theme/glyphs';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';

/**
 * The icon has no text, so the label is required: it is the button's spoken name.
 */
interface IconButtonProps extends Pick<PressableProps, 'hitSlop' | 'testID'> {
  icon: GlyphName;
  label: string;
  color?: string;
  onPress: () => void;
}

/**
 * The rest object carries onPress, hitSlop and testID. It is spread first, so that the role, label
 * and style set here win over it.
 */
export function IconButton({ icon, label, color, ...pressable }: IconButtonProps) {
  const theme = useTheme();
  return (
    <Pressable
      {...pressable}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => [
        styles.circle,
        {
          width: theme.controlHeight.md,
          height: theme.controlHeight.md,
          borderRadius: theme.radius.full,
          backgroundColor: pressed ? theme.color.accentSubtle : undefined,
        },
      ]}
    >
      <Icon name={icon} size={theme.iconSize.lg} color={color ?? theme.color.textSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
