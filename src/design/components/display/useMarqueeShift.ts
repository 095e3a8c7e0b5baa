import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { animatesNatively } from '../../nativeDriver';
import { isLayoutRightToLeft } from '../../theme/layoutDirection';

/** If a cycle has less than this left, the next one starts at once. */
const LEAST_REST = 0.5;

export interface MarqueeMotion {
  /** The distance from one copy of the line to the next; 0 if the line doesn't move. */
  cycle: number;
  /** In layout units per second. */
  speed: number;
  isStopped: boolean;
}

/** Returns the style that moves the strip. A stopped line continues from the same place, at the same speed. */
export function useMarqueeShift({ cycle, speed, isStopped }: MarqueeMotion) {
  const [shift] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (cycle === 0) shift.setValue(0);
    if (cycle === 0 || isStopped) return;

    let isCurrent = true;
    const moveOn = (from: number) =>
      Animated.timing(shift, {
        toValue: cycle,
        duration: ((cycle - from) / speed) * 1000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: animatesNatively,
      });
    const goRound = () => {
      if (!isCurrent) return;
      shift.setValue(0);
      Animated.loop(moveOn(0)).start();
    };
    // On a phone, the animation runs on another thread, and only that thread knows the current position.
    shift.stopAnimation(from => {
      if (!isCurrent) return;
      if (cycle - from <= LEAST_REST) goRound();
      else moveOn(from).start(({ finished }) => finished && goRound());
    });
    return () => {
      isCurrent = false;
      shift.stopAnimation();
    };
  }, [shift, cycle, speed, isStopped]);

  return { transform: [{ translateX: isLayoutRightToLeft() ? shift : Animated.multiply(shift, -1) }] };
}
