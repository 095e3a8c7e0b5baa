import { Animated } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { usePulse } from './usePulse';

export interface SkeletonProps {
  height: number;
  /** By default, as wide as the parent. */
  width?: number;
}

/** The placeholder for content that is still loading. */
export function Skeleton({ height, width }: SkeletonProps) {
  const { color, radius } = useTheme();
  const pulse = usePulse();
  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="در حال بارگذاری"
      style={[
        { height, width: width ?? '100%', borderRadius: radius.lg, backgroundColor: color.borderDefault },
        pulse,
      ]}
    />
  );
}
