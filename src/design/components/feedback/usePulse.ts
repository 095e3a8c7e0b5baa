/*
 * Drives the opacity with a looping `Animated` value, on the native side.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

const FAINT = 0.6;

/** The style of an element that fades out and in again forever. */
export function usePulse() {
  // The time of one fade; out and in again takes twice as long.
  const fadeTime = useTheme().duration.slow * 2;
  // Starts at the value where each round ends, so the loop has no jump.
  const [opacity] = useState(() => new Animated.Value(FAINT));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: fadeTime, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(FAINT)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, fadeTime]);

  return { opacity };
}
