/*
 * Shows one invoice line as a card: its head, its three fields, its total and its allocation. The
 * quantity and discount fields save their own values, while the price is held here, because the
 * price field and the restore button of the amount panel both set it. Fields that can't be changed
 * become plain boxes. Other actions, such as editing or deleting, are passed up together with the
 * line.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import { type Maybe } from '@/core/server/records';
import { AppText, useTheme } from '@/design';
import { cardSurface, Divider, IconLine, Row, useTypedValue } from '@/patterns';

import { IconCaption } from '../../parts/IconCaption';
import { Metric } from '../../parts/Metric';
import type { OrderLine } from '../../records';
import { useSaleKind } from '../../SaleKindProvider';
import { canResetToBasePrice, isPriceLocked, parseNumberText } from '../amounts';
import type { LineAction } from '../sheets';
import { AllocationButton } from './AllocationButton';
import { AmountPanel } from './AmountPanel';
import { Box } from './Box';
import { useLineValue } from './changes';
import { CommitField } from './CommitField';
import { DiscountField } from './DiscountField';
import { LineHead } from './LineHead';
import { QtyField } from './QtyField';
import { partNumberOf } from './rules';

/** A little more than the width of a digit in the fields. */
const CHARACTER_WIDTH = 8;
/**
 * Added after the text width has been scaled, so this part doesn't grow with the user's font size.
 */
const STEPPER_BUTTONS_WIDTH = 74;
/**
 * At 8 for each character, a quantity of one digit would otherwise get a width of only 8.
 */
const LEAST_QTY_WIDTH = 22;

/**
 * Measures the formatted text, so whatever the formatting adds takes up room too. A text of 9
 * characters gives 72.
 */
const widthOf = (number: Maybe<number>) => formatMoney(number).length * CHARACTER_WIDTH;

interface InvoiceLineCardProps {
  orderHeaderId: string;
  line: OrderLine;
  /** Undefined until the catalogue has loaded, or if it doesn't have the item. */
  basePrice: number | undefined;
  isLocked: boolean;
  /**
   * Has to stay the same function between renders. `memo` compares the props by identity, so a new
   * function would render each card again.
   */
  onAction: (action: LineAction, line: OrderLine) => void;
}

/**
 * A line, with fields for its quantity, price and discount. It is memoised because each renewal of the invoice gives
 * the list a new `renderRow`: an unchanged line stays the same object, and isn't rendered again.
 */
export const InvoiceLineCard = memo(function InvoiceLineCard({
  orderHeaderId,
  line,
  basePrice,
  isLocked,
  onAction,
}: InvoiceLineCardProps) {
  const theme = useTheme();
  const { space } = theme;
  const { fontScale } = useWindowDimensions();
  const { service } = useSaleKind();
  const price = useLineValue(orderHeaderId, line, 'price');
  const hasNoBasePrice = isPriceLocked(service, basePrice);
  // Either reason puts a box in place of the field, but the note about the missing base price is
  // shown only if the line isn't locked, since otherwise the price couldn't be changed anyway.
  const isPriceFixed = isLocked || hasNoBasePrice;
  const priceField = useTypedValue(price, parseNumberText, isPriceFixed);
  // Compares with the stored price, not with one that is still being typed. A locked line never
  // offers the button.
  const canRestore = !isLocked && canResetToBasePrice(basePrice, line.price ?? 0);
  // Each column is at least as wide as its caption and its number. On a phone 360 wide, all three usually fit in one
  // line; otherwise they wrap.
  const column = (textWidth: number, besides = 0) => ({
    flexGrow: 1,
    width: textWidth * fontScale + besides,
    gap: space[1],
  });

  // Sets the price through the field's typed value, so the button and the field work on one value.
  // The commit is needed here because a press on the button doesn't go through the blur handler
  // that commits typed prices.
  function restore(to: number) {
    priceField.set(to);
    priceField.commit();
  }

  // A quantity of two characters needs 16, so the least width of 22 counts: the column is 22 + 74
  // = 96 wide, or 22 × 1.5 + 74 = 107 at a font scale of 1.5. For a price of 9 characters, 72 is
  // less than the 104 kept for the caption; one of 14 characters gets 112. The net value comes
  // from a different field for a service than for goods, and an empty one is shown as 0.
  return (
    <View
      testID={`sale-line-${line.orderDetailId}`}
      role="group"
      aria-label={`${partNumberOf(line)} ${line.itemDesc ?? ''}`.trim()}
      style={[cardSurface(theme), { padding: space[3], gap: space[3] }]}
    >
      <LineHead line={line} isLocked={isLocked} onAction={action => onAction(action, line)} />
      <Divider />
      <Row canWrap style={styles.fields}>
        <View style={column(Math.max(LEAST_QTY_WIDTH, widthOf(line.qty)), STEPPER_BUTTONS_WIDTH)}>
          <IconCaption icon="cube-outline" text="تعداد" />
          <QtyField orderHeaderId={orderHeaderId} line={line} isFixed={isLocked} />
        </View>
        <View style={column(Math.max(104, widthOf(line.price)))}>
          <IconCaption icon="cash-multiple" text="قیمت واحد (ریال)" />
          {isPriceFixed ? (
            <Box text={formatMoney(line.price ?? 0)} />
          ) : (
            <CommitField
              testID={`input-line-price-${line.orderDetailId}`}
              accessibilityLabel={`قیمت ${partNumberOf(line)}`.trim()}
              field={priceField}
              value={price.value}
            />
          )}
          {hasNoBasePrice && !isLocked && (
            <AppText variant="caption" tone="danger">
              قیمت پایه ثبت نشده است.
            </AppText>
          )}
        </View>
        <View style={column(Math.max(84, widthOf(line.discount)))}>
          <IconCaption icon="percent-outline" text="تخفیف (ریال)" />
          <DiscountField orderHeaderId={orderHeaderId} line={line} isLocked={isLocked} />
        </View>
      </Row>
      <AmountPanel line={line} basePrice={canRestore ? basePrice : undefined} onRestore={restore} />
      <Row canWrap>
        {!service && (
          <AllocationButton line={line} disabled={isLocked} onPress={() => onAction('allocate', line)} />
        )}
        <Metric
          icon="wallet-outline"
          label="ارزش خالص (ریال)"
          value={toPersianDigits((service ? line.netAmountStr : line.netAssignmentAmtStr) || 0)}
          style={styles.net}
        />
      </Row>
      {!service && !!line.warehouseQty && (
        <IconLine icon="map-marker-outline" text={`انبار: ${toPersianDigits(line.warehouseQty)}`} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  fields: { alignItems: 'flex-start' },
  net: { marginStart: 'auto', alignItems: 'flex-end' },
});
