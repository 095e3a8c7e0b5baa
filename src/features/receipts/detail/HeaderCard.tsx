/*
 * Shows a receipt's number, state, creation type, date and creator at the top of its detail
 * screen.
 */
import { jalaliText } from '@/core/server/columns';
import { Badge, Card } from '@/design';
import { KeyValues, PaperNumber } from '@/patterns';

import { isConfirmedReceipt, type PaymentReceipt } from '../rules';

/**
 * Only a confirmed receipt gets the success tone. The date is formatted only if present; otherwise
 * its empty value is passed on to `KeyValues` as it is.
 */
export function HeaderCard({ row }: { row: PaymentReceipt }) {
  return (
    <Card testID="card-receipt">
      <PaperNumber
        number={row.receiptNoStr}
        state={row.receiptStateDesc}
        stateTone={isConfirmedReceipt(row) ? 'success' : 'neutral'}
      />
      {!!row.creationTypeDesc && <Badge label={row.creationTypeDesc} />}
      <KeyValues
        rows={[
          { label: 'تاریخ رسید دریافت', value: row.receiptDate && jalaliText(row.receiptDate) },
          { label: 'ایجادکننده', value: row.insertUserName },
        ]}
      />
    </Card>
  );
}
