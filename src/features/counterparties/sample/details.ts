/*
 * Builds the sample answer for one party's card. Header, financial and credit come from summaryOf;
 * the statement comes from accountOf, cut to the requested period and role. Performance, aging and
 * open invoices exist only for customers and are drawn from the living ledger and its open items.
 * Period and role affect only the statement. Amounts pass through pairs, which sends them both as
 * text and as number.
 */
import type { SampleCustomer } from '@/features/sampleBusiness/businesses';
import { ledgerOf } from '@/features/sampleBusiness/living/ledger';
import {
  delayCountsOf,
  openItem,
  type OpenItem,
  openItemsOf,
  totalOf,
  unclearedChequesOf,
} from '@/features/sampleBusiness/living/openItems';
import { totalsOf } from '@/features/sampleBusiness/living/orderBook';
import { dayText } from '@/features/sampleBusiness/serverTexts';

import type { CardRange } from '../card/period';
import {
  type CardAging,
  type CardPerformance,
  type CardStatement,
  type CustomerCardDetails,
  type OpenInvoice,
  ROLE,
} from '../card/records';
import { accountOf, FISCAL_YEAR, isCustomer, type Party } from './accounts';
import { balanceFields, pairs } from './amounts';
import { purchasesOf, ROLE_NAMES, roleOf, summaryOf } from './summary';

/**
 * For a supplier the spread of false adds nothing, so the three customer sections are absent
 * rather than empty.
 */
export function detailsOf(party: Party, range: CardRange, role: number): CustomerCardDetails {
  const { header, financial, credit } = summaryOf(party);
  return {
    header,
    financial,
    credit,
    statement: statementOf(party, range, role),
    ...(isCustomer(party) && {
      performance: performanceOf(party),
      aging: agingOf(openItemsOf(party)),
      openInvoices: openInvoicesOf(party),
    }),
  };
}

function statementOf(party: Party, { fromDate, toDate }: CardRange, role: number): CardStatement {
  // A missing end falls back to the fiscal year. The time must be cut off, because days are
  // compared as text: '2026-03-05T00:00:00' sorts after '2026-03-05' and would drop the entries of
  // the first day.
  const [from, to] = [fromDate ?? FISCAL_YEAR.from, toDate ?? FISCAL_YEAR.to].map(day => day.slice(0, 10));
  const { role: ownRole, account } = roleOf(party);
  // Asking for a role the party does not have gives an empty statement with zero totals, not an
  // error.
  const { entries, opening, closing, debit, credit } =
    role === ROLE.all || role === ownRole
      ? accountOf(party, from, to)
      : { entries: [], opening: 0, closing: 0, debit: 0, credit: 0 };

  // Running balance, changed by the map below, so the rows must be visited in the order of their
  // days.
  let balance = opening;
  return {
    role,
    roleDesc: ROLE_NAMES[role],
    fromDateStr: dayText(from),
    toDateStr: dayText(to),
    ...pairs({
      openingBalance: Math.abs(opening),
      closingBalance: Math.abs(closing),
      sumDebit: debit,
      sumCredit: credit,
    }),
    openingBalanceTypeDesc: balanceFields(opening).balanceTypeDesc,
    closingBalanceType: balanceFields(closing).balanceType,
    closingBalanceTypeDesc: balanceFields(closing).balanceTypeDesc,
    rows: entries.map((entry, place) => {
      // Updated before the row is built, so a row shows the balance after its own entry: 500 and a
      // debit of 300 give 800. The last row ends at the closing balance, since both add the same
      // entries to the same opening.
      balance += entry.debit - entry.credit;
      return {
        rowNumber: place + 1,
        regDateStr: dayText(entry.day),
        documentTypeDesc: entry.kind,
        documentNoStr: entry.number,
        description: entry.description,
        accountCodeStr: String(account.code),
        accountName: account.name,
        ...pairs({ debit: entry.debit, credit: entry.credit }),
        ...balanceFields(balance),
      };
    }),
  };
}

