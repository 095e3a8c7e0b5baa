/*
 * Shows the totals of the reminder list in a sunken box. The numbers come from the server's
 * header, not from the rows on screen, so searching doesn't change them.
 */
import { View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode, rialText } from '@/core/format/money';
import { AppText, useTheme } from '@/design';

import type { ReminderHeader } from './rules';

export function ReminderSummary({ header }: { header: ReminderHeader | null }) {
  const { color, radius, space } = useTheme();
  // A null header, or a missing number, counts as zero. The lines also serve as React keys, so
  // their texts must differ; their fixed words see to that even when all the numbers are zero.
  const lines = [
    `${toPersianDigits(header?.total ?? 0)} یادآور از ${formatCode(header?.fromDateStr)}`,
    `${toPersianDigits(header?.severeCount ?? 0)} معوق سنگین`,
    `جمع بدهی یادآوری‌شده: ${rialText(header?.totalAmount ?? 0)}`,
  ];
  return (
    <View
      testID="reminders-summary"
      role="group"
      accessibilityLabel="خلاصه یادآورها"
      style={{
        gap: space[1],
        padding: space[3],
        borderRadius: radius.lg,
        backgroundColor: color.bgSurfaceSunken,
      }}
    >
      {lines.map(line => (
        <AppText key={line} variant="label" tone="muted">
          {line}
        </AppText>
      ))}
    </View>
  );
}
