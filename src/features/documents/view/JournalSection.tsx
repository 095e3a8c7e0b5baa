import type { ReactNode } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { cellsOf } from '@/core/server/columns';
import type { Read } from '@/core/server/read';
import { AppText, Card } from '@/design';
import { KeyValues, RowList } from '@/patterns';

import type { DocumentJournal } from '../rules';

interface JournalSectionProps {
  journal: Read<DocumentJournal>;
  /** Scrolls with the rows, and is shown even if they can't be loaded. */
  above: ReactNode;
  refreshing: boolean;
  onRefresh: () => void;
}

export function JournalSection({ journal, above, ...pull }: JournalSectionProps) {
  // Hides rows that couldn't be renewed: they may not add up to the header's amount any more.
  const data = journal.error ? undefined : journal.data;
  const { columns = [], rows = [] } = data ?? {};

  return (
    <RowList
      testID="document-journal"
      read={{ ...journal, data }}
      rows={rows}
      keyOf={() => null}
      renderRow={(row, index) => (
        <Card testID={`journal-row-${index}`}>
          <KeyValues rows={cellsOf(row, columns)} />
        </Card>
      )}
      header={
        <>
          {above}
          {rows.length > 0 && (
            <AppText variant="heading5" accessibilityRole="header">
              {`ردیف‌های سند (${toPersianDigits(rows.length)})`}
            </AppText>
          )}
        </>
      }
      empty={<AppText tone="muted">ردیفی برای این سند ثبت نشده است.</AppText>}
      heights={[200]}
      failureText="ردیف‌های سند خوانده نشد. دوباره تلاش کنید."
      hasOwnWords
      canRetryForbidden
      errorTestID="journal-error"
      {...pull}
    />
  );
}
