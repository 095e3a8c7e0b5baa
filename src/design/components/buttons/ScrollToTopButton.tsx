import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { FaIcon } from '../display/FaIcon';

export interface ScrollToTopButtonProps {
  visible: boolean;
  onPress: () => void;
  testID: string;
}

export function ScrollToTopButton({ visible, onPress, testID }: ScrollToTopButtonProps) {
  const theme = useTheme();
  if (!visible) return null;
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel="برگشت به ابتدای فهرست"
      hitSlop={theme.space[2]}
      onPress={onPress}
      style={({ pressed }) => [
        styles.circle,
        {
          // The end of a line is the list's left edge.
          end: theme.space[4],
          bottom: theme.space[4],
          borderRadius: theme.radius.full,
          boxShadow: theme.component.cardShadow,
          backgroundColor: pressed ? theme.color.accentActive : theme.color.accentDefault,
        },
      ]}
    >
      <FaIcon name="arrowUp" size={theme.iconSize.md} color={theme.color.textOnAccent} />
    </Pressable>
  );
}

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
