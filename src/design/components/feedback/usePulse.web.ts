import { StyleSheet, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

/** The browser fades it by itself: faded from here, it would be drawn anew at every frame, ahead of the awaited answer. */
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
