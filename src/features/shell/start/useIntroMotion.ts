/*
 * Starts two animations at the same moment: the logo's scale goes from 0.6 to 1, and after a delay
 * the overlay's opacity goes from 1 to 0. The fade ends last, at 2500 + 500 = 3000 ms, so its end
 * alone reports that the intro is over.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type ViewStyle } from 'react-native';

import { FADE_AFTER_MS, FADE_MS, GROW_MS, START_SCALE } from './introTiming';

export type IntroMotion = Record<'overlay' | 'logo', Animated.WithAnimatedValue<ViewStyle>>;

/** The logo grows, then the whole intro fades out. */
export function useIntroMotion(onDone: () => void): IntroMotion {
  // The lazy state creates the value once and keeps it for later renders.
  const [scale] = useState(() => new Animated.Value(START_SCALE));
  const [opacity] = useState(() => new Animated.Value(1));
  const finish = useEffectEvent(onDone);

  useEffect(() => {
    const growing = Animated.timing(scale, {
      toValue: 1,
      duration: GROW_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    const fading = Animated.timing(opacity, {
      toValue: 0,
      delay: FADE_AFTER_MS,
      duration: FADE_MS,
      easing: Easing.in(Easing.cubic),
      useNativeDriver: true,
    });
    growing.start();
    // Stopping the animation in the cleanup also calls this, but with `finished` false, so an
    // intro that was unmounted early doesn't report its end.
    fading.start(({ finished }) => {
      if (finished) finish();
    });
    return () => {
      growing.stop();
      fading.stop();
    };
  }, [scale, opacity]);

  return { overlay: { opacity }, logo: { transform: [{ scale }] } };
}
