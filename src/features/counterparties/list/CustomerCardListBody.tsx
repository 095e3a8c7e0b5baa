/*
 * Holds the search text and the filters of the counterparty list, and turns them into the query
 * that is read. The answer feeds the count line, the filter options and the list itself. Filters
 * chosen in the sheet come back through setFilters, which changes the query and so starts another
 * read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton, Screen, SearchField } from '@/design';
import { CountLine, FilterSlot, Row, useLastShown, useSearch } from '@/patterns';

import { useCustomerCardList } from '../queries';
import { CustomerCardFilterSheet } from './CustomerCardFilterSheet';
import { CustomerCardList } from './CustomerCardList';
import { activePanelFilterCount, EMPTY_FILTERS } from './filters';

export function CustomerCardListBody() {
  const search = useSearch({ inLatinDigits: true });
  const [filters, setFilters] = useState(EMPTY_FILTERS);
  const [isFiltering, setIsFiltering] = useState(false);

  // An empty search is sent as null, which is also what isFiltered tests for below.
  const query = { search: search.applied || null, ...filters };
  const list = useCustomerCardList(query);
  const firstPage = list.data?.pages[0];
  // The last options are kept, so that the filter button doesn't disappear while another search loads.
  const options = useLastShown(firstPage)?.filterOptions;
  // Kept a second time because the latest page may come without filterOptions. The button then
  // goes, but a sheet that is already open keeps its content.
  const sheetOptions = useLastShown(options);
  const filterCount = activePanelFilterCount(filters);
  // Either a search or a filter is enough. This controls both the clear action in the count line
  // and the wording of the empty list.
  const isFiltered = query.search !== null || filterCount > 0;
  const close = () => setIsFiltering(false);

  // Both have to be reset, since isFiltered stays true while either is still set.
  function clear() {
    search.change('');
    setFilters(EMPTY_FILTERS);
  }

  // The key on the list changes with the query, so React mounts a new list for each search or
  // filter set and nothing such as the scroll position is carried over from the previous results.
  // The filter button waits for the first options, as the sheet can't be built without them.
  return (
    <Screen testID="screen-customer-card" insetTop={false} scroll={false}>
      <SearchField
        testID="input-customer-card-search"
        placeholder="نام یا کد تفصیلی"
        accessibilityLabel="جستجو در نام طرف حساب یا کد تفصیلی"
        value={search.text}
        onChangeText={search.change}
        busy={list.isLoading}
      />
      <Row>
        {options && (
          <FilterButton
            testID="btn-customer-card-filters"
            count={filterCount}
            onPress={() => setIsFiltering(true)}
          />
        )}
        <View style={styles.count}>
          <CountLine
            testID="customer-card-count"
            clearTestID="btn-customer-card-clear"
            text={firstPage && `${firstPage.totalRows} طرف حساب`}
            clearSpoken="پاک کردن جستجو و فیلترها"
            onClear={isFiltered ? clear : undefined}
          />
        </View>
      </Row>
      <FilterSlot isOpen={isFiltering} value={filters} onApply={setFilters} onClose={close}>
        {sheet => sheetOptions && <CustomerCardFilterSheet {...sheet} options={sheetOptions} />}
      </FilterSlot>
      <CustomerCardList key={JSON.stringify(query)} list={list} isFiltered={isFiltered} onClear={clear} />
    </Screen>
  );
}

const styles = StyleSheet.create({ count: { flex: 1 } });
