import { StyleSheet, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

/** The browser runs this animation. `Animated` would render at every frame, which delays the awaited answer. */
export function usePulse() {
  const fadeTime = useTheme().duration.slow * 2;
  return [styles.pulse, { animationDuration: `${fadeTime}ms` } as ViewStyle];
}

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: [{ from: { opacity: 0.6 } }],
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
