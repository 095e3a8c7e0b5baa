import { Fragment } from 'react';
import { View } from 'react-native';

import { AppButton, AppText, InlineMessage, useTheme } from '@/design';

import { ProfileCard } from './ProfileCard';
import type { LoginProfile } from './rules';
import { useSystemBack } from './useSystemBack';

interface ProfilePickerProps {
  profiles: LoginProfile[];
  /** The profile that was pressed last. */
  chosen: LoginProfile | null;
  /** The chosen profile is being signed in. Meanwhile, nothing else can be pressed. */
  isBusy: boolean;
  /** Why the sign-in failed. */
  error: string | null;
  onSelect: (profile: LoginProfile) => void;
  onBack: () => void;
}

export function ProfilePicker({ profiles, chosen, isBusy, error, onSelect, onBack }: ProfilePickerProps) {
  const { space } = useTheme();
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
        <Fragment key={`${profile.shopId}/${profile.ownerUserInfoId}`}>
          {/* Above the pressed profile, so that it's in view even in a long list. */}
          {!!error && profile === chosen && <InlineMessage tone="danger" text={error} testID="login-error" />}
          <ProfileCard
            profile={profile}
            loading={isBusy && profile === chosen}
            disabled={isBusy}
            onPress={() => onSelect(profile)}
          />
        </Fragment>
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
