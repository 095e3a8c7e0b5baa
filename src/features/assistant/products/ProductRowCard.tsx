/*
 * Draws one product of an assistant answer as a row: thumbnail, title and chips above, price and
 * cart control below. The thumbnail opens the info sheet and the cart control opens the add sheet.
 * Both go through one piece of state, which the sheet slot at the bottom reads. The quantity
 * chosen in the add sheet goes to the parent together with the product, and the count in the cart
 * comes in as a prop, so the row holds no cart data of its own.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { Badge, TwoLineTitle, useTheme } from '@/design';
import { ProductInfoSheet } from '@/features/catalogue/ProductInfoSheet';
import { Divider, ItemBox, Row, ServerThumbnail, SheetSlot, SquareButton } from '@/patterns';

import type { AssistantProduct } from '../payloads';
import { AddToCartSheet } from './AddToCartSheet';
import { ProductChips } from './ProductChips';
import { ProductPrice } from './ProductPrice';
import { galleryItemOf, shownNameOf } from './rules';

interface ProductRowCardProps {
  item: AssistantProduct;
  /**
   * Zero shows the cart button, anything above zero the badge with the count, for example «۳ قلم
   * در سبد» for 3.
   */
  inCart: number;
  onAddToCart?: (product: AssistantProduct, qty: number) => void;
}

export function ProductRowCard({ item, inCart, onAddToCart }: ProductRowCardProps) {
  const { color, controlHeight, space } = useTheme();
  // One value for both sheets, so the two can't be open together; null means closed.
  const [sheet, setSheet] = useState<'add' | 'info' | null>(null);
  // Also goes into the spoken labels, so what is read aloud matches the visible title.
  const name = shownNameOf(item);
  const inCartText = `${toPersianDigits(inCart)} قلم در سبد`;
  // Shared by the badge and the button: only one of them is drawn at a time, so the id stays
  // unique within the row.
  const addTestID = `btn-assistant-add-${item.product_id}`;
  const close = () => setSheet(null);

  return (
    <ItemBox style={{ padding: space[2] }}>
      <Row>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`اطلاعات ${name}`}
          onPress={() => setSheet('info')}
        >
          <ServerThumbnail path={item.coverImagePath} size={64} radius="md" />
        </Pressable>
        <View style={[styles.fill, { gap: space[1] }]}>
          <TwoLineTitle text={name} testID={`assistant-product-title-${item.product_id}`} />
          <ProductChips partNumber={item.part_number} brand={item.brand} />
        </View>
      </Row>
      <Divider />
      <Row canWrap style={[styles.foot, { minHeight: controlHeight.md }]}>
        <ProductPrice item={item} />
        {onAddToCart &&
          (inCart > 0 ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`${inCartText}، افزودن بیشتر`}
              hitSlop={space[2]}
              onPress={() => setSheet('add')}
              testID={addTestID}
              style={styles.atEnd}
            >
              <Badge label={inCartText} tone="success" />
            </Pressable>
          ) : (
            <SquareButton
              icon="cart-plus"
              label={`افزودن ${name} به سبد خرید`}
              onPress={() => setSheet('add')}
              style={[styles.atEnd, { backgroundColor: color.accentSubtle }]}
              testID={addTestID}
            />
          ))}
      </Row>
      <SheetSlot sheet={sheet}>
        {(shown, visible) =>
          shown === 'add' ? (
            <AddToCartSheet
              visible={visible}
              item={item}
              inCart={inCart}
              onAdd={qty => onAddToCart?.(item, qty)}
              onClose={close}
            />
          ) : (
            <ProductInfoSheet
              visible={visible}
              item={galleryItemOf(item)}
              kind="goods"
              ownerNetworkId=""
              onClose={close}
            />
          )
        }
      </SheetSlot>
    </ItemBox>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  foot: { alignContent: 'center' },
  // Stays at the end even if a long price pushes it to its own line.
  atEnd: { marginStart: 'auto' },
});
