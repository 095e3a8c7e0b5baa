import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { animatesNatively } from '../../nativeDriver';
import { useTheme } from '../../theme/ThemeProvider';

const FAINT = 0.6;

export interface SkeletonProps {
  height: number;
  /** As wide as the parent unless given. */
  width?: number;
}

/** Holds the place of content that is still loading. */
export function Skeleton({ height, width }: SkeletonProps) {
  const { color, duration, radius } = useTheme();
  const [opacity] = useState(() => new Animated.Value(FAINT));
  const fadeTime = duration.slow * 2;

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: fadeTime, useNativeDriver: animatesNatively });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(FAINT)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, fadeTime]);

  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="در حال بارگذاری"
      style={{
        height,
        width: width ?? '100%',
        borderRadius: radius.lg,
        backgroundColor: color.borderDefault,
        opacity,
      }}
    />
  );
}
