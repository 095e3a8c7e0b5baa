/*
 * Draws the user's own message as white text on a gradient, sized relative to the window. The text
 * passes through `withIsolatedCodes` first and `rightToLeft` second.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { rightToLeft, withIsolatedCodes } from '@/core/format/digits';
import { AppText, GradientFill, useTheme } from '@/design';

/**
 * A window of 389 gives the bubble up to 82% of the row, and one of exactly 390 gives it 78%.
 */
const NARROW_WINDOW = 390;

export function UserBubble({ text }: { text: string }) {
  const { space } = useTheme();
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.bubble, { maxWidth: width < NARROW_WINDOW ? '82%' : '78%', padding: space[3] }]}>
      <GradientFill from="#6b3a6e" to="#3a1f3a" />
      <AppText style={styles.text}>{rightToLeft(withIsolatedCodes(text))}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    minWidth: 120,
    borderRadius: 16,
    borderBottomStartRadius: 0,
    overflow: 'hidden',
    // Shown until the gradient has been measured.
    backgroundColor: '#522c54',
  },
  text: { color: '#fff' },
});
