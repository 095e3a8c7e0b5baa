import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, FilterButton, Screen, SearchField } from '@/design';
import { Row, SheetSlot, TextLink, useLastShown, useSearch } from '@/patterns';

import { CustomerCardFilterSheet } from './CustomerCardFilterSheet';
import { CustomerCardList } from './CustomerCardList';
import { activePanelFilterCount, EMPTY_FILTERS } from './query';
import { useCustomerCardList } from '../queries';

export function CustomerCardListBody() {
  const search = useSearch();
  const [filters, setFilters] = useState(EMPTY_FILTERS);
  const [isFiltering, setIsFiltering] = useState(false);

  const query = { search: search.applied || null, ...filters };
  const list = useCustomerCardList(query);
  const firstPage = list.data?.pages[0];
  // The filter button doesn't blink while another search loads.
  const options = useLastShown(firstPage)?.filterOptions;
  const filterCount = activePanelFilterCount(filters);
  const isFiltered = query.search !== null || filterCount > 0;

  function clear() {
    search.change('');
    setFilters(EMPTY_FILTERS);
  }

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
        <AppText
          testID="customer-card-count"
          variant="caption"
          tone="muted"
          accessibilityLiveRegion="polite"
          style={styles.count}
        >
          {firstPage && `${toPersianDigits(firstPage.totalRows)} طرف حساب`}
        </AppText>
        {isFiltered && (
          <TextLink
            testID="btn-customer-card-clear"
            label="پاک کردن فیلترها"
            accessibilityLabel="پاک کردن جستجو و فیلترها"
            onPress={clear}
          />
        )}
      </Row>
      <SheetSlot sheet={isFiltering && (options ?? null)}>
        {(shownOptions, visible) => (
          <CustomerCardFilterSheet
            visible={visible}
            options={shownOptions}
            value={filters}
            onApply={next => {
              setFilters(next);
              setIsFiltering(false);
            }}
            onClose={() => setIsFiltering(false)}
          />
        )}
      </SheetSlot>
      <CustomerCardList key={JSON.stringify(query)} list={list} isFiltered={isFiltered} onClear={clear} />
    </Screen>
  );
}

const styles = StyleSheet.create({ count: { flex: 1 } });
