import { useFonts } from 'expo-font';

import { fonts } from '@/design';

/** True once the faces are there, or have failed: the app then starts with the platform's own. */
export function useAppFonts(): boolean {
  const [areLoaded, failure] = useFonts({
    [fonts.light]: require('@assets/fonts/QandorSansFD-Light.ttf'),
    [fonts.regular]: require('@assets/fonts/QandorSansFD-Regular.ttf'),
    [fonts.medium]: require('@assets/fonts/QandorSansFD-Medium.ttf'),
    [fonts.bold]: require('@assets/fonts/QandorSansFD-Bold.ttf'),
  });
  return areLoaded || failure !== null;
}
