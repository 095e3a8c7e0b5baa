import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/design';
import { CellGap } from '@/features/lists/CellGap';
import { NextPage } from '@/features/lists/NextPage';
import { stayInPlace } from '@/features/lists/stayInPlace';

import type { useGallery } from '../queries';
import type { GalleryItem } from '../rules';
import { CatalogCard } from './CatalogCard';
import type { CatalogItemProps } from './catalogItem';
import type { CatalogLayout } from './catalogLayout';
import { CatalogRow } from './CatalogRow';

const LEAST_PICTURE = 96;

export interface CatalogListProps extends Omit<CatalogItemProps, 'item' | 'addedQty'> {
  items: GalleryItem[];
  gallery: ReturnType<typeof useGallery>;
  layout: CatalogLayout;
  /** By market item; null while that isn't known. */
  addedQtys: ReadonlyMap<string, number> | null;
}

export function CatalogList({ items, gallery, layout, addedQtys, ...actions }: CatalogListProps) {
  const { space } = useTheme();
  const window = useWindowDimensions();
  const isGrid = layout === 'grid';
  // The body keeps its space on both sides and between the columns, the card around its picture.
  const cardWidth = (window.width - 2 * space[4] - space[3]) / 2;
  const imageSize = Math.max(LEAST_PICTURE, cardWidth - 2 * space[3]);

  function renderItem({ item }: { item: GalleryItem }) {
    const addedQty = addedQtys?.get(item.marketSourceBaseItemId ?? '');
    if (!isGrid) return <CatalogRow item={item} addedQty={addedQty} {...actions} />;
    return (
      <View style={{ width: cardWidth }}>
        <CatalogCard item={item} addedQty={addedQty} imageSize={imageSize} {...actions} />
      </View>
    );
  }

  function loadMore() {
    const { hasNextPage, isFetchingNextPage, isFetchNextPageError } = gallery;
    // After a failure the next try is the buyer's.
    if (hasNextPage && !isFetchingNextPage && !isFetchNextPageError) void gallery.fetchNextPage();
  }

  return (
    <FlatList
      // A list can't change its number of columns.
      key={layout}
      testID="catalog-list"
      data={items}
      keyExtractor={item => item.itemId ?? ''}
      renderItem={renderItem}
      numColumns={isGrid ? 2 : 1}
      columnWrapperStyle={isGrid && { gap: space[3] }}
      ItemSeparatorComponent={CellGap}
      contentContainerStyle={{ paddingBottom: space[8] }}
      ListFooterComponent={<NextPage list={gallery} height={160} />}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      // Short steps and few rows in reserve keep scrolling smooth on a slow phone.
      initialNumToRender={6}
      maxToRenderPerBatch={4}
      windowSize={9}
      style={[styles.list, stayInPlace]}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
