/*
 * Confirms in the conversation that a product was put into the cart. The upper row shows the given
 * text, and the lower row shows the product with its unit price beside a pill with the quantity.
 * The card keeps no state: pressing the pill calls `onOpenCart`, and the rest of the card doesn't
 * react.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { rialText } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { Caption, Icon, Row } from '@/patterns';

import type { CartNoteLine } from '../conversation/cards';
import { AnswerCard } from '../parts/AnswerCard';

interface CartAddedCardProps {
  text: string;
  /**
   * When `unit_price_rial` is null, the caption gets `false` instead of a price. The check is
   * against null, so a price of 0 is still formatted.
   */
  line: CartNoteLine;
  onOpenCart: () => void;
  testID: string;
}

export function CartAddedCard({ text, line, onOpenCart, testID }: CartAddedCardProps) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  const green = color.statusSuccessText;
  // Used twice: as the pill's visible text and at the start of its spoken label, which also says
  // what a press does.
  const count = `${toPersianDigits(line.qty)} عدد`;

  return (
    <AnswerCard testID={testID}>
      <Row>
        <Icon name="check-circle" size={iconSize.md} color={green} />
        <Caption text={text} tone="secondary" style={styles.fill} />
      </Row>
      <Row>
        <View style={styles.fill}>
          <AppText variant="label" numberOfLines={2}>
            {line.name}
          </AppText>
          <Caption text={line.unit_price_rial !== null && rialText(line.unit_price_rial)} />
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${count}، باز کردن سبد`}
          onPress={onOpenCart}
          testID={`${testID}-open-cart`}
          style={[
            styles.pill,
            {
              minHeight: controlHeight.md,
              gap: space[1],
              paddingHorizontal: space[2],
              borderRadius: radius.full,
              backgroundColor: color.statusSuccessBg,
            },
          ]}
        >
          <Icon name="cart-outline" size={iconSize.sm} color={green} />
          <Caption text={count} style={{ color: green }} />
          <Icon name="chevron-left" size={iconSize.sm} color={green} />
        </Pressable>
      </Row>
    </AnswerCard>
  );
}

/**
 * `fill` lets the texts take the width that is left, so a long product name wraps to its second
 * line instead of pushing the pill out of the row.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  pill: { flexDirection: 'row', alignItems: 'center' },
});
