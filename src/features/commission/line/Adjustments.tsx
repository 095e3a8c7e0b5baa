/*
 * Lists the adjustments of a commission line, each with its reason, its signed amount and, if the
 * source has a title, a badge. Adjustments by a manager get a different tone from the others.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Badge, useTheme } from '@/design';

import { BY_MANAGER, type CommissionAdjustment, withoutDiacritics } from '../rules';
import { SignedAmount } from './SignedAmount';

export function Adjustments({ adjustments }: { adjustments: readonly CommissionAdjustment[] }) {
  const { space } = useTheme();
  // Without this, an empty group with a label would remain for screen readers and take up a gap in
  // the parent's column.
  if (adjustments.length === 0) return null;
  // The rows are keyed by place, so a row that gets state of its own would need a key that follows
  // its adjustment.
  return (
    <View role="group" accessibilityLabel="تعدیل‌ها" style={{ gap: space[2] }}>
      {adjustments.map(({ source, sourceTitle, reason, amount }, place) => (
        <View key={place} style={[styles.row, { gap: space[2] }]}>
          {!!sourceTitle && <Badge label={sourceTitle} tone={source === BY_MANAGER ? 'info' : 'neutral'} />}
          <AppText variant="caption" tone="secondary" style={styles.reason}>
            {withoutDiacritics(reason)}
          </AppText>
          <View style={styles.amount}>
            <SignedAmount value={amount} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  // In a narrower column, a reason would have one word per line. Instead, the amount wraps to the next line.
  reason: { flexGrow: 1, flexBasis: 80 },
  amount: { marginStart: 'auto' },
});
