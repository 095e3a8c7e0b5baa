/*
 * Answers questions about sales, invoices, orders and balances, usually with a short text and a
 * table card. The talk's buyer narrows the orders through salesOf and invoicesOf, so the same
 * function serves the seller and a shop. The question itself is read only where it has to pick an
 * invoice or a customer. Figures are computed afresh from the sample books, and this module stores
 * none. Two kinds of amount occur: netOf is before tax, payable includes it.
 */
import { addMonths, format, isSameMonth } from 'date-fns-jalali';

import { formatJalaliDate } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { formatMoney, rialText } from '@/core/format/money';
import { seller } from '@/features/sampleBusiness/businesses';
import { creditFiguresOf } from '@/features/sampleBusiness/living/creditBook';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';
import { balanceOf } from '@/features/sampleBusiness/living/ledger';
import {
  counterpartyOf,
  type LivingOrder,
  STATE_TEXTS,
  totalsOf,
} from '@/features/sampleBusiness/living/orderBook';
import type { SampleOrderLine } from '@/features/sampleBusiness/orders';

import type { TableColumn, TablePayload } from '../payloads';
import { billedAt, invoicesOf, payableOf, salesOf, sumOf } from './books';
import { bestMatches } from './goodsAnswers';
import type { Answer, Talk } from './talks';

const column = (key: string, label: string, type = 'text'): TableColumn => ({ key, label, type });
/**
 * Counts the assigned quantity, and the discount applies to the whole line: 5 pieces at 200,000
 * with a discount of 50,000 give 950,000.
 */
const netOf = ({ assignmentQty, price, discount }: SampleOrderLine) => assignmentQty * price - discount;

function tableAnswer(tool: string, text: string, data: TablePayload): Answer {
  return { tool, text, cards: [{ event: 'table', data }] };
}

export function bestSellers(_question: string, talk: Talk): Answer {
  const lines = invoicesOf(talk).flatMap(order => order.lines);
  // The Set keeps one entry for each good object, and the filter below compares by identity too.
  // Both depend on order lines sharing the same good objects; copies would appear as separate
  // rows.
  const rows = [...new Set(lines.map(({ good }) => good))]
    .map(good => {
      const sold = lines.filter(line => line.good === good);
      return {
        name: good.name,
        qty: sumOf(sold.map(line => line.assignmentQty)),
        amount: sumOf(sold.map(netOf)),
      };
    })
    .sort((one, other) => other.amount - one.amount)
    .slice(0, 6);
  // The best seller is the first by amount, not by quantity. The totals cover only the rows shown,
  // at most six, not all sales.
  return tableAnswer('get_sales_performance', `پرفروش‌ترین کالا **${rows[0]?.name}** است.`, {
    title: 'پرفروش‌ترین کالاها',
    columns: [
      column('name', 'کالا'),
      column('qty', 'تعداد', 'number'),
      column('amount', 'فروش (ریال)', 'money'),
    ],
    rows,
    total: { qty: sumOf(rows.map(({ qty }) => qty)), amount: sumOf(rows.map(({ amount }) => amount)) },
    total_label: 'جمع',
    note: 'پس از تخفیف ردیف و پیش از مالیات.',
    chart: {
      type: 'bar',
      types: ['pie', 'radar', 'line'],
      x: 'name',
      series: [{ key: 'amount', label: 'فروش (ریال)' }],
    },
  });
}

export function salesByMonth(_question: string, talk: Talk): Answer {
  // Five months, oldest first, which is the order the chart needs and the one that the text below
  // relies on.
  const rows = [-4, -3, -2, -1, 0].map(offset => {
    // Months follow the Jalali calendar because the functions come from date-fns-jalali. Each one
    // is counted from today; if the target month is shorter, addMonths stops at its last day, so
    // no month is skipped.
    const month = addMonths(new Date(), offset);
    // An invoice belongs to the month in which it was billed, which may be later than the month in
    // which the order was entered.
    const invoices = invoicesOf(talk).filter(order => isSameMonth(new Date(billedAt(order)), month));
    return { month: format(month, 'MMMM'), count: invoices.length, amount: payableOf(invoices) };
  });
  // The last two rows are the previous month and the current one, in that order. Changing the
  // offsets above would change what the text calls them.
  const [before, now] = rows.slice(-2).map(({ amount }) => rialText(amount));
  return tableAnswer(
    'get_sales_performance',
    `### فروش ماهانه\n- این ماه: **${now}**\n- ماه قبل: ${before}`,
    {
      columns: [
        column('month', 'ماه'),
        column('count', 'فاکتور', 'number'),
        column('amount', 'فروش (ریال)', 'money'),
      ],
      rows,
      default_view: 'chart',
      chart: {
        type: 'area',
        types: ['line', 'bar'],
        x: 'month',
        series: [{ key: 'amount', label: 'فروش (ریال)' }],
      },
    },
  );
}

/**
 * Shared by the lists of invoices and orders; numberOf chooses which of an order's numbers the
 * table shows. The total covers exactly the orders passed in, so a caller that wants a short list
 * cuts it first.
 */
