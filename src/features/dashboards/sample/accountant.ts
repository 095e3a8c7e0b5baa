/*
 * Computes the accountant's sample dashboard from the living books of cheques, receipts, customers
 * and documents. Confirmed receipt payments and passed cheques are both brought into the shape of
 * a money move, so the same filters and totals serve receipts and payments. Balances, cheque
 * figures and debtors describe the present state, while receipt and payment totals, documents and
 * the series follow the requested period.
 */
import {
  allCheques,
  isUncleared,
  type LivingCheque,
  stateOf,
} from '@/features/sampleBusiness/living/chequeBook';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';
import { documentOf, documentOfCheque } from '@/features/sampleBusiness/living/documentBook';
import { longestDelayOf, openItemsOf, overdueOf, totalOf } from '@/features/sampleBusiness/living/openItems';
import { allReceipts, METHOD_TEXTS } from '@/features/sampleBusiness/living/receiptBook';

import type { AccountantDashboardData, TopDebtor } from '../accountant/rules';
import type { MixEntry } from '../records';
import { datedValues, isWithin, jalaliDay, type Period, today } from './periods';
import { receivableOf } from './sales';

/** The balances at the beginning of the fiscal year. */
const OPENING = { cash: 180_000_000, bank: 4_200_000_000 };
/**
 * Caps both the top debtors and the upcoming cheques; the totals beside them still cover the full
 * lists.
 */
const LISTED = 5;

interface MoneyMove {
  method: keyof typeof METHOD_TEXTS;
  amount: number;
  insertDate: string;
}

/**
 * Both ends of the period count, because isWithin compares whole days inclusively.
 */
const movesIn = (moves: MoneyMove[], period: Period) =>
  moves.filter(({ insertDate }) => isWithin(insertDate, period));

function mixOf(moves: MoneyMove[]): MixEntry[] {
  // Starts from the known methods instead of the moves, so a method that was not used still gets
  // an entry with count 0, and the order stays that of METHOD_TEXTS.
  return Object.entries(METHOD_TEXTS).map(([key, title]) => {
    const own = moves.filter(({ method }) => method === key);
    return { key, title, count: own.length, amount: totalOf(own) };
  });
}

function debtors(): TopDebtor[] {
  return allCustomers()
    .map(customer => {
      // The open items are read without a period. A customer with no items has no oldest due date,
      // but the filter on totalAmount below removes customers who owe nothing.
      const items = openItemsOf(customer);
      return {
        groupKey: customer.detailId,
        name: customer.businessName,
        totalAmount: totalOf(items),
        overdueAmount: totalOf(overdueOf(items)),
        itemCount: items.length,
        maxOverdueDays: longestDelayOf(items),
        oldestDueDate: items.map(({ dueDate }) => dueDate).sort()[0],
      };
    })
    .filter(({ totalAmount }) => totalAmount > 0)
    .sort((one, other) => other.totalAmount - one.totalAmount);
}

function upcomingOf(cheque: LivingCheque) {
  // A cheque in the state received is shown as held by the cash desk, and one in another state as
  // handed to the bank, so pass uncleared cheques only.
  return {
    chequeId: cheque.chequeId,
    chequeSerial: cheque.serial,
    counterparty: cheque.party?.businessName,
    amount: cheque.amount,
    dueDateStr: jalaliDay(cheque.dueDate),
    stateTitle: stateOf(cheque) === 'received' ? 'نزد صندوق' : 'واگذار به بانک',
  };
}

export function accountantAnswer(period: Period): AccountantDashboardData {
  const cheques = allCheques();
  const inState = (state: string) => cheques.filter(cheque => stateOf(cheque) === state);
  // filter makes a new array, so sorting it leaves the cheque book's order alone. The due date
  // order matters later, when the first LISTED entries become the upcoming cheques.
  const uncleared = cheques
    .filter(isUncleared)
    .sort((one, other) => one.dueDate.localeCompare(other.dueDate));
  const dueToday = uncleared.filter(({ dueDate }) => isWithin(dueDate, today()));
  const returned = [...inState('recalled'), ...inState('bounced')];

  // Flattens confirmed receipts into their payments, so receiptCount counts payments: one receipt
  // paid partly in cash and partly by card adds 2.
  const received = allReceipts().flatMap(({ isConfirmed, payments }) => (isConfirmed ? payments : []));
  // A passed cheque counts as money paid on the day of its last step, which requires at least one
  // step.
  const paid = inState('passed').map(({ amount, steps }): MoneyMove => ({
    method: 'cheque',
    amount,
    insertDate: steps[steps.length - 1].at,
  }));
  const receivedBy = (...methods: string[]) =>
    totalOf(received.filter(({ method }) => methods.includes(method)));
  const cashBalance = OPENING.cash + receivedBy('cash');
  // The balance uses moves of all dates, not just the period. Received cheques enter through the
  // collected state, not through receivedBy. For example, 4,200 million opening, 100 by pos and
  // voucher, 50 collected and 30 paid give 4,320 million.
  const bankBalance =
    OPENING.bank + receivedBy('pos', 'voucher') + totalOf(inState('collected')) - totalOf(paid);
  const [receipts, payments] = [movesIn(received, period), movesIn(paid, period)];

  // Receipts appear here whether confirmed or not. A cheque adds a document of its own only when
  // it has no payment.
  const documents = [
    ...allReceipts().map(documentOf),
    ...cheques.filter(({ payment }) => !payment).map(documentOfCheque),
  ].filter(({ date }) => isWithin(date, period));
  // Drafts are later taken as the remainder, so the two document states add up to documentCount.
  const finalCount = documents.filter(({ isFinal }) => isFinal).length;
  const receivable = receivableOf(allCustomers(), period);

  // Today's amounts start from received and paid, not from the lists cut to the period, so they
  // stay right when the period does not include today.
  return {
    cashAndBankBalance: cashBalance + bankBalance,
    cashBalance,
    bankBalance,
    todayReceiptAmount: totalOf(movesIn(received, today())),
    todayPaymentAmount: totalOf(movesIn(paid, today())),
    receiptAmount: totalOf(receipts),
    receiptCount: receipts.length,
    paymentAmount: totalOf(payments),
    paymentCount: payments.length,
    debtorCount: receivable.partyCount,
    chequesInProgressCount: uncleared.length,
    chequesInProgressAmount: totalOf(uncleared),
    returnedChequeCount: returned.length,
    returnedChequeAmount: totalOf(returned),
    chequesDueTodayCount: dueToday.length,
    chequesDueTodayAmount: totalOf(dueToday),
    documentCount: documents.length,
    series: datedValues(period, day => ({
      receipt: totalOf(movesIn(receipts, day)),
      payment: totalOf(movesIn(payments, day)),
    })),
    documentStates: [
      { key: 'draft', title: 'پیش‌نویس', count: documents.length - finalCount },
      { key: 'finalized', title: 'قطعی', count: finalCount },
    ],
    receiptMethodMix: mixOf(receipts),
    paymentMethodMix: mixOf(payments),
    topDebtors: debtors().slice(0, LISTED),
    receivable,
    upcomingCheques: uncleared.slice(0, LISTED).map(upcomingOf),
  };
}
