import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

import { animatesNatively } from '../../nativeDriver';
import { enterSheet } from './openSheets';

const DURATION = 260;

/** The second half of a double tap comes sooner. */
export const DOUBLE_TAP_MS = 500;
/** By then, the window of a closed sheet has gone. */
export const SHEET_LEAVES_MS = DOUBLE_TAP_MS + 50;

interface SheetMotion {
  hasRisen: boolean;
  takesPress: boolean;
  backdropOpacity: Animated.Value;
  panelOffset: Animated.Value;
}

/**
 * Moves toward `visible` from wherever the sheet stands. What has just come under the finger takes no press: neither the
 * sheet at first nor, until `onHidden` is told, what a closed one had covered.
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
