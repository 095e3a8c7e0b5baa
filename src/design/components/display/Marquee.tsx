import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { selectedButton } from '../choice/selectedButton';
import { type MarqueeItem, MarqueeLine, type MarqueeLook } from './MarqueeLine';
import { useMarqueeShift } from './useMarqueeShift';

/** Wide enough for any line to keep its natural width while it is measured. */
const MEASURING_ROOM = 4000;

export interface MarqueeProps extends MarqueeLook {
  items: readonly MarqueeItem[];
  /** In layout units per second. */
  speed?: number;
  /** Whether the line moves when it is first shown. */
  autoPlay?: boolean;
  /** The colour behind the line. The "…" covers the text with it. */
  surface?: string;
  testID?: string;
}

/** A line that moves forever if it is wider than its place. A tap stops it, and the next one starts it again. */
export function Marquee({
  items,
  speed = 40,
  autoPlay = true,
  surface,
  plain = false,
  textVariant = 'label',
  muted = false,
  testID,
}: MarqueeProps) {
  const { color, space } = useTheme();
  const [room, setRoom] = useState(0);
  const [lineWidth, setLineWidth] = useState(0);
  const [isStopped, setStopped] = useState(!autoPlay);

  const overflows = room > 0 && lineWidth > room;
  const distance = space[6];
  const shift = useMarqueeShift({ cycle: overflows ? lineWidth + distance : 0, speed, isStopped });
  const line = { items, plain, textVariant, muted };

  return (
    <View testID={testID} onLayout={event => setRoom(event.nativeEvent.layout.width)} style={styles.window}>
      <MarqueeLine {...line} aria-hidden={overflows} style={overflows && styles.unseen} />
      <View aria-hidden style={[styles.measuring, styles.unseen]}>
        <MarqueeLine {...line} onLayout={event => setLineWidth(event.nativeEvent.layout.width)} />
      </View>
      {overflows && (
        <Animated.View style={[styles.strip, { gap: distance, paddingEnd: distance }, shift]}>
          <MarqueeLine {...line} style={{ width: lineWidth }} />
          <MarqueeLine {...line} aria-hidden style={{ width: lineWidth }} />
        </Animated.View>
      )}
      {overflows && isStopped && (
        <View
          style={[styles.cover, { paddingHorizontal: space[1], backgroundColor: surface ?? color.bgSurface }]}
        >
          <AppText variant="label" tone="muted">
            …
          </AppText>
        </View>
      )}
      {overflows && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={isStopped ? 'ادامهٔ حرکت نوار' : 'توقف حرکت نوار'}
          {...selectedButton(isStopped)}
          onPress={() => setStopped(!isStopped)}
          testID={testID && `${testID}-viewport`}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  unseen: { opacity: 0 },
  measuring: { position: 'absolute', width: MEASURING_ROOM, pointerEvents: 'none' },
  strip: { position: 'absolute', top: 0, start: 0, flexDirection: 'row' },
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
