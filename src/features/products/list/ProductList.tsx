/*
 * Connects the paged product read to PagedList and supplies what is specific to products: the
 * card, the caption, the empty states and the texts. The query is used for wording and for opening
 * an item; the rows themselves come from the read passed in.
 */
import { ITEM_KINDS } from '@/core/server/itemKinds';
import { EmptyState } from '@/design';
import { PagedList } from '@/patterns';

import { activeFilterCount } from '../filters';
import type { PriceViewQuery } from '../priceView';
import type { useProductList } from '../queries';
import { ListCaption } from './ListCaption';
import { ProductCard } from './ProductCard';
import { useOpenProduct } from './useOpenProduct';

interface ProductListProps {
  query: PriceViewQuery;
  products: ReturnType<typeof useProductList>;
  onClearFilters: () => void;
}

export function ProductList({ query, products, onClearFilters }: ProductListProps) {
  const open = useOpenProduct(query);
  const { kind, search, filters } = query;
  const { noun, anyNoun } = ITEM_KINDS[kind];
  // Counted for the current kind, so a stock filter left over from goods does not make the service
  // list look filtered.
  const isFiltered = activeFilterCount(filters, kind) > 0;

  // The caption waits for data and takes its total from the first page. An empty result has two
  // meanings: with a search or a filter the user is told to change it, otherwise nothing has been
  // registered yet.
  return (
    <PagedList
      testID="products-list"
      read={products}
      rowsOf={page => page.list}
      keyOf={row => row.itemNumber}
      renderRow={row => <ProductCard row={row} kind={kind} onPress={open} />}
      header={
        products.data && (
          <ListCaption
            kind={kind}
            total={products.data.pages[0].totalRecords}
            search={search}
            onClearFilters={isFiltered ? onClearFilters : undefined}
          />
        )
      }
      empty={
        search !== null || isFiltered ? (
          <EmptyState
            testID="products-empty"
            title={`${anyNoun} پیدا نشد`}
            description="عبارت جستجو یا فیلترها را تغییر دهید."
          />
        ) : (
          <EmptyState testID="products-empty" title={`${anyNoun} ثبت نشده است`} />
        )
      }
      heights={[128, 128, 128, 128]}
      failureText={`دریافت فهرست ${noun} با خطا مواجه شد.`}
      endText="پایان فهرست"
      scrollTopTestID="products-scroll-top"
    />
  );
}
