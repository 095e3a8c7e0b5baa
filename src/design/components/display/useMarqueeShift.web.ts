import { StyleSheet, type ViewStyle } from 'react-native';

import { isLayoutRightToLeft } from '../../theme/layoutDirection';
import type { MarqueeMotion } from './useMarqueeShift';

/** The browser runs this animation. `Animated` would render at every frame, even behind other screens. */
export function useMarqueeShift({ cycle, speed, isStopped }: MarqueeMotion) {
  return [
    isLayoutRightToLeft() ? styles.rightwards : styles.leftwards,
    {
      animationDuration: `${cycle / speed}s`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
      animationPlayState: isStopped ? 'paused' : 'running',
    } as ViewStyle,
  ];
}

// The strip is two cycles long, so 50% is one cycle.
const styles = StyleSheet.create({
  rightwards: { animationKeyframes: [{ to: { transform: 'translateX(50%)' } }] } as ViewStyle,
  leftwards: { animationKeyframes: [{ to: { transform: 'translateX(-50%)' } }] } as ViewStyle,
});
