import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

import { animatesNatively } from '../../nativeDriver';
import { enterSheet } from './openSheets';

const DURATION = 260;

/** The second half of a double tap comes within this time. */
export const DOUBLE_TAP_MS = 500;
/** After this time, the window of a closed sheet is gone. */
export const SHEET_LEAVES_MS = DOUBLE_TAP_MS + 50;

interface SheetMotion {
  hasRisen: boolean;
  takesPress: boolean;
  backdropOpacity: Animated.Value;
  panelOffset: Animated.Value;
}

/**
 * Slides the sheet in or out, from wherever it is. For `DOUBLE_TAP_MS`, a tap reaches neither an opening sheet nor the
 * page below a closing one. After that, a closed sheet calls `onHidden`.
 */
export function useSheetMotion(visible: boolean, onHidden: () => void): SheetMotion {
  const { height } = useWindowDimensions();
  const [backdropOpacity] = useState(() => new Animated.Value(0));
  const [panelOffset] = useState(() => new Animated.Value(height));
  const [hasRisen, setHasRisen] = useState(false);
  const [isSettled, setIsSettled] = useState(false);
  const reportHidden = useEffectEvent(onHidden);

  useEffect(() => {
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: DURATION, useNativeDriver: animatesNatively });
    const motion = Animated.parallel([
      move(backdropOpacity, visible ? 1 : 0),
      move(panelOffset, visible ? 0 : height),
    ]);
    motion.start(({ finished }) => finished && visible && setHasRisen(true));
    return () => motion.stop();
  }, [visible, height, backdropOpacity, panelOffset]);

  useEffect(() => {
    const timer = setTimeout(() => (visible ? setIsSettled(true) : reportHidden()), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [visible]);

  useEffect(() => (visible ? enterSheet() : undefined), [visible]);

  return { hasRisen, takesPress: visible && isSettled, backdropOpacity, panelOffset };
}
