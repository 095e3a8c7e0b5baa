/*
 * Draws a pressable row: an optional leading node, an icon tile, a title that takes the free width
 * and a chevron at the end. It keeps no state and doesn't navigate by itself; the caller's
 * `onPress` decides what opens. Theme values are read at each render, so the style sheet holds
 * only the fixed layout.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';
import { Icon, IconTile } from '@/patterns';

interface NavRowProps {
  icon: GlyphName;
  title: string;
  onPress: () => void;
  /** Shown before the icon. */
  leading?: ReactNode;
  /** Draws a line above the row. */
  isRuled?: boolean;
  /**
   * Falls back to `title`, so pass it only when the spoken text has to differ from the visible
   * one.
   */
  accessibilityLabel?: string;
  testID: string;
}

/** A row of a card that opens a screen or a sheet. */
export function NavRow({
  icon,
  title,
  onPress,
  leading,
  isRuled = false,
  accessibilityLabel = title,
  testID,
}: NavRowProps) {
  const { color, controlHeight, iconSize, space } = useTheme();
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { gap: space[3], minHeight: controlHeight.md, opacity: pressed ? 0.7 : 1 },
        isRuled && { borderTopWidth: 1, borderTopColor: color.borderSubtle, paddingTop: space[3] },
      ]}
    >
      {leading}
      <IconTile icon={icon} size={36} />
      <AppText variant="label" style={styles.title}>
        {title}
      </AppText>
      <Icon name="chevron-left" size={iconSize.md} color={color.textMuted} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
