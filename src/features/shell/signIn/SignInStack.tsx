import { Stack } from 'expo-router';

import { ScreenBoundary } from '../frame/ScreenBoundary';

/** The signed-out area: the form, and the code screen over it. */
export function SignInStack() {
  return (
    <Stack
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      {/* The first one named is where a launch begins. */}
      <Stack.Screen name="login" />
    </Stack>
  );
}
