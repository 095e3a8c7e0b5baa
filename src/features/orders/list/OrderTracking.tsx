/*
 * Holds the choices of the order screen and builds from them the one query that the read, the list
 * and its header share. The kind, range and filters are local state, the search comes from
 * `useSearch` and the sort from the choice stored on the device. A change to any of them gives a
 * new `query`, which `useOrderList` reads and `OrderList` shows.
 */
import { useState } from 'react';

import {
  AppText,
  ChipGroup,
  FilterButton,
  Screen,
  SearchField,
  SegmentedControl,
  SortDropdown,
} from '@/design';
import { FilterSlot, Row, useSearch } from '@/patterns';

import { activeFilterCount, EMPTY_FILTERS } from '../filters';
import { DEFAULT_RANGE, type OrderListQuery, RANGE_OPTIONS, SORT_OPTIONS } from '../listRequest';
import { useOrderList } from '../queries';
import { type OrderKind, PARTY_LABEL } from '../rules';
import { OrderFilterSheet } from './OrderFilterSheet';
import { OrderList } from './OrderList';
import { setOrderSort, useOrderSort } from './orderSort';

const KIND_TITLES: Record<OrderKind, string> = { sale: 'درخواست‌های فروش', purchase: 'درخواست‌های خرید' };

/** `kinds` are those that the user may see: at least one. */
export function OrderTracking({ kinds }: { kinds: readonly OrderKind[] }) {
  // Undefined until the user picks a kind.
  const [chosenKind, setChosenKind] = useState<OrderKind>();
  const [range, setRange] = useState(DEFAULT_RANGE);
  const [filters, setFilters] = useState(EMPTY_FILTERS);
  const [isFiltering, setIsFiltering] = useState(false);
  const search = useSearch();
  // Kept on the device, so it outlasts this screen, unlike the range and the filters.
  const sort = useOrderSort();

  // The choice is looked up among the allowed kinds, so one that is no longer allowed falls back
  // to the first. With only `purchase` allowed, a chosen `sale` gives `purchase`. An empty `kinds`
  // would leave this undefined.
  const kind = kinds.find(each => each === chosenKind) ?? kinds[0];
  // An empty search becomes null, so that no search has a single form in the query and its cache
  // key. The query follows `search.applied`, while the field shows `search.text`.
  const query: OrderListQuery = { kind, range, search: search.applied || null, sort, filters };
  // Read here and not in `OrderList`, because the search field shows whether it's loading and the
  // filter sheet takes its provinces from the first page.
  const orders = useOrderList(query);
  const close = () => setIsFiltering(false);

  // The filters are reset together with the kind. Otherwise a state or an origin picked for sales
  // would go on narrowing the purchases. The range, search and sort are kept.
  function chooseKind(next: OrderKind) {
    setChosenKind(next);
    setFilters(EMPTY_FILTERS);
  }

  return (
    <Screen testID="screen-orders" insetTop={false} scroll={false}>
      {kinds.length > 1 ? (
        <SegmentedControl
          testID="orders-kind"
          accessibilityLabel="نوع درخواست"
          options={kinds.map(value => ({ value, label: KIND_TITLES[value] }))}
          value={kind}
          onChange={chooseKind}
        />
      ) : (
        <AppText variant="heading4" accessibilityRole="header">
          {KIND_TITLES[kind]}
        </AppText>
      )}
      <SearchField
        testID="input-orders-search"
        accessibilityLabel="جستجوی درخواست"
        placeholder={`شماره درخواست، شماره فاکتور یا نام ${PARTY_LABEL[kind]}`}
        value={search.text}
        onChangeText={search.change}
        busy={orders.isLoading}
      />
      <Row>
        <FilterButton
          testID="btn-orders-filter"
          count={activeFilterCount(filters, kind)}
          onPress={() => setIsFiltering(true)}
        />
        <SortDropdown
          testID="orders-sort"
          options={SORT_OPTIONS}
          value={sort}
          onChange={next => void setOrderSort(next)}
        />
      </Row>
      <ChipGroup
        testID="orders-range"
        accessibilityLabel="بازهٔ تاریخ درخواست"
        options={RANGE_OPTIONS}
        value={range}
        onChange={setRange}
      />
      <FilterSlot isOpen={isFiltering} value={filters} onApply={setFilters} onClose={close}>
        {sheet => (
          <OrderFilterSheet {...sheet} kind={kind} provinces={orders.data?.pages[0].prevOptions ?? []} />
        )}
      </FilterSlot>
      <OrderList
        // A new list starts at its top. Only a new state keeps the list, so that the chips don't move under the finger.
        key={JSON.stringify({ ...query, filters: { ...filters, status: null } })}
        query={query}
        orders={orders}
        onFilters={setFilters}
      />
    </Screen>
  );
}
