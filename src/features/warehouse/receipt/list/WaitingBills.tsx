/*
 * Lists the summary of bills that wait for a temporary receipt, under a heading and with its own
 * texts for a failure and for an empty answer.
 */
import { EmptyState } from '@/design';
import { RowList } from '@/patterns';

import { SectionHeading } from '../../kit';
import { useBolSummary } from '../../requisitions/queries';
import { SummaryTile } from './SummaryTile';

export function WaitingBills() {
  // The read is passed along with the rows, since an empty array alone can't tell loading from an
  // empty result.
  const summary = useBolSummary();
  return (
    <RowList
      read={summary}
      rows={summary.data ?? []}
      keyOf={() => null}
      renderRow={card => <SummaryTile card={card} />}
      header={<SectionHeading>بارنامه‌های در انتظار رسید موقت</SectionHeading>}
      heights={[96, 96]}
      failureText="دریافت بارنامه‌های در انتظار با خطا مواجه شد."
      hasOwnWords
      empty={<EmptyState title="بارنامه‌ای برای رسید موقت وجود ندارد." testID="receipt-summary-empty" />}
    />
  );
}