function performanceOf(customer: SampleCustomer): CardPerformance {
  const purchases = purchasesOf(customer);
  const purchaseTotal = purchases.reduce((sum, { debit }) => sum + debit, 0);
  // Undefined without purchases, and then lastPurchaseDateStr is undefined, too.
  const last = purchases.at(-1);
  // Rows without a payment are the sales, so each order's discounts are counted once and not again
  // for its payments. Settled deals have no order and add no discount.
  const discounts = ledgerOf(customer)
    .filter(({ payment }) => !payment)
    .map(({ order }) => totalsOf(order));
  // Both uses of Math.max guard the case without purchases: the average would be 0 / 0, and the
  // maximum of an empty list is -Infinity. Both come out as 0.
  return {
    purchaseCount: purchases.length,
    returnCount: 0,
    lastPurchaseDateStr: last && dayText(last.day),
    ...pairs({
      purchaseTotal,
      purchaseAvg: Math.round(purchaseTotal / Math.max(purchases.length, 1)),
      maxOrderAmount: Math.max(0, ...purchases.map(({ debit }) => debit)),
      returnTotal: 0,
      discountTotal: discounts.reduce((sum, totals) => sum + totals.lineDiscounts + totals.headerDiscount, 0),
    }),
  };
}

function agingOf(items: OpenItem[]): CardAging {
  // Both bounds are included, so neighbouring ranges must not share a number: 30 days late belongs
  // to bucket1To30, 31 to bucket31To60. An item due today, with 0 days, is not yet due.
  const lateBy = (least: number, most: number) =>
    totalOf(items.filter(({ overdueDays }) => least <= overdueDays && overdueDays <= most));
  return {
    isAvailable: true,
    ...delayCountsOf(items),
    ...pairs({
      notDue: lateBy(-Infinity, 0),
      bucket1To30: lateBy(1, 30),
      bucket31To60: lateBy(31, 60),
      bucket60Plus: lateBy(61, Infinity),
    }),
  };
}

/**
 * Lists what a customer still owes by invoice, followed by cheques that belong to no payment. Each
 * invoice holds its open rest as the first item and then its uncleared cheques.
 */
function openInvoicesOf(customer: SampleCustomer): OpenInvoice[] {
  const cheques = unclearedChequesOf(customer);
  const dueOf = ({ amount, dueDate, overdueDays }: OpenItem) => ({
    ...pairs({ remainAmount: amount }),
    dueDateStr: dayText(dueDate),
    overdueDays,
    maxOverdueDays: overdueDays,
  });

  const invoices = openItemsOf(customer).flatMap(({ order, ...item }) => {
    // Open items without an order have no invoice to show; an empty list makes flatMap leave them
    // out.
    if (!order) return [];
    const { payable } = totalsOf(order);
    const chequeItems = cheques
      .filter(({ payment }) => payment?.order === order)
      .map(({ chequeId, serial, amount, dueDate }) => ({
        sourceId: chequeId,
        kindDesc: `چک ${serial}`,
        chequeStateDesc: 'وصول‌نشده',
        ...dueOf(openItem(amount, dueDate)),
      }));
    // The paid amount is what the open rest leaves: a payable of 1,000 with 400 open gives 600.
    return {
      orderHeaderId: order.orderHeaderId,
      invoiceNoStr: order.invoiceNo,
      invoiceDateStr: dayText(order.insertDate),
      ...pairs({ totalAmount: payable, paidAmount: payable - item.amount }),
      ...dueOf(item),
      items: [{ sourceId: 'rest', kindDesc: 'نسیه', ...dueOf(item) }, ...chequeItems],
    };
  });
  // Such a cheque becomes an entry of its own, with its full amount open and no invoice number or
  // items.
  const looseCheques = cheques
    .filter(({ payment }) => !payment)
    .map(({ amount, dueDate }) => ({
      ...pairs({ totalAmount: amount, paidAmount: 0 }),
      ...dueOf(openItem(amount, dueDate)),
    }));
  return [...invoices, ...looseCheques];
}
