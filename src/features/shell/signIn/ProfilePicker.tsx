import { View } from 'react-native';

import { AppButton, AppText, useTheme } from '@/design';

import { ProfileCard } from './ProfileCard';
import type { LoginProfile } from './rules';
import { useSystemBack } from './useSystemBack';

interface ProfilePickerProps {
  profiles: LoginProfile[];
  /** The profile that is being signed in; nothing else can be pressed meanwhile. */
  loadingId: string | null;
  onSelect: (profile: LoginProfile) => void;
  onBack: () => void;
}

export function ProfilePicker({ profiles, loadingId, onSelect, onBack }: ProfilePickerProps) {
  const { space } = useTheme();
  const isBusy = loadingId !== null;
  useSystemBack(() => !isBusy && onBack());

  return (
    <View testID="profile-picker" style={{ gap: space[3] }}>
      <View style={{ gap: space[1] }}>
        <AppText variant="heading4" accessibilityRole="header">
          انتخاب حساب کاربری
        </AppText>
        <AppText variant="label" tone="muted">
          برای ورود به کوروانتا، یکی از حساب‌های زیر را انتخاب کنید.
        </AppText>
      </View>
      {profiles.length === 0 && <AppText tone="muted">حسابی برای این شماره پیدا نشد.</AppText>}
      {profiles.map(profile => (
        <ProfileCard
          key={`${profile.shopId}/${profile.ownerUserInfoId}`}
          profile={profile}
          loading={loadingId === profile.ownerUserInfoId}
          disabled={isBusy}
          onPress={() => onSelect(profile)}
        />
      ))}
      <AppButton
        title="بازگشت"
        variant="secondary"
        disabled={isBusy}
        onPress={onBack}
        testID="btn-profile-back"
      />
    </View>
  );
}
