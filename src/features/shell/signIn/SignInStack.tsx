import { Stack } from 'expo-router';

import { ScreenErrorBoundary } from '../frame/ScreenErrorBoundary';

/** The signed-out area: the form, and the code screen over it. */
export function SignInStack() {
  return (
    <Stack
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
    >
      {/* The first one named is where a launch begins. */}
      <Stack.Screen name="login" />
    </Stack>
  );
}
