import type { SampleCustomer } from '../businesses';
import { allOrders, isBilled, type LivingOrder, totalsOf } from './orderBook';
import { type LivingPayment, paymentsOf } from './paymentBook';
import { amountOf, receiptsOnAccount } from './receiptBook';

export interface LedgerEntry {
  date: string;
  order: LivingOrder;
  /** If undefined, the entry is the order's invoice. */
  payment?: LivingPayment;
  /** Rial. */
  debit: number;
  credit: number;
}

/** A customer's invoices and payments, oldest first. The customer's `debt` is the balance before them. */
export function ledgerOf(customer: SampleCustomer): LedgerEntry[] {
  return allOrders()
    .filter(order => order.customer === customer && isBilled(order))
    .flatMap(order => {
      const billing = order.steps.find(({ state }) => state === 'invoice' || state === 'collecting');
      const date = billing?.at ?? order.insertDate;
      return [
        { date, order, debit: totalsOf(order).payable, credit: 0 },
        ...paymentsOf(order).map(payment => ({ date, order, payment, debit: 0, credit: payment.amount })),
      ];
    })
    .sort((one, other) => one.date.localeCompare(other.date));
}

/** What the customer owes now; negative if the seller owes the customer. */
export function balanceOf(customer: SampleCustomer): number {
  const onAccount = receiptsOnAccount(customer).reduce((sum, receipt) => sum + amountOf(receipt), 0);
  return ledgerOf(customer).reduce(
    (sum, { debit, credit }) => sum + debit - credit,
    customer.debt - onAccount,
  );
}
