/*
 * Draws the handle at one corner of the crop box and turns touches into drag distances. A grant
 * stores the box and the finger's position, each move reports the distance from there, and release
 * or termination clears both. Positions are those on the page, because the handle itself moves
 * along with the box.
 */
import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import type { Box, Corner } from '../../pictures/cropBox';
import { useTheme } from '../../theme/ThemeProvider';

/**
 * Larger than the visible dot of 28, so a touch may miss the dot by 10 on each side.
 */
const TOUCH_SIZE = 48;

interface CropHandleProps {
  corner: Corner;
  box: Box;
  /** `start` is the box when the touch began; `dx` and `dy` are the whole distance since then. */
  onDrag: (corner: Corner, start: Box, dx: number, dy: number) => void;
  label?: string;
  testID: string;
}

export function CropHandle({ corner, box, onDrag, label = 'کشیدن گوشهٔ کادر برش', testID }: CropHandleProps) {
  const { color } = useTheme();
  const start = useRef<{ box: Box; pageX: number; pageY: number } | null>(null);

  function begin({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    // `box` changes during the drag, so the first one is kept. If moves to 10 and then 20 were
    // added to the current box, the corner would end at 30 instead of 20.
    start.current = { box, pageX, pageY };
  }

  function move({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    if (!start.current) return;
    onDrag(corner, start.current.box, pageX - start.current.pageX, pageY - start.current.pageY);
  }

  function end() {
    start.current = null;
  }

  // Once it has the touch, the handle refuses to give it up, so that no parent takes over in the
  // middle of a drag. Half the touch size is subtracted to centre it: a corner at 100 gives 76.
  return (
    <View
      accessible
      accessibilityLabel={label}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={move}
      onResponderRelease={end}
      onResponderTerminate={end}
      testID={testID}
      style={[
        styles.touchArea,
        {
          left: (corner.endsWith('l') ? box.x : box.x + box.w) - TOUCH_SIZE / 2,
          top: (corner.startsWith('t') ? box.y : box.y + box.h) - TOUCH_SIZE / 2,
        },
      ]}
    >
      <View style={[styles.dot, { borderColor: color.bgSurface, backgroundColor: color.accentDefault }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  touchArea: {
    position: 'absolute',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 28, height: 28, borderRadius: 14, borderWidth: 3 },
});
