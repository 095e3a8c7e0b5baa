import type { SampleCustomer } from '../businesses';
import { serverNow } from '../days';
import { sampleId } from '../ids';
import { fullName, staff } from '../people';
import { living } from './living';
import { allOrders, isBilled, type LivingOrder } from './orderBook';
import { type LivingPayment, paymentsOf } from './paymentBook';

export type ReceiptPayment = Omit<LivingPayment, 'order'>;

/** What a customer handed over at one time; its accounting document comes with it. */
export interface LivingReceipt {
  receiptId: string;
  receiptNo: number;
  documentId: string;
  documentNo: number;
  customer: SampleCustomer;
  order?: LivingOrder;
  payments: ReceiptPayment[];
  date: string;
  userName: string;
  /** Otherwise it is a draft, which the customer's account doesn't know yet. */
  isConfirmed: boolean;
}

export const CASH_BOX = { detailId: sampleId('account', 9_001), detailName: 'صندوق فروشگاه مرکزی' };

export const METHOD_TEXTS = { cash: 'نقد', pos: 'کارتخوان', voucher: 'حواله', cheque: 'چک' };

function papersOf(receiptNo: number) {
  const documentNo = 20_000 + receiptNo;
  return {
    receiptId: sampleId('receipt', receiptNo),
    receiptNo,
    documentId: sampleId('document', documentNo),
    documentNo,
  };
}

/** All payments of a sale stand on one receipt: `receiptOf(payment.order)` is the way to a payment's papers. */
export function receiptOf(order: LivingOrder): LivingReceipt {
  const payments = paymentsOf(order);
  return {
    ...papersOf(order.number - 10_000),
    customer: order.customer!,
    order,
    payments,
    date: payments[0]?.insertDate ?? order.insertDate,
    userName: order.userName,
    isConfirmed: isBilled(order),
  };
}

/** Receipts that belong to no sale, the oldest first. */
const looseReceipts = living<LivingReceipt[]>(() => []);

type PaymentDetails = Pick<ReceiptPayment, 'method' | 'amount'> & Partial<ReceiptPayment>;
type ReceiptDetails = Partial<Pick<LivingReceipt, 'date' | 'userName' | 'isConfirmed'>>;

/** Money on account. Unless it is a draft, it lowers the customer's balance. */
export function enterReceipt(
  customer: SampleCustomer,
  payment: PaymentDetails,
  { date = serverNow(), ...details }: ReceiptDetails = {},
): LivingReceipt {
  const receiptNo = 8_001 + looseReceipts().length;
  const blank = { number: '', bankName: '', dueDate: null, description: '', imagePaths: [] };
  const receipt: LivingReceipt = {
    ...papersOf(receiptNo),
    customer,
    payments: [{ ...blank, paymentId: sampleId('other', 70_000 + receiptNo), insertDate: date, ...payment }],
    date,
    userName: fullName(staff[6]),
    isConfirmed: true,
    ...details,
  };
  looseReceipts().push(receipt);
  return receipt;
}

export function allReceipts(): LivingReceipt[] {
  const ofSales = allOrders().filter(order => order.customer && paymentsOf(order).length > 0);
  return [...ofSales.map(receiptOf), ...looseReceipts()];
}

/** What has lowered the customer's balance beside the payments of sales. */
export function receiptsOnAccount(customer: SampleCustomer): LivingReceipt[] {
  return looseReceipts().filter(each => each.customer === customer && each.isConfirmed);
}

export function amountOf({ payments }: Pick<LivingReceipt, 'payments'>): number {
  return payments.reduce((sum, { amount }) => sum + amount, 0);
}

export function paymentText({ method, number }: ReceiptPayment): string {
  return `دریافت ${METHOD_TEXTS[method]} ${number}`.trim();
}
