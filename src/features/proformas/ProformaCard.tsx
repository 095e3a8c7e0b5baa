import { Pressable, StyleSheet, View } from 'react-native';

import { AppText, Card, useTheme } from '@/design';

import { type OrderSummaryRow, proformaTexts } from './rules';

interface ProformaCardProps {
  row: OrderSummaryRow;
  /** Among the returned ones the seller's explanation is the news. */
  returned: boolean;
  onOpen: () => void;
}

export function ProformaCard({ row, returned, onOpen }: ProformaCardProps) {
  const { space } = useTheme();
  const { number, seller, date, itemCount, payable } = proformaTexts(row);
  return (
    <Pressable
      testID={`proforma-${row.orderHeaderId}`}
      accessibilityRole="button"
      accessibilityLabel={`پیش فاکتور ${number} از ${seller}`}
      onPress={onOpen}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Card>
        <View style={[styles.line, { gap: space[3] }]}>
          <AppText variant="label" numberOfLines={1} style={styles.seller}>
            {seller}
          </AppText>
          <AppText variant="caption" tone="secondary">
            {`شماره ${number}`}
          </AppText>
        </View>
        <View style={[styles.line, { columnGap: space[3] }]}>
          <AppText variant="caption" tone="muted">
            {`${date} · ${itemCount} قلم`}
          </AppText>
          <AppText variant="label" tone="accent">
            {payable}
          </AppText>
        </View>
        {returned && !!row.editStateBackDesc && (
          <AppText variant="caption" tone="danger" numberOfLines={2}>
            {`توضیح فروشنده: ${row.editStateBackDesc}`}
          </AppText>
        )}
      </Card>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  seller: { flexShrink: 1 },
  pressed: { opacity: 0.7 },
});
