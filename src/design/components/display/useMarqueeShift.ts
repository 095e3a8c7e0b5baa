import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { animatesNatively } from '../../nativeDriver';
import { isLayoutRightToLeft } from '../../theme/layoutDirection';

/** A rest shorter than this would be over before it is seen. */
const LEAST_REST = 0.5;

export interface MarqueeMotion {
  /** The way from one copy of the line to the next; 0 for a line that stands still. */
  cycle: number;
  /** Units a second. */
  speed: number;
  isStopped: boolean;
}

/** The style that moves the strip. A stopped line keeps its place and goes on from there at the same speed. */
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
    // The place is known where the animation runs, which on the phone is another thread.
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
