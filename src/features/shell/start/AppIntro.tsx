import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';

import { animatesNatively } from '@/design/nativeDriver';

import { BrandLogo } from '../brand/BrandLogo';

const START_SCALE = 0.6;
const GROW_MS = 1800;
const FADE_AFTER_MS = 2500;
const FADE_MS = 500;

/** The first seconds of a launch: the logo grows over the first screen, which loads its data underneath. */
export function AppIntro({ onDone }: { onDone: () => void }) {
  const { width } = useWindowDimensions();
  const [scale] = useState(() => new Animated.Value(START_SCALE));
  const [opacity] = useState(() => new Animated.Value(1));
  const finish = useEffectEvent(onDone);

  useEffect(() => {
    const growing = Animated.timing(scale, {
      toValue: 1,
      duration: GROW_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: animatesNatively,
    });
    const fading = Animated.timing(opacity, {
      toValue: 0,
      delay: FADE_AFTER_MS,
      duration: FADE_MS,
      easing: Easing.in(Easing.cubic),
      useNativeDriver: animatesNatively,
    });
    growing.start();
    fading.start(({ finished }) => {
      if (finished) finish();
    });
    return () => {
      growing.stop();
      fading.stop();
    };
  }, [scale, opacity]);

  return (
    <Animated.View testID="app-intro" style={[styles.overlay, { opacity }]}>
      <Animated.View style={{ transform: [{ scale }] }}>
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
