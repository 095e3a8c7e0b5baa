/*
 * Frames the gallery's routed page with the safe area and the theme, and holds it back until the
 * four font weights are loaded.
 */
import { useFonts } from 'expo-font';
import { Slot } from 'expo-router';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { applyDocumentDirection } from '@/core/device/documentDirection';
import { fonts } from '@/design/theme/theme';
import { ThemeProvider } from '@/design/theme/ThemeProvider';

export default function GalleryLayout() {
  const [loaded] = useFonts({
    [fonts.light]: require('../assets/fonts/QandorSansFD-Light.ttf'),
    [fonts.regular]: require('../assets/fonts/QandorSansFD-Regular.ttf'),
    [fonts.medium]: require('../assets/fonts/QandorSansFD-Medium.ttf'),
    [fonts.bold]: require('../assets/fonts/QandorSansFD-Bold.ttf'),
  });

  // Stays above the early return, since hooks must run in the same order on each render. The empty
  // list makes it run once per mount.
  useEffect(applyDocumentDirection, []);

  if (!loaded) return null;
  return (
    <SafeAreaProvider>
      <ThemeProvider brand="korvanta">
        <Slot />
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
