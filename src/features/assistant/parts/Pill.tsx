/*
 * Draws a rounded button with a title and an optional icon, in sizes and colours from the theme.
 * The background changes while it is pressed; when disabled, it takes no presses and is shown at
 * half opacity.
 */
import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';

interface PillProps {
  title: string;
  icon?: GlyphName;
  /** Spoken in place of the title. */
  label?: string;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** A small, round button in the accent's tone. */
export function Pill({ title, icon, label = title, disabled = false, onPress, testID }: PillProps) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.pill,
        {
          minHeight: controlHeight.md,
          paddingHorizontal: space[3],
          gap: space[1],
          borderRadius: radius.full,
          backgroundColor: pressed ? color.primary100 : color.accentSubtle,
        },
        disabled && styles.disabled,
      ]}
    >
      {icon && <Icon name={icon} size={iconSize.sm} color={color.accentDefault} />}
      <AppText variant="caption" tone="accent" style={styles.title}>
        {title}
      </AppText>
    </Pressable>
  );
}

/**
 * The pill can't grow wider than its parent, and the title shrinks within it, so a long title
 * doesn't push past the edge.
 */
const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  title: { flexShrink: 1 },
  disabled: { opacity: 0.5 },
});
