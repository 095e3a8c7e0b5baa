import { StyleSheet, View } from 'react-native';

import { MISSING } from '@/core/format/money';
import { AppText, useTheme } from '@/design';

import { imagesOf } from '../instruments';
import type { PaymentHistoryItem } from '../paymentHistory';
import { Thumbnails } from '../Thumbnails';

export function PaymentRow({ item }: { item: PaymentHistoryItem }) {
  const { color, radius, space } = useTheme();
  const amount = item.amount ?? MISSING;
  return (
    <View
      accessible
      role="group"
      accessibilityLabel={`${item.title ?? 'پرداخت'}، ${amount}`}
      style={[
        styles.box,
        { gap: space[1], padding: space[3], borderRadius: radius.lg, borderColor: color.borderSubtle },
      ]}
    >
      <View style={[styles.line, { gap: space[2] }]}>
        <AppText variant="label" style={styles.title}>
          {item.title ?? MISSING}
        </AppText>
        <AppText variant="label" isTabular>
          {amount}
        </AppText>
      </View>
      {item.showDate === true && !!item.paymentDate && (
        <AppText variant="caption" tone="secondary">{`تاریخ: ${item.paymentDate}`}</AppText>
      )}
      <AppText variant="caption" tone="secondary">{`شرح: ${item.description || MISSING}`}</AppText>
      <Thumbnails paths={imagesOf(item)} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1 },
  line: { flexDirection: 'row' },
  title: { flex: 1 },
});
