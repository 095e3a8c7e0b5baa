/*
 * Draws the row of tabs that filter the notifications, each with its count. The selected tab is
 * held by the parent: a press only reports the tab's value, and the new selection comes back
 * through the props.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, type GlyphName, useTheme } from '@/design';
import { Icon, UnbrokenText } from '@/patterns';

import type { MessageTab } from './rules';

interface TabOption {
  value: MessageTab;
  label: string;
  /**
   * Drawn before the label, in the same tint; without it the label stands alone.
   */
  icon?: GlyphName;
}

/**
 * The order here is the order on the screen. The type checks each value but not that all tabs are
 * listed, so a new `MessageTab` has to be added by hand.
 */
const TABS: readonly TabOption[] = [
  { value: 'all', label: 'همه' },
  { value: 'unread', label: 'خوانده‌نشده' },
  { value: 'read', label: 'خوانده‌شده' },
  { value: 'important', label: 'مهم', icon: 'star-outline' },
];

interface MessageTabsProps {
  value: MessageTab;
  counts: Record<MessageTab, number>;
  /**
   * Also called when the user presses the tab that is already selected.
   */
  onChange: (tab: MessageTab) => void;
}

export function MessageTabs({ value, counts, onChange }: MessageTabsProps) {
  const { space } = useTheme();
  return (
    <View
      testID="notifications-tabs"
      accessibilityRole="tablist"
      accessibilityLabel="فیلتر اعلان‌ها"
      style={[styles.row, { gap: space[1] }]}
    >
      {TABS.map(tab => (
        <MessageTabButton
          key={tab.value}
          tab={tab}
          count={toPersianDigits(counts[tab.value])}
          isSelected={tab.value === value}
          onPress={() => onChange(tab.value)}
        />
      ))}
    </View>
  );
}

interface MessageTabButtonProps {
  tab: TabOption;
  /**
   * Already in Persian digits, because the same text goes into the badge and into the
   * accessibility label.
   */
  count: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Selection changes colours only. The border is as wide in both states, so nothing moves when
 * another tab is selected.
 */
function MessageTabButton({ tab, count, isSelected, onPress }: MessageTabButtonProps) {
  const { color, iconSize, radius, space } = useTheme();
  const tint = isSelected ? color.accentDefault : color.textMuted;
  return (
    <Pressable
      testID={`notifications-tab-${tab.value}`}
      accessibilityRole="tab"
      accessibilityLabel={`${tab.label}، ${count}`}
      aria-selected={isSelected}
      onPress={onPress}
      style={[
        styles.tab,
        {
          gap: space[1],
          paddingVertical: space[2],
          borderRadius: radius.lg,
          borderColor: isSelected ? color.accentDefault : color.borderSubtle,
          backgroundColor: isSelected ? color.accentSubtle : color.bgSurface,
        },
      ]}
    >
      <View style={styles.label}>
        {tab.icon && <Icon name={tab.icon} size={iconSize.xs} color={tint} />}
        <UnbrokenText variant="caption" style={{ color: tint }}>
          {tab.label}
        </UnbrokenText>
      </View>
      <View
        style={{
          paddingHorizontal: space[2],
          borderRadius: radius.full,
          backgroundColor: isSelected ? color.accentDefault : color.bgSurfaceSunken,
        }}
      >
        <AppText variant="caption" tone={isSelected ? 'onAccent' : 'muted'}>
          {count}
        </AppText>
      </View>
    </Pressable>
  );
}

/**
 * `flex: 1` with `minWidth: 0` gives the tabs equal widths, however long their labels are.
 * `maxWidth` keeps an icon and its label within their tab.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: { flex: 1, minWidth: 0, alignItems: 'center', borderWidth: 1 },
  label: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
});
