/*
 * Builds the printed invoice or proforma as a table of lines followed by sum rows. The report name
 * alone decides which of the two it is and whether VAT is shown; the order is looked up by the id
 * in the parameters.
 */
import { formatMoney } from '@/core/format/money';
import { DevFixturePrint, NEXT_DEV_FIXTURE } from '@/core/server/devFixtures';
import { orderOf, totalsOf } from '@/features/sampleBusiness/living/orderBook';

import { FINAL_REPORT_NAME, PROFORMA_REPORT_NAME, type ReportRequest } from '../printing';

export function printOf({ reportName, reportParams }: ReportRequest) {
  // A prefix test, so names with an ending such as 'WithoutVat' match as well.
  const isFinal = reportName.startsWith(FINAL_REPORT_NAME);
  // Other reports are passed on before the order is looked up, since their parameters need not
  // name one.
  if (!isFinal && !reportName.startsWith(PROFORMA_REPORT_NAME)) return NEXT_DEV_FIXTURE;

  const order = orderOf(String(reportParams.orderHeaderId));
  const { lineDiscounts, headerDiscount, vat, payable } = totalsOf(order);
  // Without VAT the tax row is dropped and the tax taken off the total: 1,100 payable with 100 VAT
  // prints 1,000.
  const hasVat = !reportName.endsWith('WithoutVat');
  // The two empty cells keep the amount in the fourth column, under the amounts of the lines.
  const sum = (name: string, amount: number) => [name, '', '', formatMoney(amount)];
  return new DevFixturePrint([
    {
      title: isFinal ? `فاکتور ${order.invoiceNo}` : `پیش‌فاکتور ${order.poNo}`,
      notes: [order.customer?.businessName, order.description],
      table: [
        ['شرح', 'تعداد', 'قیمت واحد', 'مبلغ (ریال)'],
        ...order.lines.map(({ good, assignmentQty, price }) => [
          good.name,
          assignmentQty,
          formatMoney(price),
          formatMoney(assignmentQty * price),
        ]),
        sum('تخفیف', lineDiscounts + headerDiscount),
        ...(hasVat ? [sum('مالیات', vat)] : []),
        sum('جمع', hasVat ? payable : payable - vat),
      ],
    },
  ]);
}
