import { StyleSheet, View } from 'react-native';

import { formatMoney } from '@/core/format/money';
import { AppText, GradientFill, useTheme } from '@/design';

import { IconTile } from '../IconTile';
import type { ProductRow } from '../rules';

export function CurrentPricePanel({ row }: { row: ProductRow }) {
  const { color, radius, space } = useTheme();
  const average = row.averagePrice?.prc;
  const last = row.lastPrice?.prc;
  const purchases = [
    average != null && `میانگین خرید: ${formatMoney(average)} ریال`,
    last != null && `آخرین خرید: ${formatMoney(last)} ریال`,
  ].filter(Boolean);

  return (
    <View style={[styles.panel, { gap: space[3], padding: space[3], borderRadius: radius.lg }]}>
      <GradientFill from={color.accentSubtle} to={color.bgSurface} />
      <IconTile icon="tag-outline" isRaised />
      <View style={styles.texts}>
        <AppText variant="caption" tone="muted">
          قیمت فعلی
        </AppText>
        <View style={[styles.price, { gap: space[1] }]}>
          <AppText variant="heading2">{formatMoney(row.salePrice)}</AppText>
          <AppText variant="caption" tone="muted">
            ریال
          </AppText>
        </View>
        {purchases.length > 0 && (
          <AppText variant="caption" tone="secondary">
            {purchases.join(' | ')}
          </AppText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  texts: { flex: 1 },
  price: { flexDirection: 'row', alignItems: 'baseline' },
});
