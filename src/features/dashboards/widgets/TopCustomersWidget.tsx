/*
 * Lists customers by sales, with their invoice count and share. The position shown is the row's
 * own `rank`, not its place in the list, and nothing here sorts or shortens the rows, so the
 * caller decides which customers appear and how many.
 */
import { Card, RankedList, useMoneyFormat } from '@/design';

import type { RankedSales } from '../records';
import { count, digits, nameOf, percent } from '../rules';

interface TopCustomersWidgetProps {
  rows: RankedSales[];
  title?: string;
}

/**
 * The rank replaces a missing key, so rows without a key need different ranks.
 */
export function TopCustomersWidget({ rows, title = 'پنج مشتری برتر' }: TopCustomersWidgetProps) {
  const { display, review } = useMoneyFormat();
  return (
    <Card
      testID="widget-top-customers"
      title={title}
      subtitle="بیشترین مبلغ فروش در بازه انتخابی"
      isEmpty={rows.length === 0}
    >
      <RankedList
        rows={rows.map(({ key, rank, label, invoiceCount, sharePercent, saleAmount }) => ({
          key: key ?? String(rank),
          lead: digits(rank),
          title: nameOf(label),
          subtitle: `${count(invoiceCount)} فاکتور · سهم ${percent(sharePercent)}`,
          value: display(saleAmount),
          valueFull: review(saleAmount),
          valueNote: 'ریال',
        }))}
      />
    </Card>
  );
}
