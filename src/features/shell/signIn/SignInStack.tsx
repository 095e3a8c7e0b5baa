import { Stack } from 'expo-router';

import { ScreenErrorBoundary } from '../frame/ScreenErrorBoundary';

/** The signed-out area: the form, and the code screen over it. */
export function SignInStack() {
  return (
    <Stack
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
    >
      {/* The app starts with the first screen that is named here. */}
      <Stack.Screen name="login" />
    </Stack>
  );
}
