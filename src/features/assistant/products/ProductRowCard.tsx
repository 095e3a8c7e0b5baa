import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney, rialText } from '@/core/format/money';
import { AppText, Badge, TwoLineTitle, useTheme } from '@/design';
import { ProductInfoSheet } from '@/features/catalogue/ProductInfoSheet';
import { ServerThumbnail } from '@/features/catalogue/ServerThumbnail';
import { Row, SheetSlot, SquareButton } from '@/patterns';

import { AddToCartSheet } from './AddToCartSheet';
import { ProductChips } from './ProductChips';
import { galleryItemOf, shownNameOf } from './rules';
import { Caption } from '../parts/Caption';
import type { AssistantProduct } from '../payloads';

interface ProductRowCardProps {
  item: AssistantProduct;
  inCart: number;
  onAddToCart?: (product: AssistantProduct, qty: number) => void;
}

export function ProductRowCard({ item, inCart, onAddToCart }: ProductRowCardProps) {
  const { color, controlHeight, radius, space } = useTheme();
  const [sheet, setSheet] = useState<'add' | 'info' | null>(null);
  const name = shownNameOf(item);
  const inCartText = `${toPersianDigits(inCart)} قلم در سبد`;
  const addTestID = `btn-assistant-add-${item.product_id}`;
  const close = () => setSheet(null);

  return (
    <View
      style={[
        styles.card,
        { gap: space[2], padding: space[2], borderRadius: radius.lg, borderColor: color.borderSubtle },
      ]}
    >
      <Row>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`اطلاعات ${name}`}
          onPress={() => setSheet('info')}
        >
          <ServerThumbnail path={item.coverImagePath} size={64} radius="md" />
        </Pressable>
        <View style={[styles.fill, { gap: space[1] }]}>
          <TwoLineTitle text={name} />
          <ProductChips partNumber={item.part_number} brand={item.brand} />
        </View>
      </Row>
      <Row
        canWrap
        style={[
          styles.foot,
          { minHeight: controlHeight.lg, paddingTop: space[1], borderColor: color.borderSubtle },
        ]}
      >
        <Price item={item} />
        {onAddToCart &&
          (inCart > 0 ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`${inCartText}، افزودن بیشتر`}
              hitSlop={space[2]}
              onPress={() => setSheet('add')}
              testID={addTestID}
            >
              <Badge label={inCartText} tone="success" />
            </Pressable>
          ) : (
            <SquareButton
              icon="cart-plus"
              label={`افزودن ${name} به سبد خرید`}
              onPress={() => setSheet('add')}
              style={{ backgroundColor: color.accentSubtle }}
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
    </View>
  );
}

function Price({ item: { unit_price_rial: low, max_price_rial: high } }: { item: AssistantProduct }) {
  if (low == null) return <Caption text="قیمت ندارد" />;
  const isRange = high != null && high !== low;
  return (
    <View>
      <AppText variant="heading5" tone="accent">
        {isRange ? formatMoney(low) : rialText(low)}
      </AppText>
      <Caption text={isRange && `تا ${rialText(high)}`} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1 },
  fill: { flex: 1 },
  foot: { justifyContent: 'space-between', alignContent: 'center', borderTopWidth: 1 },
});
