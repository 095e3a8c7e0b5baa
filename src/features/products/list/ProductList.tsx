import { useRef } from 'react';
import { FlatList, View } from 'react-native';

import { EmptyState, ScrollToTopButton, useScrollToTop, useTheme } from '@/design';

import { activeFilterCount } from '../filters';
import { rowsOf } from '../priceView';
import { ANY_NOUN, rowKeyOf } from '../rules';
import { ListCaption } from './ListCaption';
import { ListFooter } from './ListFooter';
import { ProductCard } from './ProductCard';
import type { ProductsBodyProps } from './ProductsBody';
import { useOpenProduct } from './useOpenProduct';

export function ProductList({ query, products, onClearFilters }: ProductsBodyProps) {
  const { space } = useTheme();
  const list = useRef<FlatList>(null);
  const { visible, onScroll } = useScrollToTop();
  const open = useOpenProduct(query);

  const pages = products.data?.pages ?? [];
  const rows = rowsOf(pages);
  const hasRows = rows.length > 0;
  const filterCount = activeFilterCount(query.filters, query.kind);

  /** Without a further page, it was a reload that failed. */
  function retry() {
    void (products.hasNextPage ? products.fetchNextPage() : products.refetch());
  }

  async function loadMore() {
    if (!products.hasNextPage || products.isFetchingNextPage || products.isError) return;
    // A next page would break off a reload under way, so it waits for its end.
    if (products.isFetching && (await products.refetch({ cancelRefetch: false })).isError) return;
    await products.fetchNextPage({ cancelRefetch: false });
  }

  return (
    <>
      <FlatList
        ref={list}
        testID="products-list"
        data={rows}
        keyExtractor={rowKeyOf}
        renderItem={({ item }) => <ProductCard row={item} kind={query.kind} onPress={open} />}
        ListHeaderComponent={
          <ListCaption
            kind={query.kind}
            total={pages[0]?.totalRecords ?? 0}
            search={query.search}
            onClearFilters={filterCount > 0 ? onClearFilters : undefined}
          />
        }
        ListEmptyComponent={
          query.search !== null || filterCount > 0 ? (
            <EmptyState
              testID="products-empty"
              title={`${ANY_NOUN[query.kind]} پیدا نشد`}
              description="عبارت جستجو یا فیلترها را تغییر دهید."
            />
          ) : (
            <EmptyState testID="products-empty" title={`${ANY_NOUN[query.kind]} ثبت نشده است`} />
          )
        }
        ListFooterComponent={
          <ListFooter
            loading={products.isFetchingNextPage}
            failed={hasRows && products.isError}
            done={hasRows && !products.hasNextPage}
            onRetry={retry}
          />
        }
        // A gap of the container would be left out of the list's reckoning, which then loses its way after some hundred rows.
        ItemSeparatorComponent={CardGap}
        ListHeaderComponentStyle={{ paddingBottom: space[3] }}
        ListFooterComponentStyle={{ paddingVertical: space[3] }}
        onEndReached={() => void loadMore()}
        onEndReachedThreshold={0.5}
        refreshing={products.isRefetching}
        onRefresh={() => void products.refetch()}
        onScroll={onScroll}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
      <ScrollToTopButton
        testID="products-scroll-top"
        visible={visible}
        onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
      />
    </>
  );
}

function CardGap() {
  const { space } = useTheme();
  return <View style={{ height: space[3] }} />;
}
