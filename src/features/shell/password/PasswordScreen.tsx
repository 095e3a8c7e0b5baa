import { useIsFocused, useRouter } from 'expo-router';

import { normalizeMobile } from '@/core/format/mobile';
import { textOf } from '@/core/server/records';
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
        {/* Tabs stay mounted, but a typed password must not stay. */}
        {isOpen && <CurrentStep />}
      </Screen>
    </>
  );
}

function CurrentStep() {
  const { user } = useSession();
  const { data: profile } = useProfile();
  // The profile may arrive late and have "+98…" instead of "0…", which would end the step while the user types.
  const mobile = normalizeMobile(textOf(knownUser(user, profile)?.mobileNumber));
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
