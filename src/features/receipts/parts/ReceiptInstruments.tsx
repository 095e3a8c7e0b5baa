/*
 * Shows the payment instruments of a receipt, grouped by kind, after its bank accounts for
 * vouchers. The instruments decide what is shown: their read drives loading and failure, while the
 * pictures are an extra that may come later or not at all.
 */
import { AppText, Card } from '@/design';
import { Answer } from '@/patterns';

import { useReceiptInstruments, useReceiptPictures } from '../queries';
import { hasBankAccounts, type PaymentReceipt } from '../rules';
import { BankAccounts } from './BankAccounts';
import { InstrumentSection } from './InstrumentSection';

interface ReceiptInstrumentsProps {
  receiptId: string;
  row: PaymentReceipt;
}

/** Reads the instruments and pictures itself, so that they are loaded only when this component is shown. */
export function ReceiptInstruments({ receiptId, row }: ReceiptInstrumentsProps) {
  const instruments = useReceiptInstruments(receiptId);
  // Until the pictures arrive, or if their read fails, an empty record stands in, and the cards
  // show just the pictures named in their own records.
  const { data: pictures = {} } = useReceiptPictures(receiptId);

  return (
    <Answer
      read={instruments}
      heights={[180]}
      failureText="ابزارهای پرداخت این رسید خوانده نشد. دوباره تلاش کنید."
      hasOwnWords
      canRetryForbidden
      errorTestID="receipt-instruments-error"
    >
      {lists => {
        // Kinds without rows are dropped, so no heading stands over nothing. If all are empty, one
        // sentence says so for the whole receipt.
        const filled = lists.filter(({ rows }) => rows.length > 0);
        // The bank accounts come from the receipt row, not from the lists, so they can appear
        // together with the message that no instrument is recorded.
        return (
          <>
            {hasBankAccounts(row) && (
              <Card>
                <BankAccounts label="حساب‌های حواله" row={row} />
              </Card>
            )}
            {filled.length === 0 && (
              <AppText tone="muted">
                رسید ثبت شده است، ولی هنوز چک، حواله یا کارتخوانی برای آن ثبت نشده است.
              </AppText>
            )}
            {filled.map(list => (
              <InstrumentSection key={list.key} receiptId={receiptId} list={list} pictures={pictures} />
            ))}
          </>
        );
      }}
    </Answer>
  );
}
