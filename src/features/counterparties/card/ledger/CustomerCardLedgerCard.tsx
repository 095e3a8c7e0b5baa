/*
 * Shows the ledger of one period: its totals, a search field and the matching rows. The search
 * text and the number of shown rows are kept here and passed to LedgerRows, which filters and cuts
 * the list. The totals come from the statement, so searching doesn't change them.
 */
import { useState } from 'react';

import { CollapsibleCard, SearchField } from '@/design';

import { countOf, textOf } from '../display';
import { Note } from '../parts/Note';
import type { CardStatement } from '../records';
import { LedgerRows } from './LedgerRows';
import { LedgerTotals } from './LedgerTotals';
import { LEDGER_PAGE_SIZE } from './rules';

const SEARCH_LABEL = 'جست‌وجو در گردش حساب';

export function CustomerCardLedgerCard({ statement }: { statement: CardStatement }) {
  const [search, setSearch] = useState('');
  const [shownCount, setShownCount] = useState(LEDGER_PAGE_SIZE);
  // This is the unfiltered list. A search without matches therefore keeps the field on screen, and
  // the subtitle goes on counting the whole period.
  const { rows } = statement;
  const period = `از ${textOf(statement.fromDateStr)} تا ${textOf(statement.toDateStr)}`;

  return (
    <CollapsibleCard
      testID="customer-card-ledger"
      title="گردش حساب"
      subtitle={rows.length > 0 ? `${period} · ${countOf(rows.length)} ردیف` : period}
    >
      <LedgerTotals statement={statement} />
      {rows.length === 0 ? (
        <Note text="در این بازه گردشی ثبت نشده است؛ بازهٔ گردش حساب را تغییر دهید." />
      ) : (
        <>
          <SearchField
            testID="customer-card-ledger-search"
            placeholder={SEARCH_LABEL}
            accessibilityLabel={SEARCH_LABEL}
            value={search}
            onChangeText={text => {
              setSearch(text);
              // Each new search starts again at the first page; otherwise a list extended to 60
              // rows would draw up to 60 matches at every keystroke.
              setShownCount(LEDGER_PAGE_SIZE);
            }}
          />
          <LedgerRows
            statement={statement}
            search={search}
            shownCount={shownCount}
            onShowMore={() => setShownCount(count => count + LEDGER_PAGE_SIZE)}
          />
        </>
      )}
      <Note text={statement.note} />
    </CollapsibleCard>
  );
}
