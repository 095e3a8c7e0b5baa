/*
 * Draws a salesperson's place in the ranking: a crown for the first and the plain number for the
 * others.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { digits } from '../rules';

export function RankBadge({ rank }: { rank: number }) {
  const { color, iconSize, radius } = useTheme();
  if (rank === 1) {
    return (
      <View style={[styles.badge, { borderRadius: radius.md, backgroundColor: color.statusWarningBorder }]}>
        <Icon name="crown" size={iconSize.sm} color={color.statusWarningText} />
      </View>
    );
  }
  return (
    <View style={[styles.badge, { borderRadius: radius.full, backgroundColor: color.bgSurfaceSunken }]}>
      <AppText variant="caption" tone="secondary">
        {digits(rank)}
      </AppText>
    </View>
  );
}

/**
 * The sizes are minimums, so that a rank of several digits or a larger font can widen the badge
 * instead of being cut off.
 */
const styles = StyleSheet.create({
  badge: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
});
