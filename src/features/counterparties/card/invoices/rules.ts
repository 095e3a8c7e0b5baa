/*
 * Turns open invoices and their items into views whose texts are ready to display. The components
 * take their prop types from these functions, so a field changed here shows up there as a type
 * error.
 */
import { arrayOf } from '@/core/server/lists';

import { moneyOf, overdueView, rialOf, textOf } from '../display';
import type { OpenInvoice, OpenInvoiceItem } from '../records';

export const INVOICES_PAGE_SIZE = 10;

export type OpenInvoiceView = ReturnType<typeof openInvoiceViews>[number];
export type OpenItemView = ReturnType<typeof openItemView>;

export function openInvoiceViews(invoices: readonly OpenInvoice[]) {
  return invoices.map((invoice, place) => {
    // A cheque without an order has no id, so its place in the list stands in: the second entry
    // becomes "standalone-1". Item keys start with this key, which keeps them distinct between
    // invoices.
    const key = invoice.orderHeaderId ?? `standalone-${place}`;
    const items = arrayOf(invoice.items);
    return {
      key,
      title: invoice.invoiceNoStr ? textOf(invoice.invoiceNoStr) : 'چک مستقل',
      date: textOf(invoice.invoiceDateStr),
      dueDate: textOf(invoice.dueDateStr),
      total: rialOf(invoice.totalAmount, invoice.totalAmountVal),
      paid: rialOf(invoice.paidAmount, invoice.paidAmountVal),
      remain: rialOf(invoice.remainAmount, invoice.remainAmountVal),
      overdue: overdueView(invoice.overdueDaysStr, invoice.maxOverdueDays),
      // A single item would only repeat its invoice.
      items: items.length > 1 ? items.map(item => openItemView(key, item)) : [],
    };
  });
}

/**
 * A return is only mentioned for an amount other than zero; 0, null and a missing number all give
 * null.
 */
function openItemView(invoiceKey: string, item: OpenInvoiceItem) {
  // Uses || because a blank state trims to an empty string, which ?? would keep instead of moving
  // on to the description.
  const subtitle = item.chequeStateDesc?.trim() || item.description?.trim();
  return {
    key: `${invoiceKey}-${item.sourceId}`,
    title: textOf(item.kindDesc),
    subtitle: subtitle ? textOf(subtitle) : null,
    dueDate: textOf(item.dueDateStr),
    remain: rialOf(item.remainAmount, item.remainAmountVal),
    overdue: overdueView(item.overdueDaysStr, item.overdueDays),
    returnText: item.returnAmountVal
      ? `برگشت از فروش ${moneyOf(item.returnAmount, item.returnAmountVal)} ریال`
      : null,
  };
}
