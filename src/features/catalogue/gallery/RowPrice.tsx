/*
 * Shows the price of a row's item with its currency beside it, or the sale policy label in its
 * place.
 */
import { StyleSheet, View } from 'react-native';

import { formatMoney } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { UnbrokenText } from '@/patterns';

import type { GalleryItem } from '../rules';

export function RowPrice({ item: { isSalePolicy, price } }: { item: GalleryItem }) {
  const { space } = useTheme();
  // This test comes first, so an item under a sale policy never shows an amount, even if it has a
  // price.
  if (isSalePolicy) {
    return (
      <AppText variant="label" tone="danger">
        سیاست فروش
      </AppText>
    );
  }
  // A missing price is shown as 0. The shared baseline lines up the large amount with the small
  // currency text.
  return (
    <View style={[styles.amount, { gap: space[1] }]}>
      <UnbrokenText variant="heading3" tone="accent">
        {formatMoney(price ?? 0)}
      </UnbrokenText>
      <AppText variant="caption" tone="muted">
        ریال
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline' },
});
