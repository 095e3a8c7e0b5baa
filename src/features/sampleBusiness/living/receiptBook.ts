import type { SampleCustomer } from '../businesses';
import { serverNow } from '../days';
import { sampleId } from '../ids';
import { fullName, staff } from '../people';
import { living } from './living';
import { allOrders, isBilled, type LivingOrder } from './orderBook';
import { type LivingPayment, paymentsOf } from './paymentBook';

export type ReceiptPayment = Omit<LivingPayment, 'order'>;

/** The payments that a customer made at one time, with the numbers of their accounting document. */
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
  /** If false, it is a draft that doesn't change the customer's balance yet. */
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

/** All payments of a sale are on one receipt: `receiptOf(payment.order)` finds the receipt of a payment. */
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

/** Receipts that belong to no sale, oldest first. */
const looseReceipts = living<LivingReceipt[]>(() => []);

type PaymentDetails = Pick<ReceiptPayment, 'method' | 'amount'> & Partial<ReceiptPayment>;
type ReceiptDetails = Partial<Pick<LivingReceipt, 'date' | 'userName' | 'isConfirmed'>>;

/** Adds a receipt for money on account. If it is confirmed, it lowers the customer's balance. */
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

/** The receipts that have lowered the customer's balance, besides the payments of sales. */
export function receiptsOnAccount(customer: SampleCustomer): LivingReceipt[] {
  return looseReceipts().filter(each => each.customer === customer && each.isConfirmed);
}

export function amountOf({ payments }: Pick<LivingReceipt, 'payments'>): number {
  return payments.reduce((sum, { amount }) => sum + amount, 0);
}

export function paymentText({ method, number }: ReceiptPayment): string {
  return `دریافت ${METHOD_TEXTS[method]} ${number}`.trim();
}
