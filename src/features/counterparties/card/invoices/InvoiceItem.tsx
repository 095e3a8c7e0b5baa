/*
 * Lays out one open invoice: its title beside a badge for the delay, then its dates and amounts,
 * then its items. The texts arrive finished in the view, so nothing is formatted or decided here
 * except whether the item block is drawn.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Badge, useTheme } from '@/design';
import { FactRows, ItemBox, Row } from '@/patterns';

import { OpenItem } from './OpenItem';
import type { OpenInvoiceView } from './rules';

export function InvoiceItem({ view }: { view: OpenInvoiceView }) {
  const { color, space } = useTheme();
  return (
    <ItemBox testID={`open-invoice-${view.key}`}>
      <Row>
        <AppText variant="label" style={styles.title}>
          {view.title}
        </AppText>
        <Badge label={view.overdue.text} tone={view.overdue.tone} />
      </Row>
      <FactRows
        facts={[
          { label: 'تاریخ فاکتور', value: view.date },
          { label: 'سررسید', value: view.dueDate },
          { label: 'مبلغ', value: view.total },
          { label: 'پرداخت‌شده', value: view.paid },
          { label: 'مانده', value: view.remain },
        ]}
      />
      {view.items.length > 0 && (
        <View
          style={[styles.items, { gap: space[2], paddingStart: space[3], borderColor: color.borderDefault }]}
        >
          {view.items.map(item => (
            <OpenItem key={item.key} item={item} />
          ))}
        </View>
      )}
    </ItemBox>
  );
}

/**
 * The title takes the free width, which leaves the badge at the end of the row. The line beside
 * the items is set on the start side, so it follows the writing direction.
 */
const styles = StyleSheet.create({
  title: { flex: 1 },
  items: { borderStartWidth: 2 },
});
