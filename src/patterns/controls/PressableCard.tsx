/*
 * Makes a whole card one button, with the shared card surface as its look and any content inside.
 * The pressed background follows `cardSurface` in the style list, because later styles win; placed
 * earlier, the surface's own background could hide it.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { useTheme } from '@/design';
import { cardSurface } from '@/design/components/frame/cardSurface';

interface PressableCardProps {
  /** What a screen reader says instead of all the texts on the card. */
  label: string;
  /**
   * Runs for a press anywhere on the card that no pressable child handles itself.
   */
  onPress: () => void;
  children: ReactNode;
  testID: string;
}

export function PressableCard({ label, onPress, children, testID }: PressableCardProps) {
  const theme = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        cardSurface(theme),
        { padding: theme.space[4], gap: theme.space[2] },
        pressed && { backgroundColor: theme.color.bgSurfaceSunken },
      ]}
    >
      {children}
    </Pressable>
  );
}
