import { useFonts } from 'expo-font';

import { fonts } from '@/design';

/** True when the fonts are loaded or have failed. If they failed, the app uses the browser's own fonts. */
export function useAppFonts(): boolean {
  const [areLoaded, failure] = useFonts({
    [fonts.light]: require('@assets/fonts/QandorSansFD-Light.ttf'),
    [fonts.regular]: require('@assets/fonts/QandorSansFD-Regular.ttf'),
    [fonts.medium]: require('@assets/fonts/QandorSansFD-Medium.ttf'),
    [fonts.bold]: require('@assets/fonts/QandorSansFD-Bold.ttf'),
  });
  return areLoaded || failure !== null;
}
