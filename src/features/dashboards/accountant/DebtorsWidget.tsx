/*
 * Lists the top debtors in the order received, with the total debt as the row's value and the
 * overdue details joined into one subtitle. The risk badge comes from `debtorRisk`, and the card's
 * subtitle spells out its limits as text, so the two must change together.
 */
import { formatJalaliDate } from '@/core/format/dates';
import { Badge, Card, RankedList, type RankedRow, useMoneyFormat } from '@/design';

import { count, digits, nameOf } from '../rules';
import { debtorRisk, type TopDebtor } from './rules';

export function DebtorsWidget({ debtors }: { debtors: TopDebtor[] }) {
  const { display, review } = useMoneyFormat();

  function rowOf(debtor: TopDebtor): RankedRow {
    // The longest delay decides, not the amount: 61 days gives the red badge, 60 the yellow one,
    // and null the green one.
    const risk = debtorRisk(debtor.maxOverdueDays);
    return {
      key: debtor.groupKey,
      title: nameOf(debtor.name),
      subtitle: [
        `معوق ${display(debtor.overdueAmount)}`,
        `${count(debtor.itemCount)} قلم`,
        `بیشترین تأخیر ${digits(debtor.maxOverdueDays)} روز`,
        `قدیمی‌ترین سررسید ${formatJalaliDate(debtor.oldestDueDate)}`,
      ].join(' · '),
      value: display(debtor.totalAmount),
      valueFull: review(debtor.totalAmount),
      valueNote: 'ریال',
      trailing: <Badge label={`ریسک ${risk.label}`} tone={risk.tone} />,
    };
  }

  return (
    <Card
      testID="widget-debtors"
      title="بدهکاران برتر"
      subtitle="ریسک: بالای ۶۰ روز بالا، ۱ تا ۶۰ روز متوسط"
      live
      isEmpty={debtors.length === 0}
    >
      <RankedList rows={debtors.map(rowOf)} />
    </Card>
  );
}
