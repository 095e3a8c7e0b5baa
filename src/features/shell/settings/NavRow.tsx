/*
 * Draws a pressable card row: an optional leading node, an icon tile, the title and a chevron.
 * What a press does is up to the caller; the row itself only dims while it is held down.
 */
import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { AppText, useTheme } from '@/design';

import { AccentTile } from './AccentTile';
import type { IconName } from '../more/menu';

interface NavRowProps {
  icon: IconName;
  title: string;
  onPress: () => void;
  /** Stands before the icon. */
  leading?: ReactNode;
  /** Sets the row off from the one above it. */
  ruled?: boolean;
  /**
   * Spoken instead of the title, which is the default. Useful when the leading node tells
   * something that the title lacks, such as the place of a slot.
   */
  accessibilityLabel?: string;
  testID: string;
}

/** A row of a card that leads somewhere else. */
export function NavRow({
  icon,
  title,
  onPress,
  leading,
  ruled = false,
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
        ruled && { borderTopWidth: 1, borderTopColor: color.borderSubtle, paddingTop: space[3] },
      ]}
    >
      {leading}
      <AccentTile icon={icon} />
      <AppText variant="label" style={styles.title}>
        {title}
      </AppText>
      <Icon name="chevron-left" size={iconSize.md} color={color.textMuted} />
    </Pressable>
  );
}

/**
 * The title takes the spare width, which keeps the chevron at the far end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
