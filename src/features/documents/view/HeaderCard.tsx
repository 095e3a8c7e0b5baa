/*
 * Shows a document's number, status and main facts. The final number comes first, and the
 * temporary one replaces it when it is missing or empty.
 */
import { formatMoney } from '@/core/format/money';
import { jalaliText } from '@/core/server/columns';
import { Card } from '@/design';
import { KeyValues, PaperNumber } from '@/patterns';

import type { AccountingDocument } from '../rules';

export function HeaderCard({ document }: { document: AccountingDocument }) {
  // `amount` may be a number or the server's text. Only a number is formatted; text is shown as it
  // came. The date is converted only if there is one.
  const { documentNoStr, tempRegNumber, status, regDate, description, amount, author } = document;
  return (
    <Card testID="card-document">
      <PaperNumber number={documentNoStr || tempRegNumber} state={status} />
      <KeyValues
        rows={[
          { label: 'تاریخ سند', value: regDate && jalaliText(regDate) },
          { label: 'شرح', value: description },
          { label: 'مبلغ (ریال)', value: typeof amount === 'number' ? formatMoney(amount) : amount },
          { label: 'ثبت‌کننده', value: author },
        ]}
      />
    </Card>
  );
}
