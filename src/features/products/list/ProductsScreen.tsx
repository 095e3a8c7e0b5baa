/*
 * Holds the state of the products page and combines it into one query. The kind, filters, applied
 * search and sort feed that query, which drives the read and is also passed to the list. Controls
 * only change their own piece of state; the next render builds a new query from it. The filter
 * sheet works on the applied filters and returns a complete new set.
 */
import { useState } from 'react';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { FilterButton, Screen, SearchField, SegmentedControl, SortDropdown } from '@/design';
import { FilterSlot, Row, useSearch } from '@/patterns';

import { activeFilterCount, EMPTY_FILTERS } from '../filters';
import { effectiveSort, normalizeSearch, type PriceViewQuery, sortOptionsFor } from '../priceView';
import { useProductList, useShowPriceOptions } from '../queries';
import { ProductFilterSheet } from './ProductFilterSheet';
import { ProductList } from './ProductList';
import { setProductSort, useProductSort } from './productSort';

const KINDS: readonly { value: ItemKind; label: string }[] = [
  { value: 'goods', label: 'کالا' },
  { value: 'service', label: 'خدمات' },
];

/** The seller's own goods and services. */
export function ProductsScreen() {
  const [kind, setKind] = useState<ItemKind>('goods');
  // Kept when the kind changes, so filters set for goods are still there after a visit to
  // services.
  const [filters, setFilters] = useState(EMPTY_FILTERS);
  const [isFiltering, setIsFiltering] = useState(false);
  const search = useSearch();
  // The stored sort is adjusted to the current kind, and the same result goes to both the query
  // and the dropdown, so the two agree.
  const sort = effectiveSort(useProductSort(), kind);

  // Uses the applied search, while the field shows search.text.
  const query: PriceViewQuery = { kind, search: normalizeSearch(search.applied), sort, filters };
  const products = useProductList(query);
  // Empty until the policies have loaded; the sheet then offers only its "all" chip.
  const { data: policies = [] } = useShowPriceOptions();
  const close = () => setIsFiltering(false);

  // The key holds the whole query, so a change of kind, search, sort or filters mounts a fresh
  // list. The read lives outside the list and is not lost with it.
  return (
    <Screen testID="screen-products" insetTop={false} scroll={false}>
      <SegmentedControl
        testID="products-kind"
        accessibilityLabel="نوع"
        options={KINDS}
        value={kind}
        onChange={setKind}
      />
      <SearchField
        testID="input-products-search"
        placeholder={`جستجوی کد، نام یا برند ${ITEM_KINDS[kind].noun}`}
        accessibilityLabel={`جستجوی ${ITEM_KINDS[kind].noun}`}
        value={search.text}
        onChangeText={search.change}
        busy={products.isPending}
      />
      <Row>
        <FilterButton
          testID="btn-products-filter"
          count={activeFilterCount(filters, kind)}
          onPress={() => setIsFiltering(true)}
        />
        <SortDropdown
          testID="products-sort"
          options={sortOptionsFor(kind)}
          value={sort}
          onChange={next => void setProductSort(next)}
        />
      </Row>
      <FilterSlot isOpen={isFiltering} value={filters} onApply={setFilters} onClose={close}>
        {sheet => <ProductFilterSheet {...sheet} kind={kind} policies={policies} />}
      </FilterSlot>
      <ProductList
        // A new list starts at its top.
        key={JSON.stringify(query)}
        query={query}
        products={products}
        onClearFilters={() => setFilters(EMPTY_FILTERS)}
      />
    </Screen>
  );
}
