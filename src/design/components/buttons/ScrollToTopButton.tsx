/*
 * Draws a round button that floats over the lower corner of its container, and nothing at all
 * while it is not visible. It holds no state: the caller decides when it shows and what a press
 * does.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { FaIcon } from '../display/FaIcon';

interface ScrollToTopButtonProps {
  visible: boolean;
  onPress: () => void;
  testID: string;
}

export function ScrollToTopButton({ visible, onPress, testID }: ScrollToTopButtonProps) {
  const { color, component, iconSize, radius, space } = useTheme();
  // This return must stay below useTheme, as React needs the same hooks to run on every render.
  if (!visible) return null;
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel="برگشت به ابتدای فهرست"
      hitSlop={space[2]}
      onPress={onPress}
      style={({ pressed }) => [
        styles.circle,
        {
          // In a right-to-left layout, `end` is the left edge.
          end: space[4],
          bottom: space[4],
          borderRadius: radius.full,
          boxShadow: component.cardShadow,
          backgroundColor: pressed ? color.accentActive : color.accentDefault,
        },
      ]}
    >
      <FaIcon name="arrowUp" size={iconSize.md} color={color.textOnAccent} />
    </Pressable>
  );
}

/**
 * The opacity covers the whole button, so the arrow is as faint as the circle behind it.
 */
const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    zIndex: 10,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.4,
  },
});
