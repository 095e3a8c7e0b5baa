import { useRouter } from 'expo-router';

import { useSession } from '@/core/session/SessionProvider';
import { AppButton, AppText, Screen } from '@/design';

import { fa } from '../texts';

export function NotFoundScreen() {
  const router = useRouter();
  // Home exists only for who is signed in.
  const home = useSession().status === 'signedIn' ? '/' : '/login';
  return (
    <Screen testID="screen-not-found">
      <AppText variant="heading3" accessibilityRole="header">
        {fa.notFound.title}
      </AppText>
      <AppButton
        testID="btn-not-found-home"
        title={fa.notFound.back}
        // Replacing this screen would mount a second frame over the one that it was opened from.
        onPress={() => router.dismissTo(home)}
      />
    </Screen>
  );
}
