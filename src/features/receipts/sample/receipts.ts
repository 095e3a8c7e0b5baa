/*
 * Turns a receipt of the sample business into the answers that the receipt screens read: a row
 * with its column description, and a list for each kind of instrument with its own columns. The
 * amounts, flags and lists are derived on each call from the same payments, split by method
 * through paymentsBy, so they agree with one another. No state is kept here.
 */
import { CONFIRMED_RECEIPT_STATE } from '@/core/server/receiptStates';
import { sampleId } from '@/features/sampleBusiness/ids';
import { ACCOUNTS } from '@/features/sampleBusiness/living/documentBook';
import { totalOf } from '@/features/sampleBusiness/living/openItems';
import { totalsOf } from '@/features/sampleBusiness/living/orderBook';
import {
  CASH_BOX,
  type LivingReceipt,
  type ReceiptPayment,
} from '@/features/sampleBusiness/living/receiptBook';
import { columnsOf, moneyText } from '@/features/sampleBusiness/serverTexts';

import { INSTRUMENT_ID_FIELD, type InstrumentKind } from '../instruments';
import type { PaymentReceipt } from '../rules';

/**
 * Confirmation is decided by comparing with CONFIRMED_RECEIPT_STATE alone, so a draft only needs
 * an id that differs from it. The wording comes separately, in receiptStateDesc.
 */
const DRAFT_STATE = sampleId('other', 8_000);

/**
 * The order of the spreads is the order of the columns. The entry with children is a group without
 * a field of its own, so a reader that filters by field has to flatten the list first.
 */
export const RECEIPT_COLUMNS = [
  ...columnsOf({
    rowNumber: 'ردیف',
    action: 'عملیات',
    receiptNoStr: 'شماره رسید',
    receiptDate: 'تاریخ',
    receiptStateDesc: 'وضعیت',
    receiptDetailDesc: 'طرف مقابل',
    receiptKindDesc: 'نوع رسید',
  }),
  { headerName: 'سفارش', children: columnsOf({ poNoStr: 'شماره', invoiceNo: 'فاکتور' }) },
  ...columnsOf({
    regNumber: 'شماره سند',
    cash: 'مبلغ نقد',
    voucherBanks: 'بانک‌های حواله',
    hasCash: 'نقد',
    hasCheque: 'چک',
    hasVoucher: 'حواله',
    hasPos: 'کارتخوان',
    receiptAmountStr: 'مبلغ رسید',
    payableAmountStr: 'مبلغ قابل پرداخت',
  }),
];

/**
 * These headers decide which fields get a column. The rows carry the same fields for each kind, so
 * a pos row has a bankName property too, but no column describes it.
 */
const INSTRUMENT_HEADERS = {
  cheque: { number: 'شماره چک', bankName: 'بانک', dueDate: 'سررسید' },
  voucher: { number: 'شماره پیگیری', bankName: 'بانک', insertDate: 'تاریخ' },
  pos: { number: 'شماره پیگیری', insertDate: 'تاریخ' },
};

/**
 * An undefined receipt gives an empty list, so callers can count, add up and map without a check
 * of their own.
 */
export function paymentsBy(
  receipt: LivingReceipt | undefined,
  way: ReceiptPayment['method'],
): ReceiptPayment[] {
  return receipt?.payments.filter(({ method }) => method === way) ?? [];
}

/**
 * A receipt without an order has no order fields, and its payable amount falls back to the sum of
 * its payments: 30 and 20 give 50 for both amounts. The cash box id is set only for cash above 0,
 * which keeps the cash box out of the header form otherwise. A draft has no regNumber, even if the
 * receipt holds a document number.
 */
export function receiptRowOf(receipt: LivingReceipt): PaymentReceipt {
  const { receiptId, receiptNo, documentId, documentNo, customer, order, payments, isConfirmed } = receipt;
  const cash = totalOf(paymentsBy(receipt, 'cash'));
  const vouchers = paymentsBy(receipt, 'voucher');
  return {
    rowNumber: 1,
    receiptId,
    receiptNo,
    receiptNoStr: String(receiptNo),
    receiptState: isConfirmed ? CONFIRMED_RECEIPT_STATE : DRAFT_STATE,
    receiptStateDesc: isConfirmed ? 'تأییدشده' : 'پیش‌نویس',
    creationTypeDesc: order ? 'از فاکتور فروش' : 'ثبت دستی',
    receiptDate: receipt.date,
    insertUserName: receipt.userName,
    receiptDetailDesc: customer.businessName,
    receiptKindDesc: order ? 'دریافت بابت فروش' : 'دریافت علی‌الحساب',
    cash,
    receiptAccountId: ACCOUNTS.customers.accountId,
    receiptCashDetailId: cash > 0 ? CASH_BOX.detailId : null,
    receiptDesc: order && `بابت سفارش ${order.poNo}`,
    orderHeaderId: order?.orderHeaderId,
    poNoStr: order?.poNo,
    invoiceNo: order?.invoiceNo,
    ownerGradeId: customer.grade.shopGradeId,
    regNumber: isConfirmed ? documentNo : null,
    documentId,
    voucherBanks: vouchers.map(({ bankName }) => bankName).join('، '),
    hasCash: cash > 0,
    hasCheque: paymentsBy(receipt, 'cheque').length > 0,
    hasVoucher: vouchers.length > 0,
    hasPos: paymentsBy(receipt, 'pos').length > 0,
    receiptAmountStr: moneyText(totalOf(payments)),
    payableAmountStr: moneyText(order ? totalsOf(order).payable : totalOf(payments)),
  };
}

/**
 * The field that holds the payment's id differs by kind, hence the computed key; a reader has to
 * find it through the same INSTRUMENT_ID_FIELD. Without a receipt the answer still has its
 * columns, with an empty list. Row numbers start at 1.
 */
export function instrumentsAnswer({ key }: InstrumentKind, receipt: LivingReceipt | undefined) {
  return {
    meta: columnsOf({
      rowNumber: 'ردیف',
      ...INSTRUMENT_HEADERS[key],
      amount: 'مبلغ (ریال)',
      description: 'شرح',
    }),
    list: paymentsBy(receipt, key).map((payment, index) => {
      const { paymentId, number, bankName, dueDate, insertDate, amount, description, imagePaths } = payment;
      return {
        rowNumber: index + 1,
        [INSTRUMENT_ID_FIELD[key]]: paymentId,
        number,
        bankName,
        dueDate,
        insertDate,
        amount,
        description,
        imageNames: imagePaths,
      };
    }),
  };
}
