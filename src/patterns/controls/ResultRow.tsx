/*
 * Frames any content as a selectable row. The caller owns the selection: a press only calls
 * `onPress`, and the row changes its look when `isSelected` comes back changed.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { useTheme } from '@/design';

interface ResultRowProps {
  /** What a screen reader says. */
  label: string;
  isSelected?: boolean;
  onPress: () => void;
  children: ReactNode;
  testID: string;
}

/** A search result that the user can choose. */
export function ResultRow({ label, isSelected = false, onPress, children, testID }: ResultRowProps) {
  const { color, radius, space } = useTheme();
  // Selection is also added to the spoken label, since colour alone wouldn't reach a screen
  // reader. A selected row already has the pressed background, so pressing it shows no change.
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={isSelected ? `${label}، انتخاب شده` : label}
      onPress={onPress}
      style={({ pressed }) => ({
        padding: space[3],
        gap: space[1],
        borderWidth: 1,
        borderRadius: radius.lg,
        borderColor: isSelected ? color.accentDefault : color.borderSubtle,
        backgroundColor: isSelected || pressed ? color.accentSubtle : color.bgSurface,
      })}
    >
      {children}
    </Pressable>
  );
}
