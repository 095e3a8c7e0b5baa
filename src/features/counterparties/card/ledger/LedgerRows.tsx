import { useDeferredValue } from 'react';

import { TextLink } from '@/patterns';

import { countOf } from '../display';
import { Note } from '../parts/Note';
import type { CardStatement } from '../records';
import { LedgerRow } from './LedgerRow';
import { filterLedgerRows, showsAccountOf } from './rules';

/** About as many rows as fit on the screen when the ledger is opened. */
const FIRST_ROWS = 3;

interface LedgerRowsProps {
  statement: CardStatement;
  search: string;
  shownCount: number;
  onShowMore: () => void;
}

export function LedgerRows({ statement, search, shownCount, onShowMore }: LedgerRowsProps) {
  // The rows are rendered in the background, so that typing and pressing needn't wait for them.
  const query = useDeferredValue(search);
  const drawnCount = useDeferredValue(shownCount, FIRST_ROWS);
  const { rows } = statement;
  const showsAccount = showsAccountOf(statement);
  const matches = filterLedgerRows(rows, query);

  return (
    <>
      {matches.length === 0 && (
        <Note testID="customer-card-ledger-empty" text="ردیفی با این جست‌وجو پیدا نشد." />
      )}
      {matches.slice(0, drawnCount).map(row => (
        <LedgerRow key={row.rowNumber} row={row} showsAccount={showsAccount} />
      ))}
      {matches.length > shownCount && (
        <TextLink
          testID="customer-card-ledger-more"
          label={`نمایش بیشتر (${countOf(matches.length - shownCount)} ردیف دیگر)`}
          onPress={onShowMore}
        />
      )}
      {query.trim() !== '' && <Note text={`${countOf(matches.length)} از ${countOf(rows.length)} ردیف`} />}
    </>
  );
}
