import { useState } from 'react';

import { CollapsibleCard, SearchField } from '@/design';
import { TextLink } from '@/patterns';

import { LedgerRow } from './LedgerRow';
import { LedgerTotals } from './LedgerTotals';
import { filterLedgerRows, LEDGER_PAGE_SIZE, showsAccountOf } from './rules';
import { countOf, textOf } from '../display';
import { Note } from '../Note';
import type { CardStatement } from '../records';

const SEARCH_LABEL = 'جست‌وجو در گردش حساب';

export function CustomerCardLedgerCard({ statement }: { statement: CardStatement }) {
  const [search, setSearch] = useState('');
  const [shownCount, setShownCount] = useState(LEDGER_PAGE_SIZE);
  const { rows } = statement;
  const showsAccount = showsAccountOf(statement);
  const matches = filterLedgerRows(rows, search);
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
              setShownCount(LEDGER_PAGE_SIZE);
            }}
          />
          {matches.length === 0 && (
            <Note testID="customer-card-ledger-empty" text="ردیفی با این جست‌وجو پیدا نشد." />
          )}
          {matches.slice(0, shownCount).map(row => (
            <LedgerRow key={row.rowNumber} row={row} showsAccount={showsAccount} />
          ))}
          {matches.length > shownCount && (
            <TextLink
              testID="customer-card-ledger-more"
              label={`نمایش بیشتر (${countOf(matches.length - shownCount)} ردیف دیگر)`}
              onPress={() => setShownCount(count => count + LEDGER_PAGE_SIZE)}
            />
          )}
          {search.trim() !== '' && (
            <Note text={`${countOf(matches.length)} از ${countOf(rows.length)} ردیف`} />
          )}
        </>
      )}
      <Note text={statement.note} />
    </CollapsibleCard>
  );
}
