import { useRouter } from 'expo-router';

import { Screen, ScreenHeader } from '@/design';

import { ProfileDetails } from './ProfileDetails';
import { useProfile } from './queries';

export function ProfileScreen() {
  const router = useRouter();
  const { refetch, isRefetching } = useProfile();
  return (
    <>
      <ScreenHeader
        title="پروفایل کاربری"
        onBack={() => (router.canGoBack() ? router.back() : router.replace('/'))}
        belowAppHeader
      />
      <Screen
        testID="screen-profile"
        insetTop={false}
        refreshing={isRefetching}
        onRefresh={() => void refetch()}
      >
        <ProfileDetails />
      </Screen>
    </>
  );
}
