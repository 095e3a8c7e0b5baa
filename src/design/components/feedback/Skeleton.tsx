import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { animatesNatively } from '../sheet/nativeDriver';

const FAINT = 0.5;

export interface SkeletonProps {
  height: number;
  /** As wide as the parent unless given. */
  width?: number;
}

/** Holds the place of content that is still loading. */
export function Skeleton({ height, width }: SkeletonProps) {
  const theme = useTheme();
  const [opacity] = useState(() => new Animated.Value(FAINT));
  const duration = theme.duration.slow * 2;

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: animatesNatively });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(FAINT)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, duration]);

  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="در حال بارگذاری"
      style={{
        height,
        width: width ?? '100%',
        borderRadius: theme.radius.lg,
        backgroundColor: theme.color.bgSurfaceSunken,
        opacity,
      }}
    />
  );
}
