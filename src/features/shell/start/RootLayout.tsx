/*
 * Puts the navigator inside the providers, because it reads the session.
 */
import { AppProviders } from './AppProviders';
import { RootNavigator } from './RootNavigator';

export function RootLayout() {
  return (
    <AppProviders>
      <RootNavigator />
    </AppProviders>
  );
}
