/*
 * Shows the total of a line with its quantity and unit price below, and a button for going back to
 * the base price if the caller passes one. It holds no state: the caller decides whether the price
 * can be restored, and saves it.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { Row } from '@/patterns';

import type { OrderLine } from '../../records';
import { TonedButton } from '../parts/TonedButton';
import { restoreLabel } from './rules';

interface AmountPanelProps {
  line: OrderLine;
  /** Undefined if the price can't be reset to it. */
  basePrice: number | undefined;
  onRestore: (basePrice: number) => void;
}

export function AmountPanel({ line, basePrice, onRestore }: AmountPanelProps) {
  const { color, radius, space } = useTheme();
  // The total is the record's own text, or its formatted amount if that text is empty. It isn't
  // calculated from the quantity and price in the brackets, so it can differ from their product.
  return (
    <Row
      canWrap
      style={{
        paddingHorizontal: space[3],
        paddingVertical: space[2],
        borderRadius: radius.lg,
        backgroundColor: color.accentSubtle,
      }}
    >
      <View style={{ gap: space[1] }}>
        <AppText variant="caption" tone="secondary">
          قیمت کل (ریال)
        </AppText>
        {basePrice !== undefined && (
          <TonedButton
            testID={`btn-line-base-price-${line.orderDetailId}`}
            icon="restore"
            text={`قیمت پایه:\n${formatMoney(basePrice)}`}
            label={restoreLabel(basePrice)}
            tone="danger"
            onPress={() => onRestore(basePrice)}
          />
        )}
      </View>
      <View style={styles.amount}>
        <AppText variant="heading4" tone="accent">
          {line.amountStr ? toPersianDigits(line.amountStr) : formatMoney(line.amount ?? 0)}
        </AppText>
        <AppText variant="caption" tone="secondary">
          {`(${toPersianDigits(line.qty ?? 0)} × ${formatMoney(line.price ?? 0)})`}
        </AppText>
      </View>
    </Row>
  );
}

/**
 * The automatic margin takes up the free width, which pushes the amount to the end of the row in
 * either writing direction.
 */
const styles = StyleSheet.create({ amount: { marginStart: 'auto', alignItems: 'flex-end' } });
