import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

import { animatesNatively } from '../../nativeDriver';

const DURATION = 260;

interface SheetMotion {
  /** False on the first way up, when the second half of a double tap may still hit what has just appeared. */
  hasRisen: boolean;
  backdropOpacity: Animated.Value;
  panelOffset: Animated.Value;
}

/** Moves toward `visible` from wherever the sheet stands; `onHidden` hears when it has slid out completely. */
export function useSheetMotion(visible: boolean, onHidden: () => void): SheetMotion {
  const { height } = useWindowDimensions();
  const [backdropOpacity] = useState(() => new Animated.Value(0));
  const [panelOffset] = useState(() => new Animated.Value(height));
  const [hasRisen, setHasRisen] = useState(false);
  const reportHidden = useEffectEvent(onHidden);

  useEffect(() => {
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: DURATION, useNativeDriver: animatesNatively });
    const motion = Animated.parallel([
      move(backdropOpacity, visible ? 1 : 0),
      move(panelOffset, visible ? 0 : height),
    ]);
    motion.start(({ finished }) => {
      if (!finished) return;
      if (visible) setHasRisen(true);
      else reportHidden();
    });
    return () => motion.stop();
  }, [visible, height, backdropOpacity, panelOffset]);

  return { hasRisen, backdropOpacity, panelOffset };
}
