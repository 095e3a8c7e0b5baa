/*
 * Finds out by measuring whether a title fits into two lines, and switches to a marquee if it
 * doesn't. The outer view reports its width first; only then is the text laid out twice out of
 * sight at that width, in full and cut to two lines. The hidden copies stay mounted, so a new text
 * or width is measured again.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { Marquee } from './Marquee';

interface TwoLineTitleProps {
  text: string;
  testID?: string;
}

/** A title of at most two lines. A longer one becomes a single line, which moves after a tap. */
export function TwoLineTitle({ text, testID }: TwoLineTitleProps) {
  const [width, setWidth] = useState(0);
  const [fullHeight, setFullHeight] = useState(0);
  const [cutHeight, setCutHeight] = useState(0);
  // A cut height of 0 means not measured yet, so the plain title is shown first. The 1 allows for
  // rounding: against a cut height of 40, a full height of 60 is too long, but 40.5 is not.
  const isTooLong = cutHeight > 0 && fullHeight > cutHeight + 1;

  return (
    <View testID={testID} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      {isTooLong ? (
        <Marquee
          plain
          autoPlay={false}
          items={[{ id: 'title', label: text }]}
          testID={testID && `${testID}-marquee`}
        />
      ) : (
        <AppText variant="label" numberOfLines={2}>
          {text}
        </AppText>
      )}
      {width > 0 && (
        <View aria-hidden style={[styles.measuring, { width }]}>
          <AppText variant="label" onLayout={event => setFullHeight(heightOf(event))}>
            {text}
          </AppText>
          <AppText variant="label" numberOfLines={2} onLayout={event => setCutHeight(heightOf(event))}>
            {text}
          </AppText>
        </View>
      )}
    </View>
  );
}

function heightOf(event: LayoutChangeEvent): number {
  return event.nativeEvent.layout.height;
}

/**
 * The absolute position keeps the copies from adding to the title's height, and taps pass through
 * them.
 */
const styles = StyleSheet.create({
  measuring: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
