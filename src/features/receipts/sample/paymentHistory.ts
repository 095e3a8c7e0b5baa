/*
 * Builds the payment history of a sample order from its receipt, in the same shape that the
 * service returns. Cash payments become one total, pos and voucher payments are listed singly, and
 * cheques form a group under credit.
 */
import { totalOf } from '@/features/sampleBusiness/living/openItems';
import { type LivingOrder, totalsOf } from '@/features/sampleBusiness/living/orderBook';
import { METHOD_TEXTS, receiptOf, type ReceiptPayment } from '@/features/sampleBusiness/living/receiptBook';
import { dayText, moneyText } from '@/features/sampleBusiness/serverTexts';

import type { PaymentHistory, PaymentHistoryItem } from '../detail/paymentHistory';
import { paymentsBy } from './receipts';

function plainItem(title: string, amountPrice: number): PaymentHistoryItem {
  return { title, amountPrice, amount: `${moneyText(amountPrice)} ریال` };
}

/**
 * The due date goes before the insert date, which is used only where a payment has no due date.
 */
function itemOf({
  method,
  amount,
  dueDate,
  insertDate,
  description,
  imagePaths,
}: ReceiptPayment): PaymentHistoryItem {
  return {
    ...plainItem(METHOD_TEXTS[method], amount),
    showDate: true,
    paymentDate: dayText(dueDate ?? insertDate),
    description,
    imageNames: imagePaths,
  };
}

/**
 * The nesieh amount is what the payments leave open, and cheques count as paid here: with 100
 * payable, 30 in cash and 50 by cheque, it is 20.
 */
export function paymentHistoryOf(order: LivingOrder): PaymentHistory {
  const receipt = receiptOf(order);
  return {
    cash: {
      nesieh: plainItem('نسیه', totalsOf(order).payable - totalOf(receipt.payments)),
      cash: plainItem(METHOD_TEXTS.cash, totalOf(paymentsBy(receipt, 'cash'))),
      list: [...paymentsBy(receipt, 'pos'), ...paymentsBy(receipt, 'voucher')].map(itemOf),
    },
    credit: { list: [{ title: 'چک‌های مدت‌دار', list: paymentsBy(receipt, 'cheque').map(itemOf) }] },
  };
}
