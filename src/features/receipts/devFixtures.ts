/*
 * Answers the receipt requests from the sample business's books. Receipts are looked up by id when
 * a request comes in, not at registration, so the answers follow the current state of the receipt
 * book.
 */
import { registerDevFixture } from '@/core/server/devFixtures';
import { ACCOUNTS } from '@/features/sampleBusiness/living/documentBook';
import { orderOf } from '@/features/sampleBusiness/living/orderBook';
import { allReceipts, CASH_BOX, type LivingReceipt } from '@/features/sampleBusiness/living/receiptBook';

import { INCOMING_INSTRUMENTS } from './instruments';
import { paymentHistoryOf } from './sample/paymentHistory';
import { instrumentsAnswer, paymentsBy, RECEIPT_COLUMNS, receiptRowOf } from './sample/receipts';

export function registerReceiptsDevFixtures(): void {
  // An unknown id still gets the column descriptions, but with an empty list.
  registerDevFixture('fin', 'POST', 'receipt/list', ({ receiptId }) => {
    const receipt = findReceipt(receiptId);
    return { meta: RECEIPT_COLUMNS, list: receipt ? [receiptRowOf(receipt)] : [] };
  });
  // Takes the paths from the shared list of kinds, so a kind added there gets a handler here as
  // well.
  for (const kind of INCOMING_INSTRUMENTS) {
    registerDevFixture('fin', 'POST', kind.path, ({ receiptId }) =>
      instrumentsAnswer(kind, findReceipt(receiptId)),
    );
  }
  // In the sample business, every cheque has been scanned.
  registerDevFixture('root', 'POST', 'receiptAttachment/list', ({ receiptId }) =>
    paymentsBy(findReceipt(receiptId), 'cheque').map(({ paymentId, number }) => ({
      instrumentId: paymentId,
      imageNames: [`cheque-back-${number}.svg`],
    })),
  );
  registerDevFixture('root', 'POST', 'orderPayment/v1/list', ({ orderHeaderId }) =>
    paymentHistoryOf(orderOf(orderHeaderId)),
  );
  // The label joins code and name, so code 110 and name "Bank" give "110 - Bank".
  registerDevFixture('fin', 'POST', 'account/list', () => ({
    list: Object.values(ACCOUNTS).map(({ accountId, code, name }) => ({
      accountId,
      fullAccountName: `${code} - ${name}`,
    })),
  }));
  registerDevFixture('fin', 'POST', 'cash/list', () => ({ list: [CASH_BOX] }));
}

/**
 * Returns undefined for an unknown id. The instrument and attachment handlers pass that on as it
 * is, so the helpers they call have to accept it.
 */
function findReceipt(id: string): LivingReceipt | undefined {
  return allReceipts().find(({ receiptId }) => receiptId === id);
}
