import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton, Screen, SearchField, SegmentedControl, SortDropdown, useTheme } from '@/design';

import { activeFilterCount, EMPTY_FILTERS } from '../filters';
import { effectiveSort, type PriceViewQuery, sortOptionsFor } from '../priceView';
import { useProductList } from '../queries';
import { NOUN, type ProductKind } from '../rules';
import { ProductFilterSheet } from './ProductFilterSheet';
import { ProductsBody } from './ProductsBody';
import { setProductSort, useProductSort } from './productSort';
import { useProductSearch } from './useProductSearch';

const KINDS: readonly { value: ProductKind; label: string }[] = [
  { value: 'goods', label: 'کالا' },
  { value: 'service', label: 'خدمات' },
];

/** The seller's own goods and services. */
export function ProductsScreen() {
  const { space } = useTheme();
  const [kind, setKind] = useState<ProductKind>('goods');
  const [filters, setFilters] = useState(EMPTY_FILTERS);
  const [isFiltering, setIsFiltering] = useState(false);
  const search = useProductSearch();
  const sort = effectiveSort(useProductSort(), kind);

  const query: PriceViewQuery = { kind, search: search.applied, sort, filters };
  const products = useProductList(query);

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
        placeholder={`جستجوی کد، نام یا برند ${NOUN[kind]}`}
        accessibilityLabel={`جستجوی ${NOUN[kind]}`}
        value={search.text}
        onChangeText={search.change}
        busy={products.isPending}
      />
      <View style={[styles.controls, { gap: space[2] }]}>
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
      </View>
      <ProductFilterSheet
        visible={isFiltering}
        kind={kind}
        value={filters}
        onApply={next => {
          setFilters(next);
          setIsFiltering(false);
        }}
        onClose={() => setIsFiltering(false)}
      />
      <ProductsBody
        // Another list starts at its own top, and without the last one's error.
        key={JSON.stringify(query)}
        query={query}
        products={products}
        onClearFilters={() => setFilters(EMPTY_FILTERS)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ controls: { flexDirection: 'row' } });
