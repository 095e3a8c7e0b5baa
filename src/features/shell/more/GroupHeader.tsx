/*
 * Renders the heading of one menu group: icon, title, number of entries, a line and a chevron. The
 * whole row is the button. It keeps no state of its own: the parent says whether the group is open
 * and reacts to the press.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, useTheme } from '@/design';
import { Icon } from '@/patterns';

import type { MenuGroup } from './menu';

interface GroupHeaderProps {
  group: MenuGroup;
  /**
   * The number of entries listed now, not of all that exist: MoreScreen passes the length of the
   * filtered list.
   */
  count: number;
  open: boolean;
  /** During a search, all groups are open and can't be folded. */
  disabled: boolean;
  onPress: () => void;
}

export function GroupHeader({ group, count, open, disabled, onPress }: GroupHeaderProps) {
  const { color, radius, space } = useTheme();
  // Shared by the visible pill and the spoken label, so both give the same number in Persian
  // digits.
  const countText = toPersianDigits(count);
  return (
    <Pressable
      testID={`more-group-header-${group.id}`}
      accessibilityRole="button"
      accessibilityLabel={`${group.title}، ${countText} منو`}
      aria-expanded={open}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, { gap: space[2], paddingHorizontal: space[1] }]}
    >
      <Icon name={group.icon} size={20} color={color.accentDefault} />
      <AppText variant="heading5">{group.title}</AppText>
      <View
        style={{
          paddingHorizontal: space[2],
          borderRadius: radius.full,
          backgroundColor: color.accentSubtle,
        }}
      >
        <AppText variant="caption" tone="accent">
          {countText}
        </AppText>
      </View>
      <View style={[styles.rule, { backgroundColor: color.borderSubtle }]} />
      {!disabled && <Icon name={open ? 'chevron-up' : 'chevron-down'} size={20} color={color.textMuted} />}
    </Pressable>
  );
}

/**
 * The line takes all the width that is left, which pushes the chevron to the far end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  rule: { flex: 1, height: 1 },
});
