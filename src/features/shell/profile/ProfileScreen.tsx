/*
 * Puts the profile cards on a screen with a header and pull-to-refresh.
 */
import { useProfile } from '@/core/session/userProfile';
import { Screen, ScreenHeader } from '@/design';
import { useMoves, usePullToRefresh } from '@/patterns';

import { ProfileDetails } from './ProfileDetails';

export function ProfileScreen() {
  const { goBack } = useMoves();
  // Passes the result of the hook that ProfileDetails reads too, so the pull concerns what the
  // cards show.
  const pull = usePullToRefresh(useProfile());
  return (
    <>
      <ScreenHeader title="پروفایل کاربری" onBack={() => goBack('/')} belowAppHeader />
      <Screen testID="screen-profile" insetTop={false} {...pull}>
        <ProfileDetails />
      </Screen>
    </>
  );
}
