/*
 * Draws the bar at the top of a screen: a slot for the back button, the title with an optional
 * subtitle, and an optional action at the end. It does no navigation itself; a press goes to
 * `onBack`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { IconButton } from '../buttons/IconButton';

interface ScreenHeaderProps {
  title: string;
  subtitle?: string;
  /**
   * If it is left out, there is no button, but its slot remains.
   */
  onBack?: () => void;
  action?: ReactNode;
  /** The app's header is above this one, and already leaves room for the status bar. */
  belowAppHeader?: boolean;
  testID?: string;
}

export function ScreenHeader({
  title,
  subtitle,
  onBack,
  action,
  belowAppHeader = false,
  testID,
}: ScreenHeaderProps) {
  const { color, controlHeight, space } = useTheme();
  // With a top inset of 30 and a `space[2]` of 8, the top padding is 38. Below the app's header it
  // is just 8, because the inset would otherwise be counted twice.
  const insets = useSafeAreaInsets();

  return (
    <View
      testID={testID}
      style={[
        styles.row,
        {
          gap: space[2],
          paddingTop: (belowAppHeader ? 0 : insets.top) + space[2],
          paddingBottom: space[2],
          paddingHorizontal: space[3],
          backgroundColor: color.bgSurface,
          borderBottomColor: color.borderSubtle,
        },
      ]}
    >
      {/* Without a back button, the empty slot keeps the title in the same place. */}
      <View style={{ width: controlHeight.md, height: controlHeight.md }}>
        {onBack && (
          <IconButton
            icon="arrow-right"
            label="بازگشت"
            color={color.textPrimary}
            hitSlop={space[2]}
            onPress={onBack}
            testID="btn-back"
          />
        )}
      </View>
      <View style={styles.titles}>
        <AppText variant="heading5" accessibilityRole="header" numberOfLines={1}>
          {title}
        </AppText>
        {!!subtitle && (
          <AppText variant="caption" tone="muted" numberOfLines={1}>
            {subtitle}
          </AppText>
        )}
      </View>
      {action}
    </View>
  );
}

/**
 * `titles` takes the width between the slot and the action. This also limits the title and
 * subtitle, which are cut to one line each, so a long text can't push the action off the screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  titles: { flex: 1 },
});