function ordersTable(
  title: string,
  orders: LivingOrder[],
  numberOf: (order: LivingOrder) => string,
): TablePayload {
  return {
    title,
    columns: [
      column('party', 'مشتری'),
      column('amount', 'مبلغ (ریال)', 'money'),
      column('number', 'شماره'),
      column('date', 'تاریخ'),
      column('state', 'وضعیت'),
    ],
    rows: orders.map(order => ({
      party: counterpartyOf(order).businessName,
      amount: totalsOf(order).payable,
      number: numberOf(order),
      date: formatJalaliDate(order.insertDate),
      state: STATE_TEXTS[order.state],
    })),
    total: { amount: payableOf(orders) },
    total_label: 'جمع',
  };
}

export function lastInvoices(_question: string, talk: Talk): Answer {
  // invoicesOf puts the newest first, so the first three are the latest.
  const table = ordersTable('فاکتورهای آخر', invoicesOf(talk).slice(0, 3), order => order.invoiceNo);
  return tableAnswer('get_recent_orders', 'تازه‌ترین فاکتورها، با مالیات:', table);
}

export function lastOrders(_question: string, talk: Talk): Answer {
  const table = ordersTable('سفارش‌های آخر', salesOf(talk).slice(0, 5), order => order.poNo);
  return tableAnswer('get_recent_orders', 'تازه‌ترین سفارش‌ها، با مبلغ آنچه تخصیص یافته است:', table);
}

export function waitingRequisitions(_question: string, talk: Talk): Answer {
  // This list isn't shortened, so the number in the text equals the number of rows. For a buyer it
  // holds only its own orders.
  const waiting = salesOf(talk).filter(({ state }) => state === 'collecting');
  const text = `**${toPersianDigits(waiting.length)} سفارش** منتظر جمع‌آوری است.`;
  return tableAnswer(
    'get_pending_requisitions',
    text,
    ordersTable('در انتظار جمع‌آوری', waiting, order => order.poNo),
  );
}

/** This answer has its table in the text, not in a card. */
export function invoiceLines(question: string, talk: Talk): Answer {
  // The place of the word is the place of the invoice, newest first: "دوم" gives 1. Without such a
  // word findIndex returns -1, which Math.max raises to 0; at(-1) would pick the oldest invoice
  // instead.
  const order = invoicesOf(talk).at(
    Math.max(
      0,
      ['اول', 'دوم', 'سوم'].findIndex(word => question.includes(word)),
    ),
  );
  // Reached when there are fewer invoices than asked for, such as the third of two.
  if (!order) return { tool: 'get_order_items', text: 'چنین فاکتوری پیدا نکردم.' };
  const { net, payable } = totalsOf(order);
  // The header, the order lines and the sum share the same three columns, separated by "|", so a
  // change of columns has to be made in all of them. The sum is before tax; the last line adds the
  // amount with tax.
  const lines = [
    `📊 اقلام فاکتور ${order.invoiceNo}:`,
    'کالا | تعداد | مبلغ (ریال)',
    ...order.lines.map(
      line => `${line.good.name} | ${formatMoney(line.assignmentQty)} | ${formatMoney(netOf(line))}`,
    ),
    `جمع: | ${formatMoney(sumOf(order.lines.map(line => line.assignmentQty)))} | ${formatMoney(net)}`,
    `قابل پرداخت با مالیات: ${rialText(payable)}`,
  ];
  return {
    tool: 'get_order_items',
    text: `فاکتور **${counterpartyOf(order).businessName}**:\n\n${lines.join('\n')}`,
  };
}

export function balances(question: string, { buyer }: Talk): Answer {
  // A buyer gets its own account whatever name the question contains. For the seller, the question
  // is matched against the names of all customers.
  const named = buyer ? [buyer] : bestMatches(allCustomers(), ({ businessName }) => businessName, question);
  if (named.length === 1) {
    const [customer] = named;
    // A negative balance means that the customer is in credit; zero or more is shown as debt. The
    // text prints the absolute value because the word after it carries the sign.
    const balance = balanceOf(customer);
    const { activeCredit, usedCredit } = creditFiguresOf(customer);
    const lines = [
      `### حساب ${customer.businessName} نزد ${seller.businessName}`,
      `- مانده: **${rialText(Math.abs(balance))}** ${balance < 0 ? 'بستانکار' : 'بدهکار'}`,
      `- اعتبار فعال: ${rialText(activeCredit)}`,
      `- اعتبار مصرف‌شده: ${rialText(usedCredit)}`,
    ];
    return { tool: 'get_my_credit_status', text: lines.join('\n') };
  }
  // Several equally good matches are listed together, and a question that names nobody lists all
  // customers. The largest debt comes first, and the table keeps six rows and marks itself as
  // truncated if there are more.
  const rows = (named.length > 0 ? named : allCustomers())
    .map(customer => ({ name: customer.businessName, balance: balanceOf(customer), city: customer.city }))
    .sort((one, other) => other.balance - one.balance);
  return tableAnswer('get_my_credit_status', 'مشتریان به ترتیب بدهی:', {
    columns: [column('name', 'مشتری'), column('balance', 'مانده (ریال)', 'money'), column('city', 'شهر')],
    rows: rows.slice(0, 6),
    truncated: rows.length > 6,
    chart: { type: 'pie', types: ['bar'], x: 'name', series: [{ key: 'balance', label: 'مانده (ریال)' }] },
  });
}
