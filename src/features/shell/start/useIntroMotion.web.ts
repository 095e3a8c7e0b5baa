/*
 * Plays the intro as two CSS animations and reports its end with a timer of the same length, 2500
 * + 500 = 3000 ms. Nothing ties the timer to the animations except the shared constants, so a
 * duration must not be changed in one place alone.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { FADE_AFTER_MS, FADE_MS, GROW_MS, START_SCALE } from './introTiming';

/**
 * `forwards` keeps the overlay transparent between the end of the fade and the timer. The logo
 * needs no such fill, because it ends at its natural size.
 */
const motion = StyleSheet.create({
  overlay: {
    animationKeyframes: [{ to: { opacity: 0 } }],
    animationDelay: `${FADE_AFTER_MS}ms`,
    animationDuration: `${FADE_MS}ms`,
    animationTimingFunction: 'cubic-bezier(0.32, 0, 0.67, 0)',
    animationFillMode: 'forwards',
  } as ViewStyle,
  logo: {
    animationKeyframes: [{ from: { transform: `scale(${START_SCALE})` } }],
    animationDuration: `${GROW_MS}ms`,
    animationTimingFunction: 'cubic-bezier(0.33, 1, 0.68, 1)',
  } as ViewStyle,
});

/** CSS moves the logo. `Animated` would render the intro again for every frame, and delay the first screen. */
export function useIntroMotion(onDone: () => void) {
  const finish = useEffectEvent(onDone);
  useEffect(() => {
    const timer = setTimeout(() => finish(), FADE_AFTER_MS + FADE_MS);
    return () => clearTimeout(timer);
  }, []);
  return motion;
}
