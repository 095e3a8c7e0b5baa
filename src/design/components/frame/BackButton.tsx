/*
 * Draws a round button with an arrow, sized and coloured by the theme, and leaves the navigation
 * to `onPress`. It has a background only while pressed, so at rest just the arrow shows.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

export interface BackButtonProps {
  onPress: () => void;
}

export function BackButton({ onPress }: BackButtonProps) {
  // The arrow points right because that is the way back in a right-to-left layout. `hitSlop` lets
  // a tap just outside the circle count too.
  const theme = useTheme();
  return (
    <Pressable
      testID="btn-back"
      accessibilityRole="button"
      accessibilityLabel="بازگشت"
      hitSlop={theme.space[2]}
      onPress={onPress}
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
      <MaterialCommunityIcons name="arrow-right" size={theme.iconSize.lg} color={theme.color.textPrimary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
