/*
 * Wraps the benchmark's comparison pages in the same kind of providers, font, icon and drawing
 * packages that a real screen needs. The pages' own figures therefore include the cost of those
 * packages, and what the real app adds stands out against them.
 */
import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { useFonts } from 'expo-font';
import { Stack } from 'expo-router';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Svg } from 'react-native-svg';

const queryClient = new QueryClient({
  defaultOptions: { queries: { retry: (_count, failure) => isAxiosError(failure) } },
});

/** Mounts the packages that every screen of the real app needs, and does nothing with them. */
export default function EmptyLayout() {
  // Nothing below is rendered until the font is there, so the font's loading is part of the
  // measured start.
  const [loaded] = useFonts({ Regular: require('@assets/fonts/QandorSansFD-Regular.ttf') });
  if (!loaded) return null;
  return (
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <Stack screenOptions={{ headerShown: false }} />
        <Svg width={1} height={1} />
        <Icon name="plus" />
      </QueryClientProvider>
    </SafeAreaProvider>
  );
}
