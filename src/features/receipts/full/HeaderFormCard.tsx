/*
 * Shows the header fields of a receipt as a form, with names looked up by a separate read.
 */
import { Card, Skeleton } from '@/design';
import { KeyValues, PaperNumber } from '@/patterns';

import { useReceiptNames } from '../queries';
import { headerFormRows, type PaymentReceipt } from '../rules';

export function HeaderFormCard({ row }: { row: PaymentReceipt }) {
  // The rows do not wait for the names; a skeleton stands above them in the meantime.
  const { isLoading, ...names } = useReceiptNames();
  return (
    <Card testID="card-receipt-full">
      <PaperNumber number={row.receiptNoStr} state={row.receiptStateDesc} />
      {isLoading && <Skeleton height={20} />}
      <KeyValues rows={headerFormRows(row, names)} />
    </Card>
  );
}
