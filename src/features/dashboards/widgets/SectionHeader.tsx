/*
 * Shows a section's title and, beside it, the time of the last load. The time comes from a
 * context, so the components between need not pass it on; while it is null, only the title
 * appears. The row wraps, so the time moves below a title that leaves too little room.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatTime } from '@/core/format/dates';
import { AppText, useTheme } from '@/design';

import { HomeUpdatedAtContext } from '../updatedAt';

export function SectionHeader({ title }: { title: string }) {
  const { space } = useTheme();
  const updatedAt = use(HomeUpdatedAtContext);
  return (
    <View style={[styles.row, { columnGap: space[2] }]}>
      <AppText variant="heading4" accessibilityRole="header" numberOfLines={1}>
        {title}
      </AppText>
      {updatedAt !== null && (
        <AppText variant="caption" tone="muted" accessibilityLiveRegion="polite">
          {`آخرین به‌روزرسانی: ${formatTime(new Date(updatedAt))}`}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
});
