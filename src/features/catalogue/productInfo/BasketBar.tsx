/*
 * Draws the bar that tells how many of an item are in the basket and can offer a button to add it.
 * The quantity has three cases: null shows a skeleton, 0 shows the text for "not in the basket",
 * and a larger number is written in Persian digits. The icon takes the accent colour only in the
 * last case.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, Skeleton, useTheme } from '@/design';
import { Icon } from '@/patterns';

interface BasketBarProps {
  /** The item's quantity in the baskets for its seller; null until it is known. */
  qty: number | null;
  /**
   * May be empty: the button's accessibility label then uses a general word for the item.
   */
  itemTitle: string;
  /**
   * Without it the bar has no button and only shows the quantity.
   */
  onAdd?: () => void;
}

export function BasketBar({ qty, itemTitle, onAdd }: BasketBarProps) {
  const { color, iconSize, space } = useTheme();
  const insets = useSafeAreaInsets();
  // The bottom inset is added to the normal padding, which keeps the content above the system's
  // gesture area.
  return (
    <View
      testID="product-info-basket-bar"
      style={[
        styles.bar,
        {
          gap: space[3],
          padding: space[3],
          paddingBottom: space[3] + insets.bottom,
          borderTopColor: color.borderSubtle,
          backgroundColor: color.bgSurface,
        },
      ]}
    >
      <Icon name="cart-outline" size={iconSize.lg} color={qty ? color.accentDefault : color.textMuted} />
      <View style={styles.qty}>
        {qty === null ? (
          <Skeleton height={16} width={80} />
        ) : (
          <AppText variant="label" accessibilityLiveRegion="polite" testID="product-info-in-basket">
            {qty ? `در سبد: ${toPersianDigits(qty)} عدد` : 'در سبد نیست'}
          </AppText>
        )}
      </View>
      {onAdd && (
        <AppButton
          title="افزودن به سبد"
          accessibilityLabel={`افزودن ${itemTitle || 'کالا'} به سبد خرید`}
          onPress={onAdd}
          testID="btn-product-info-add"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', borderTopWidth: 1 },
  qty: { flex: 1 },
});
