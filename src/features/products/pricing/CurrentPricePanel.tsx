/*
 * Shows an item's current sale price over a gradient, with the known purchase prices in a caption
 * below it.
 */
import { StyleSheet, View } from 'react-native';

import { formatMoney, rialText } from '@/core/format/money';
import { AppText, GradientFill, useTheme } from '@/design';
import { AmountFigure, IconTile } from '@/patterns';

import type { ProductRow } from '../rules';

export function CurrentPricePanel({ row }: { row: ProductRow }) {
  const { color, radius, space } = useTheme();
  const average = row.averagePrice?.prc;
  const last = row.lastPrice?.prc;
  // A missing price leaves false, which the filter removes. One known price therefore shows
  // without a separator, and with none the caption is left out. The check is against null, so a
  // purchase price of 0 still shows.
  const purchases = [
    average != null && `میانگین خرید: ${rialText(average)}`,
    last != null && `آخرین خرید: ${rialText(last)}`,
  ].filter(Boolean);

  return (
    <View style={[styles.panel, { gap: space[3], padding: space[3], borderRadius: radius.lg }]}>
      <GradientFill from={color.accentSubtle} to={color.bgSurface} />
      <IconTile icon="tag-outline" isRaised />
      <View style={styles.texts}>
        <AppText variant="caption" tone="muted">
          قیمت فعلی
        </AppText>
        <AmountFigure value={formatMoney(row.salePrice)} unit="ریال" variant="heading2" />
        {purchases.length > 0 && (
          <AppText variant="caption" tone="secondary">
            {purchases.join(' | ')}
          </AppText>
        )}
      </View>
    </View>
  );
}

/**
 * The hidden overflow keeps the gradient within the rounded corners.
 */
const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  texts: { flex: 1 },
});
