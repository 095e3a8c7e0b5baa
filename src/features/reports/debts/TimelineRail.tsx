import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';

const DOT = 10;
/** The dot is level with the middle of the card's icon tile. */
const DOT_LEVEL = 35;

export function TimelineRail() {
  const { color, radius, space } = useTheme();
  return (
    <View style={styles.rail}>
      {/* The line continues through the gap to the next card. */}
      <View style={[styles.line, { bottom: -space[3], backgroundColor: color.borderSubtle }]} />
      <View style={[styles.dot, { borderRadius: radius.full, backgroundColor: color.accentDefault }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  rail: { width: DOT, alignItems: 'center' },
  line: { position: 'absolute', top: 0, width: 2 },
  dot: { width: DOT, height: DOT, marginTop: DOT_LEVEL - DOT / 2 },
});
