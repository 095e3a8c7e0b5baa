import { useRouter } from 'expo-router';

import { AppButton, AppText, Screen } from '@/design';

import { fa } from '../texts';

export function NotFoundScreen() {
  const router = useRouter();
  return (
    <Screen testID="screen-not-found">
      <AppText variant="heading3" accessibilityRole="header">
        {fa.notFound.title}
      </AppText>
      <AppButton testID="btn-not-found-home" title={fa.notFound.back} onPress={() => router.replace('/')} />
    </Screen>
  );
}
