import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { UnbrokenText } from '@/design/components/display/UnbrokenText';
import { minQtyOf } from '@/features/baskets/rules';

import type { GalleryItem } from '../rules';

export function PricePanel({ item }: { item: GalleryItem }) {
  const { color, component, space } = useTheme();
  const minQty = minQtyOf(item);
  return (
    <View
      style={{
        gap: space[1],
        padding: space[4],
        borderRadius: component.cardRadius,
        backgroundColor: color.accentSubtle,
      }}
    >
      <AppText variant="caption">قیمت (هر عدد)</AppText>
      {item.isSalePolicy ? (
        <AppText variant="heading3" tone="danger">
          سیاست فروش
        </AppText>
      ) : (
        <View style={[styles.amount, { gap: space[1] }]}>
          <UnbrokenText variant="heading1" tone="accent">
            {formatMoney(item.price ?? 0)}
          </UnbrokenText>
          <AppText variant="label" tone="muted">
            ریال
          </AppText>
        </View>
      )}
      {minQty > 0 && (
        <AppText variant="caption" tone="muted">
          {`حداقل سفارش ${toPersianDigits(minQty)}`}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { flexWrap: 'wrap', flexDirection: 'row', alignItems: 'baseline' },
});
