/*
 * Shows a fixed notice that leave and mission records will come to this section later. It loads no
 * data and has no state; its one action is the header's back button, which calls backToMore. The
 * app header above already takes up the status bar's room, so both the screen header and the
 * screen are told not to add it again.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Card, Screen, ScreenHeader, useTheme } from '@/design';
import { backToMore, Icon } from '@/patterns';

/**
 * Used for the screen header and for the card's heading, so the two can't drift apart.
 */
const LEAVE_MISSION_TITLE = 'مرخصی و مأموریت';
const LEAVE_MISSION_SOON = 'ثبت و پیگیری مرخصی و مأموریت پرسنل به‌زودی در این بخش فعال می‌شود.';

/** The platform keeps leave and mission records; the phone doesn't show them yet. */
export function LeaveMissionScreen() {
  const { color, space } = useTheme();
  return (
    <>
      <ScreenHeader
        testID="header-leave-mission"
        title={LEAVE_MISSION_TITLE}
        onBack={backToMore}
        belowAppHeader
      />
      <Screen testID="screen-leave-mission" insetTop={false}>
        <Card testID="leave-mission-soon">
          <View style={[styles.content, { gap: space[3], paddingVertical: space[4] }]}>
            <View style={[styles.tile, { backgroundColor: color.accentSubtle }]}>
              <Icon name="calendar-account-outline" size={32} color={color.accentDefault} />
            </View>
            <AppText variant="heading4" accessibilityRole="header">
              {LEAVE_MISSION_TITLE}
            </AppText>
            <AppText tone="muted" style={styles.text}>
              {LEAVE_MISSION_SOON}
            </AppText>
          </View>
        </Card>
      </Screen>
    </>
  );
}

/**
 * The tile's radius is half of its side, 32 of 64, which makes it a circle.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  tile: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
