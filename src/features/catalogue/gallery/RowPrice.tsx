import { StyleSheet, View } from 'react-native';

import { formatMoney } from '@/core/money';
import { AppText, useTheme } from '@/design';

import type { GalleryItem } from '../rules';

export function RowPrice({ item: { isSalePolicy, price } }: { item: GalleryItem }) {
  const { space } = useTheme();
  if (isSalePolicy) {
    return (
      <AppText variant="label" tone="danger">
        سیاست فروش
      </AppText>
    );
  }
  return (
    <View style={[styles.amount, { gap: space[1] }]}>
      <AppText variant="heading3" tone="accent" style={styles.figures}>
        {formatMoney(price ?? 0)}
      </AppText>
      <AppText variant="caption" tone="muted">
        ریال
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'baseline' },
  figures: { fontVariant: ['tabular-nums'] },
});
