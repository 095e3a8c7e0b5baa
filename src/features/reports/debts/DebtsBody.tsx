/*
 * Shows the open debts with a search field, flag chips, a filter sheet and a paged list. The
 * applied search, the flag choice and the sheet's filters are separate states, which
 * debtListFiltersOf merges into one object on each render. That object drives the query, the
 * filter count and the list's key, so a change in any of the three states reaches all of them
 * together.
 */
import { useState } from 'react';

import { ChipGroup, EmptyState, Screen, SearchField } from '@/design';
import { CountLine, FilterRow, FilterSlot, PagedList, useSearch } from '@/patterns';

import { NoMatches } from '../parts/NoMatches';
import { useDebtList } from '../queries';
import { DebtCard } from './DebtCard';
import { DebtFilterSheet } from './DebtFilterSheet';
import { activeFilterCount, ALL, debtListFiltersOf, EMPTY_SHEET_FILTERS, FLAG_CHOICES } from './filters';

/**
 * The list's key is the filters as JSON, so new filters mount a fresh PagedList and no state
 * inside it carries over. The count line offers clearing only while the first page has rows; with
 * none, NoMatches offers it instead, so there aren't two links.
 */
export function DebtsBody() {
  const search = useSearch({ inLatinDigits: true });
  const [flagChoice, setFlagChoice] = useState(ALL);
  const [sheetFilters, setSheetFilters] = useState(EMPTY_SHEET_FILTERS);
  // Whether the sheet is open. Whether filters are in force is isFiltered.
  const [isFiltering, setIsFiltering] = useState(false);

  const filters = debtListFiltersOf(search.applied, flagChoice, sheetFilters);
  const debts = useDebtList(filters);
  // Undefined until the first page arrives, which also keeps the count line away. The total is
  // read from this page alone, however many pages are loaded.
  const firstPage = debts.data?.pages[0];
  const filterCount = activeFilterCount(filters);
  // The filter count leaves out the search, so its text is checked separately. Spaces alone don't
  // count as a search.
  const isFiltered = search.text.trim() !== '' || filterCount > 0;
  const close = () => setIsFiltering(false);

  // Resets all three sources of the filters. If one were left out, the list would stay narrowed
  // after clearing.
  function clear() {
    search.change('');
    setFlagChoice(ALL);
    setSheetFilters(EMPTY_SHEET_FILTERS);
  }

  return (
    <Screen testID="screen-debts" insetTop={false} scroll={false}>
      <SearchField
        testID="input-debts-search"
        placeholder="نام طرف حساب یا کد تفصیلی"
        accessibilityLabel="جستجوی نام یا کد تفصیلی طرف حساب"
        value={search.text}
        onChangeText={search.change}
        busy={debts.isLoading}
      />
      <FilterRow testID="btn-debts-filters" count={filterCount} onPress={() => setIsFiltering(true)}>
        <ChipGroup
          testID="debts-flag"
          accessibilityLabel="روزهای تاخیر یا مانده"
          options={FLAG_CHOICES}
          value={flagChoice}
          onChange={setFlagChoice}
        />
      </FilterRow>
      <FilterSlot isOpen={isFiltering} value={sheetFilters} onApply={setSheetFilters} onClose={close}>
        {sheet => <DebtFilterSheet {...sheet} />}
      </FilterSlot>
      <PagedList
        key={JSON.stringify(filters)}
        testID="debts-list"
        read={debts}
        rowsOf={page => page.rows}
        keyOf={() => null}
        renderRow={(row, index) => <DebtCard testID={`debt-${index}`} row={row} />}
        header={
          firstPage && (
            <CountLine
              testID="debts-count"
              text={`${firstPage.totalRows} قلم بدهی باز`}
              onClear={isFiltered && firstPage.rows.length > 0 ? clear : undefined}
            />
          )
        }
        empty={
          isFiltered ? (
            <NoMatches testID="debts-empty" title="بدهی‌ای با این فیلترها پیدا نشد." onClear={clear} />
          ) : (
            <EmptyState testID="debts-empty" title="بدهی بازی ثبت نشده است." />
          )
        }
        heights={[120, 120, 120]}
        failureText="دریافت فهرست بدهی‌ها با خطا مواجه شد."
        canRetryForbidden
        errorTestID="debts-error"
        retrySpoken="تلاش دوباره برای دریافت ادامهٔ فهرست"
        retryTestID="btn-debts-retry-page"
        scrollTopTestID="debts-scroll-top"
      />
    </Screen>
  );
}
