/*
 * Shows one past sale of an item: the buyer and the occasion on one side, price, quantity and
 * discount on the other. A screen reader gets the row as a single sentence.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode, formatMoney, MISSING } from '@/core/format/money';
import type { ItemSale } from '@/core/server/itemSales';
import { AppText, useTheme } from '@/design';

export function SaleRow({ sale }: { sale: ItemSale }) {
  const { space } = useTheme();
  const { insertDateStr, invoiceNo, saleType, buyerBusinessName } = sale;
  // Quantity and price are built once, so the visible text and the spoken label can't drift apart.
  const qty = `${formatMoney(sale.assignmentQty)} عدد`;
  const price = `${formatMoney(sale.price)} ریال`;
  // Any part may be missing. Blank ones are filtered out before joining, so no separator is left
  // without a neighbour.
  const occasion = [
    insertDateStr && toPersianDigits(insertDateStr),
    saleType,
    invoiceNo && `فاکتور ${formatCode(invoiceNo)}`,
  ];
  return (
    <View
      accessible
      accessibilityLabel={[insertDateStr, buyerBusinessName, qty, price].filter(Boolean).join('، ')}
      style={[styles.row, { columnGap: space[3] }]}
    >
      <View style={styles.texts}>
        <AppText variant="label">{sale.buyerFullName || buyerBusinessName || MISSING}</AppText>
        <AppText variant="caption" tone="muted">
          {occasion.filter(Boolean).join(' · ')}
        </AppText>
      </View>
      <View style={styles.figures}>
        <AppText variant="label">{price}</AppText>
        <AppText variant="caption" tone="muted">
          {qty + discountText(sale)}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Starts with its own separator, as it is appended straight to the quantity. A percent of 10
 * without a ready-made text gives " · تخفیف ۱۰٪"; a percent of 0 or a missing one gives an empty
 * string and leaves the quantity alone.
 */
function discountText({ discountPercent, discountPercentStr }: ItemSale): string {
  return discountPercent ? ` · تخفیف ${toPersianDigits(discountPercentStr || discountPercent)}٪` : '';
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // With less width, a name would have one word per line. A long price wraps to the next line instead.
  texts: { flexGrow: 1, flexBasis: 120 },
  figures: { alignItems: 'flex-end', marginStart: 'auto' },
});
