/*
 * Renders the bar at the top of the signed-in area: the logo, the user's name and business, and an
 * avatar with the unread count. The caller passes the count in, while the user block reads the
 * session and the profile itself. The name opens the settings and the avatar opens the
 * notifications.
 */
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { toPersianDigits } from '@/core/format/digits';
import { businessLine, displayName, initials } from '@/core/format/people';
import { textOf } from '@/core/server/records';
import { useServerImage } from '@/core/server/serverImages';
import { useSession } from '@/core/session/SessionProvider';
import { knownUser, useProfile } from '@/core/session/userProfile';
import { AppText, Avatar, CountBadge, useTheme } from '@/design';

import { BrandLogo } from '../brand/BrandLogo';
import { fa } from '../texts';

/**
 * The top inset is padding inside the header, not a gap above it, so the surface colour also fills
 * the space behind the status bar.
 */
export function AppHeader({ unread = 0 }: { unread?: number }) {
  const { color, controlHeight, shadow, space } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View
      testID="app-header"
      style={[
        styles.header,
        {
          paddingTop: top,
          backgroundColor: color.bgSurface,
          borderBottomColor: color.borderSubtle,
          boxShadow: shadow.sm,
        },
      ]}
    >
      <View
        style={[
          styles.row,
          { minHeight: controlHeight.lg + space[2], paddingHorizontal: space[4], gap: space[3] },
        ]}
      >
        <View testID="app-header-logo">
          <BrandLogo height={40} />
        </View>
        <UserBlock unread={unread} />
      </View>
    </View>
  );
}

/**
 * Returns a fragment, so both buttons are direct children of the header's row and share its gap
 * with the logo.
 */
function UserBlock({ unread }: { unread: number }) {
  const router = useRouter();
  const session = useSession();
  const { data: profile } = useProfile();

  // The profile is undefined until its query has data, so the session's user is passed along with
  // it, and the reads below use optional access.
  const user = knownUser(session.user, profile);
  const name = displayName(user);
  // The first text that isn't empty wins. A name of blanks only is trimmed to '' and gives way to
  // the line built from the session. If that is '' too, the second line is left out and the spoken
  // label is the name alone.
  const business = textOf(profile?.ownerBusinessName).trim() || businessLine(session.profile?.title, name);
  // With || instead of ??, an empty string in the profile also falls back to the session's
  // picture.
  const picture = useServerImage(profile?.profileImage || session.user?.profileImage);

  return (
    <>
      <Pressable
        testID="btn-header-user"
        accessibilityRole="button"
        accessibilityLabel={business ? `${name}، ${business}` : name}
        accessibilityHint={fa.header.userHint}
        onPress={() => router.navigate('/settings')}
        style={({ pressed }) => [styles.user, pressed && styles.pressed]}
      >
        <AppText variant="label" numberOfLines={1}>
          {name}
        </AppText>
        {business !== '' && (
          <AppText variant="caption" tone="muted" numberOfLines={1}>
            {business}
          </AppText>
        )}
      </Pressable>
      <Pressable
        testID="btn-header-notifications"
        accessibilityRole="button"
        accessibilityLabel={
          unread > 0
            ? `${fa.tabs.notifications}، ${toPersianDigits(unread)} پیام خوانده‌نشده`
            : fa.tabs.notifications
        }
        hitSlop={6}
        onPress={() => router.navigate('/notifications')}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Avatar testID="app-header-avatar" size={36} initials={initials(user)} source={picture} />
        <View style={styles.badge}>
          <CountBadge testID="app-header-unread" count={unread} />
        </View>
      </Pressable>
    </>
  );
}

/**
 * The zero minimum width lets a long name shrink and be cut to one line instead of pushing the
 * avatar out of the row.
 */
const styles = StyleSheet.create({
  header: { borderBottomWidth: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', alignItems: 'center' },
  user: { flex: 1, minWidth: 0, minHeight: 40, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  badge: { position: 'absolute', top: -6, end: -6 },
});
