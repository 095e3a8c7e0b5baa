import { useRouter } from 'expo-router';

import { useSession } from '@/core/session/SessionProvider';
import { AppButton, AppText, Screen } from '@/design';

import { fa } from '../texts';

export function NotFoundScreen() {
  const router = useRouter();
  // Only signed-in users have a home screen.
  const home = useSession().status === 'signedIn' ? '/' : '/login';
  return (
    <Screen testID="screen-not-found">
      <AppText variant="heading3" accessibilityRole="header">
        {fa.notFound.title}
      </AppText>
      <AppButton
        testID="btn-not-found-home"
        title={fa.notFound.back}
        // `replace` would mount a second tab frame on top of the existing one.
        onPress={() => router.dismissTo(home)}
      />
    </Screen>
  );
}
