import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { BrandLogo } from '../brand/BrandLogo';
import { useIntroMotion } from './useIntroMotion';

/** The first seconds after the start: the logo grows in front of the first screen, which loads its data meanwhile. */
export function AppIntro({ onDone }: { onDone: () => void }) {
  const { width } = useWindowDimensions();
  const motion = useIntroMotion(onDone);

  return (
    <Animated.View testID="app-intro" style={[styles.overlay, motion.overlay]}>
      <Animated.View style={motion.logo}>
        <BrandLogo width={width * 0.8} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
});
