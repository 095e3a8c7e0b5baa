/*
 * Shows one value of a row under its column's header, with an icon and tone chosen from that
 * header. Money fields are drawn by AmountValue, other values as the text from displayValueOf.
 */
import { StyleSheet, View } from 'react-native';

import { amountViewOf } from '@/core/format/rial';
import type { LeafColumn } from '@/core/server/columns';
import { AmountValue, AppText, useMoneyFormat, useTheme } from '@/design';

import { RoundIcon } from '../RoundIcon';
import type { CustomerCardRow } from './page';
import { columnLookOf, displayValueOf, isMoneyField } from './rowTexts';

interface ValueCellProps {
  row: CustomerCardRow;
  column: LeafColumn;
  testID: string;
}

export function ValueCell({ row, column: { field, header }, testID }: ValueCellProps) {
  const { space } = useTheme();
  const { display } = useMoneyFormat();
  // The field's name decides: debitStr ends in "Str" and goes to amountViewOf, while
  // maxOverdueDays gives null and is shown as text. Only AmountValue receives the testID.
  const amount = isMoneyField(field) ? amountViewOf(row[field]) : null;

  return (
    <View style={[styles.cell, { gap: space[2], paddingEnd: space[1] }]}>
      <RoundIcon {...columnLookOf(header)} size={28} />
      <View style={styles.texts}>
        <AppText variant="caption" tone="muted" numberOfLines={2}>
          {header}
        </AppText>
        {amount ? (
          <AmountValue {...amount} testID={testID} />
        ) : (
          <AppText variant="label">{displayValueOf(row, field, display)}</AppText>
        )}
      </View>
    </View>
  );
}

/**
 * Two cells of half the width fill a line of the wrapping parent. A column gap there would push
 * the second cell to the next line, so the space between them is padding inside the cell.
 */
const styles = StyleSheet.create({
  cell: { width: '50%', flexDirection: 'row' },
  texts: { flex: 1 },
});
