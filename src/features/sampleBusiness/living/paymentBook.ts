import { serverNow } from '../days';
import { sampleId } from '../ids';
import { freshNumber, happening, living } from './living';
import type { LivingOrder } from './orderBook';
import { seedPayments } from './seedPayments';

/** A customer's payment for an order, in money or as a cheque. */
export interface LivingPayment {
  paymentId: string;
  order: LivingOrder;
  method: 'cash' | 'pos' | 'voucher' | 'cheque';
  /** Rial. */
  amount: number;
  insertDate: string;
  /** The number of the cheque, or the tracking number of the card payment or transfer. */
  number: string;
  bankName: string;
  /** Null if it isn't a cheque. */
  dueDate: string | null;
  description: string;
  imagePaths: string[];
}

/** The seeded payments, then those taken since the last reset. */
export const allPayments = living<LivingPayment[]>(seedPayments);

export const paymentTaken = happening<LivingPayment>();
export const paymentDropped = happening<LivingPayment>();

export function paymentsOf(order: LivingOrder): LivingPayment[] {
  return allPayments().filter(payment => payment.order === order);
}

export function takePayment(
  details: Pick<LivingPayment, 'order' | 'method' | 'amount'> & Partial<LivingPayment>,
): LivingPayment {
  const payment: LivingPayment = {
    paymentId: sampleId(details.method === 'cheque' ? 'cheque' : 'receipt', freshNumber()),
    insertDate: serverNow(),
    number: '',
    bankName: '',
    dueDate: null,
    description: '',
    imagePaths: [],
    ...details,
  };
  allPayments().push(payment);
  paymentTaken.tell(payment);
  return payment;
}

export function dropPayment(payment: LivingPayment): void {
  allPayments().splice(allPayments().indexOf(payment), 1);
  paymentDropped.tell(payment);
}
