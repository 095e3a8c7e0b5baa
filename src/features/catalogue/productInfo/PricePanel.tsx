/*
 * Shows the price of one unit of an item, with the minimum order below it if there is one.
 */
import { View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { minQtyOf } from '@/features/baskets/rules';
import { AmountFigure } from '@/patterns';

import type { GalleryItem } from '../rules';

export function PricePanel({ item }: { item: GalleryItem }) {
  const { color, component, space } = useTheme();
  // At 0 the line about the minimum order is left out.
  const minQty = minQtyOf(item);
  // `isSalePolicy` is tested before the price, so for such an item the words for a sale policy
  // take the place of the amount, even if the item also has a price.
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
        <AmountFigure
          value={formatMoney(item.price ?? 0)}
          unit="ریال"
          variant="heading1"
          color={color.textLink}
        />
      )}
      {minQty > 0 && (
        <AppText variant="caption" tone="muted">
          {`حداقل سفارش ${toPersianDigits(minQty)}`}
        </AppText>
      )}
    </View>
  );
}
