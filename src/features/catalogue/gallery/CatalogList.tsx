/*
 * Shows the pages of a gallery as a grid of cards or a list of rows. It works out the sizes from
 * the window's width, looks up how many of each item are in the basket, and leaves paging,
 * loading, failure and empty states to PagedList. Handlers and seller data pass through unchanged
 * to whichever item component the layout calls for.
 */
import { useWindowDimensions, View } from 'react-native';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { EmptyState, useTheme } from '@/design';
import { PagedList } from '@/patterns';

import type { useGallery } from '../queries';
import type { GalleryItem } from '../rules';
import { CatalogCard } from './CatalogCard';
import type { CatalogItemProps } from './catalogItem';
import type { CatalogLayout } from './catalogLayout';
import { CatalogRow } from './CatalogRow';

/**
 * Lower limit for the card picture's side, which matters on narrow windows.
 */
const LEAST_PICTURE = 96;

interface CatalogListProps extends Omit<CatalogItemProps, 'item' | 'addedQty'> {
  kind: ItemKind;
  gallery: ReturnType<typeof useGallery>;
  layout: CatalogLayout;
  /** By market item; null until they are known. */
  addedQtys: ReadonlyMap<string, number> | null;
}

export function CatalogList({ kind, gallery, layout, addedQtys, ...actions }: CatalogListProps) {
  const { space } = useTheme();
  const window = useWindowDimensions();
  const isGrid = layout === 'grid';
  // Sets both the first batch and the later ones, so they are of equal size within a layout.
  const rowsAtOnce = isGrid ? 2 : 4;
  // There is space on both sides of the list, between its columns, and around each picture.
  const cardWidth = (window.width - 2 * space[4] - space[3]) / 2;
  // If space[3] were 12 and space[4] 16, a window of 360 would give cards of (360 - 32 - 12) / 2 =
  // 158 and pictures of 158 - 24 = 134. At 280 the cards are 118 wide, and the picture is held at
  // 96 instead of 94.
  const imageSize = Math.max(LEAST_PICTURE, cardWidth - 2 * space[3]);

  function renderItem(item: GalleryItem) {
    // Undefined while the map is null or has no entry for the item; the card and the row then fall
    // back to 0. Passing the number and not the map lets their memo skip items whose quantity
    // stays the same.
    const addedQty = addedQtys?.get(item.marketSourceBaseItemId ?? '');
    if (!isGrid) return <CatalogRow item={item} addedQty={addedQty} {...actions} />;
    // The fixed width keeps a single card in the last row as wide as one column.
    return (
      <View style={{ width: cardWidth }}>
        <CatalogCard item={item} addedQty={addedQty} imageSize={imageSize} {...actions} />
      </View>
    );
  }

  return (
    <PagedList
      // A mounted list can't change its number of columns.
      key={layout}
      testID="catalog-list"
      read={gallery}
      rowsOf={page => page.list}
      keyOf={item => item.itemId}
      renderRow={renderItem}
      numColumns={isGrid ? 2 : 1}
      initialNumToRender={rowsAtOnce}
      maxToRenderPerBatch={rowsAtOnce}
      empty={<EmptyState title={`${ITEM_KINDS[kind].anyNoun} با این جستجو یا فیلتر پیدا نشد.`} />}
      heights={[220, 220]}
      failureText={`دریافت ${ITEM_KINDS[kind].plural} انجام نشد.`}
    />
  );
}
