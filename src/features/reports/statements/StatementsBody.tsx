/*
 * Holds the state of the statements screen: the tab, the applied form, the choice to see hidden
 * lines and whether the filters are open. On each render the form and that choice become a
 * request, and the tab's kind selects the statement. The filter sheet replaces the form as a
 * whole, and the list only changes the choice of hidden lines.
 */
import { useState } from 'react';

import { defaultFiscalYearOf } from '@/core/server/fiscalYears';
import { Screen, SegmentedControl } from '@/design';
import { FilterRow, FilterSlot } from '@/patterns';

import { StatusLine } from '../parts/StatusLine';
import { useFinancialStatement, useFiscalYears } from '../queries';
import { activeFilterCount, DEFAULT_STATEMENT_FORM, statementRequestOf } from './form';
import { STATEMENT_TABS } from './rules';
import { StatementFilterSheet } from './StatementFilterSheet';
import { StatementList } from './StatementList';

type Tab = (typeof STATEMENT_TABS)[number];

export function StatementsBody() {
  const [tab, setTab] = useState<Tab>(STATEMENT_TABS[0]);
  const [form, setForm] = useState(DEFAULT_STATEMENT_FORM);
  // Kept outside the form, so it neither counts as an active filter nor changes when the form is
  // reset.
  const [hasHiddenLines, setHasHiddenLines] = useState(false);
  const [isFiltering, setIsFiltering] = useState(false);
  // Undefined until the fiscal years have arrived. The statement does not wait for it, since the
  // request leaves the choice of year to the server.
  const fiscalYear = defaultFiscalYearOf(useFiscalYears().data);
  const statement = useFinancialStatement(tab.kind, statementRequestOf(form, hasHiddenLines));
  const close = () => setIsFiltering(false);

  function changeTab(chosen: Tab['value']) {
    const next = STATEMENT_TABS.find(({ value }) => value === chosen);
    // Both sides come from STATEMENT_TABS, so comparing the objects is enough.
    if (!next || next === tab) return;
    setTab(next);
    // Each statement starts without its control lines. The form stays, so both tabs report on the
    // same period. React handles the two updates together, so the new tab is not requested with
    // the old choice.
    setHasHiddenLines(false);
  }

  // The key gives each tab a new list, so the scroll position of one statement is not carried over
  // to the other.
  return (
    <Screen testID="screen-statements" insetTop={false} scroll={false}>
      <SegmentedControl
        testID="tab-statement"
        accessibilityLabel="نوع صورت مالی"
        options={STATEMENT_TABS}
        value={tab.value}
        onChange={changeTab}
      />
      <FilterRow
        testID="btn-statements-filters"
        count={activeFilterCount(form)}
        onPress={() => setIsFiltering(true)}
      >
        <StatusLine
          testID="statements-status"
          isRenewing={statement.isRefetching}
          text="پارامترها و بازه گزارش"
        />
      </FilterRow>
      <FilterSlot isOpen={isFiltering} value={form} onApply={setForm} onClose={close}>
        {sheet => <StatementFilterSheet {...sheet} fiscalYear={fiscalYear} />}
      </FilterSlot>
      <StatementList
        key={tab.value}
        statement={statement}
        hasFiscalYear={!!fiscalYear}
        hasHiddenLines={hasHiddenLines}
        onHiddenLinesChange={setHasHiddenLines}
      />
    </Screen>
  );
}
