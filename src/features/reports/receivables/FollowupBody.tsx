/*
 * Holds the state of the receivables report and joins search, filters and list. The filters are
 * passed to the query hook, while the search text goes only to the list, which narrows rows
 * already loaded. The filter sheet hands back a whole new filter object through `setFilters`; the
 * dimension chips change `groupBy` in the same object and keep the rest.
 */
import { useState } from 'react';

import { ChipGroup, Screen, SearchField } from '@/design';
import { FilterRow, FilterSlot } from '@/patterns';

import { useReceivablesFollowup } from '../queries';
import { FollowupFilterSheet } from './FollowupFilterSheet';
import { FollowupList } from './FollowupList';
import { activeFilterCount, DIMENSION_OPTIONS, INITIAL_FILTERS, withoutFilters } from './rules';
import { searchTextsOf } from './texts';

export function FollowupBody() {
  const [filters, setFilters] = useState(INITIAL_FILTERS);
  const [search, setSearch] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);
  const report = useReceivablesFollowup(filters);
  const close = () => setIsFiltering(false);

  return (
    <Screen testID="screen-receivables" insetTop={false} scroll={false}>
      <SearchField
        testID="input-receivables-search"
        {...searchTextsOf(filters.groupBy)}
        value={search}
        onChangeText={setSearch}
        busy={report.isLoading}
      />
      <FilterRow
        testID="btn-receivables-filters"
        count={activeFilterCount(filters)}
        onPress={() => setIsFiltering(true)}
      >
        <ChipGroup
          testID="receivables-dimension"
          accessibilityLabel="نمایش بر اساس"
          options={DIMENSION_OPTIONS}
          value={filters.groupBy}
          onChange={groupBy => setFilters({ ...filters, groupBy })}
        />
      </FilterRow>
      <FilterSlot isOpen={isFiltering} value={filters} onApply={setFilters} onClose={close}>
        {sheet => <FollowupFilterSheet {...sheet} />}
      </FilterSlot>
      <FollowupList
        report={report}
        filters={filters}
        search={search}
        onClear={() => {
          // The list offers a single clear action for both causes of a short result, so the search
          // and the filters are reset together. `withoutFilters` keeps the chosen dimension.
          setSearch('');
          setFilters(withoutFilters(filters));
        }}
      />
    </Screen>
  );
}
