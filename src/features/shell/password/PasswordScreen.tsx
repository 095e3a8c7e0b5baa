import { useIsFocused, useRouter } from 'expo-router';

import { useSession } from '@/core/session/SessionProvider';
import { knownUser, useProfile } from '@/core/session/userProfile';
import { AppText, Card, Screen, ScreenHeader } from '@/design';

import { ChangeCard } from './ChangeCard';
import { usePasswordFlow } from './passwordFlow';
import { SendCard } from './SendCard';

export function PasswordScreen() {
  const router = useRouter();
  const isOpen = useIsFocused();
  return (
    <>
      <ScreenHeader
        testID="header-password"
        title="تغییر رمز عبور"
        onBack={() => router.navigate('/settings')}
        belowAppHeader
      />
      <Screen testID="screen-password" insetTop={false}>
        {/* Tabs stay mounted behind each other; a typed password mustn't. */}
        {isOpen && <CurrentStep />}
      </Screen>
    </>
  );
}

function CurrentStep() {
  const { user } = useSession();
  const { data: profile } = useProfile();
  const mobile = knownUser(user, profile)?.mobileNumber ?? '';
  const flow = usePasswordFlow(mobile);

  if (mobile === '') {
    return (
      <Card>
        <AppText>شمارهٔ موبایل شما پیدا نشد؛ برای تغییر رمز با پشتیبانی تماس بگیرید.</AppText>
      </Card>
    );
  }
  return flow ? <ChangeCard flow={flow} /> : <SendCard mobile={mobile} />;
}
