/*
 * Draws one proforma as a card that can be pressed as a whole. It keeps no state: the texts come
 * from `proformaTexts`, and a press goes to `onOpen`.
 */
import { Pressable, StyleSheet } from 'react-native';

import { AppText, Card } from '@/design';
import { Row } from '@/patterns';

import { type OrderSummaryRow, proformaTexts } from './rules';

interface ProformaCardProps {
  row: OrderSummaryRow;
  /** The list of returned proformas also shows the seller's explanation. */
  returned: boolean;
  onOpen: () => void;
}

export function ProformaCard({ row, returned, onOpen }: ProformaCardProps) {
  const { number, seller, date, itemCount, payable } = proformaTexts(row);
  // The explanation needs both the returned list and a text to show. The `!!` turns an empty text
  // into false, because React Native can't render a bare string outside a text element.
  return (
    <Pressable
      testID={`proforma-${row.orderHeaderId}`}
      accessibilityRole="button"
      accessibilityLabel={`پیش فاکتور ${number} از ${seller}`}
      onPress={onOpen}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Card>
        <Row gap={3}>
          <AppText variant="label" numberOfLines={1} style={styles.seller}>
            {seller}
          </AppText>
          <AppText variant="caption" tone="secondary">
            {`شماره ${number}`}
          </AppText>
        </Row>
        <Row gap={1} canWrap>
          <AppText variant="caption" tone="muted">
            {`${date} · ${itemCount} قلم`}
          </AppText>
          <AppText variant="label" tone="accent" style={styles.payable}>
            {payable}
          </AppText>
        </Row>
        {returned && !!row.editStateBackDesc && (
          <AppText variant="caption" tone="danger" numberOfLines={2}>
            {`توضیح فروشنده: ${row.editStateBackDesc}`}
          </AppText>
        )}
      </Card>
    </Pressable>
  );
}

/**
 * The seller's name takes the free width and is cut to one line, which leaves room for the number.
 * The automatic margin pushes the payable amount to the end of its line.
 */
const styles = StyleSheet.create({
  seller: { flex: 1 },
  payable: { marginStart: 'auto' },
  pressed: { opacity: 0.7 },
});
