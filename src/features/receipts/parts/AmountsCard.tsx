/*
 * Shows the receipt's amounts in a tinted box, one line for each amount column that the server
 * describes.
 */
import { View } from 'react-native';

import { amountText, type LeafColumn } from '@/core/server/columns';
import { AppText, useTheme } from '@/design';
import { FactRow } from '@/patterns';

import { amountColumns, type PaymentReceipt } from '../rules';

interface AmountsCardProps {
  row: PaymentReceipt;
  columns: readonly LeafColumn[];
}

export function AmountsCard({ row, columns }: AmountsCardProps) {
  const { color, radius, space } = useTheme();
  // Without amount columns the whole box is left out, so no empty tinted area remains.
  const amounts = amountColumns(columns);
  if (amounts.length === 0) return null;
  // The first amount is set in heading type and the rest in body type, so the order from
  // `amountColumns` decides which one stands out. The currency is added here, as `amountText` is
  // given only the row and the field.
  return (
    <View
      testID="receipt-amounts"
      style={{
        gap: space[2],
        padding: space[3],
        borderRadius: radius.lg,
        backgroundColor: color.accentSubtle,
      }}
    >
      {amounts.map(({ field, header }, place) => (
        <FactRow
          key={field}
          label={header}
          value={
            <AppText variant={place === 0 ? 'heading5' : 'body'} isTabular>
              {`${amountText(row, field)} ریال`}
            </AppText>
          }
        />
      ))}
    </View>
  );
}
