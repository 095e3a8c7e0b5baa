/*
 * Shows the item chosen for quick adding, with its price, its value and a stepper for the
 * quantity. It holds no state: quantity and message come from the sheet, and changes go back
 * through callbacks. The value is worked out again from the quantity on each render, so it follows
 * the stepper.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, InlineMessage, useTheme } from '@/design';
import { FactRow, QtyStepper } from '@/patterns';

import type { ItemSearchRow } from '../rules';
import { orderMinOf, originOf, priceTextOf, titleOf, valueTextOf } from './rules';

interface PickedItemProps {
  item: ItemSearchRow;
  qty: number;
  onChangeQty: (qty: number) => void;
  /** Returns to the search results. */
  onDrop: () => void;
  /**
   * An empty string means there is nothing to report, and the message box is left out.
   */
  message: string;
}

export function PickedItem({ item, qty, onChangeQty, onDrop, message }: PickedItemProps) {
  const { color, component, controlHeight, space } = useTheme();
  // The minimum shown to the buyer is the item's mrq, with 0 if it is missing. The stepper takes
  // its lower bound from orderMinOf, the function whose result the sheet also compares with before
  // adding, so keep those two on the same source.
  return (
    <View
      style={[
        styles.box,
        {
          gap: space[2],
          padding: space[3],
          borderColor: color.accentDefault,
          borderRadius: component.cardRadius,
        },
      ]}
    >
      <AppText variant="heading5">{titleOf(item)}</AppText>
      <AppText variant="caption" tone="muted">
        {originOf(item)}
      </AppText>
      <FactRow label="حداقل سفارش" value={toPersianDigits(item.mrq ?? 0)} />
      <FactRow label="قیمت" value={priceTextOf(item)} tone={item.hasDisplayColor ? 'danger' : undefined} />
      <FactRow label="ارزش" value={valueTextOf(item, qty)} isMain />
      <View style={[styles.qty, { gap: space[2] }]}>
        <AppText variant="label" tone="muted">
          تعداد
        </AppText>
        <QtyStepper
          value={qty}
          onChange={onChangeQty}
          min={orderMinOf(item)}
          accessibilityLabel="تعداد"
          testID="quick-add-qty"
        />
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="انتخاب کالای دیگر"
        onPress={onDrop}
        testID="btn-quick-add-change"
        style={[styles.link, { minHeight: controlHeight.md }]}
      >
        <AppText variant="label" tone="accent">
          انتخاب کالای دیگر
        </AppText>
      </Pressable>
      {!!message && <InlineMessage tone="danger" text={message} />}
    </View>
  );
}

/**
 * The link aligns to the start, so its press area is only as wide as its text and not the whole
 * box. The quantity row may wrap, which puts the stepper below its label when space is short.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1 },
  qty: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  link: { alignSelf: 'flex-start', justifyContent: 'center' },
});
