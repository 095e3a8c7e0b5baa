/*
 * Shows the user's profile as two cards, one with picture, name and mobile number, and one with
 * labelled rows. The profile query goes to Answer, which hands the loaded profile to both cards.
 * Which rows exist and how the name is put together is decided in the rules; the code here only
 * lays them out.
 */
import { StyleSheet, View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { formatCode, MISSING } from '@/core/format/money';
import { initials } from '@/core/format/people';
import { useServerImage } from '@/core/server/serverImages';
import { useProfile, type UserProfile } from '@/core/session/userProfile';
import { AppText, Avatar, Card, useTheme } from '@/design';
import { Answer } from '@/patterns';

import { profileDisplayName, type ProfileRow, profileRows } from './rules';

export function ProfileDetails() {
  return (
    <Answer read={useProfile()} heights={[120, 200]} failureText="دریافت مشخصات کاربری انجام نشد.">
      {profile => (
        <>
          <IdentityCard profile={profile} />
          <Card testID="card-profile-info" title="مشخصات کاربری">
            {profileRows(profile).map((row, index) => (
              <InformationRow key={row.label} row={row} isRuled={index > 0} />
            ))}
          </Card>
        </>
      )}
    </Answer>
  );
}

/**
 * The heading falls back to a general title because profileDisplayName gives an empty string when
 * both names are missing. The mobile number is turned into a boolean before the check, since React
 * Native refuses a bare empty string outside a text element.
 */
function IdentityCard({ profile }: { profile: UserProfile }) {
  const { space } = useTheme();
  const picture = useServerImage(profile.profileImage);
  return (
    <Card testID="card-profile-identity">
      <View style={[styles.row, { gap: space[4] }]}>
        <Avatar testID="profile-avatar" size={72} initials={initials(profile)} source={picture} />
        <View style={[styles.fill, { gap: space[1] }]}>
          <AppText variant="heading4" accessibilityRole="header" numberOfLines={2}>
            {profileDisplayName(profile) || 'پروفایل کاربری'}
          </AppText>
          {!!profile.mobileNumber && (
            <AppText variant="label" tone="muted">
              {isolateCode(profile.mobileNumber)}
            </AppText>
          )}
        </View>
      </View>
    </Card>
  );
}

/**
 * The row is one accessible element, so a screen reader speaks the label and the value together.
 */
function InformationRow({ row: { label, value, ltr }, isRuled }: { row: ProfileRow; isRuled: boolean }) {
  const { color, space } = useTheme();
  // A missing value skips formatCode and reaches the screen as MISSING.
  const text = ltr && value ? formatCode(value) : value;
  return (
    <View
      accessible
      accessibilityLabel={`${label}: ${text ?? 'ثبت نشده'}`}
      style={[
        styles.row,
        { gap: space[2] },
        isRuled && { borderTopWidth: 1, borderTopColor: color.borderSubtle, paddingTop: space[3] },
      ]}
    >
      <AppText variant="label" tone="muted" style={styles.label}>
        {`${label}:`}
      </AppText>
      <AppText variant="label" style={styles.fill}>
        {text || MISSING}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  label: { width: 156 },
});
