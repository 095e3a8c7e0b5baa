import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FilterButton, InlineMessage, SearchField, SortDropdown, useTheme } from '@/design';
import { AddToBasketSheet } from '@/features/baskets/AddToBasketSheet';
import { type ItemKind, kindLabel } from '@/features/baskets/rules';
import { useSettledText } from '@/features/baskets/useSettledText';

import { ProductInfoSheet } from '../productInfo/ProductInfoSheet';
import { chosenBrandKey, GALLERY_SORTS, type GalleryItem, type GallerySort } from '../rules';
import { BrandStrip } from './BrandStrip';
import { CatalogBody } from './CatalogBody';
import { useCatalogLayout } from './catalogLayout';
import { type GalleryFilters, GalleryFilterSheet } from './GalleryFilterSheet';
import { LayoutToggle } from './LayoutToggle';
import { NO_CHOICES, useCatalogGallery } from './useCatalogGallery';
import type { CatalogSeller } from './useSellers';

const TYPING_PAUSE_MS = 300;
const SEARCH_HINTS: Record<ItemKind, string> = {
  goods: 'جستجوی کالا بر اساس نام، کد یا برند',
  service: 'جستجوی خدمت بر اساس نام یا کد',
};

interface SellerCatalogProps {
  seller: CatalogSeller;
  kind: ItemKind;
  onChangeKind: (kind: ItemKind) => void;
  sort: GallerySort;
  onChangeSort: (sort: GallerySort) => void;
  addedQtys: ReadonlyMap<string, number> | null;
}

/** One seller's catalogue, with everything the buyer has set in it. */
export function SellerCatalog({
  seller,
  kind,
  onChangeKind,
  sort,
  onChangeSort,
  addedQtys,
}: SellerCatalogProps) {
  const { space } = useTheme();
  const [layout, setLayout] = useCatalogLayout();
  const [searchText, setSearchText] = useState('');
  const appliedSearch = useSettledText(searchText, TYPING_PAUSE_MS);
  const [choices, setChoices] = useState(NO_CHOICES);
  const [isFiltering, setIsFiltering] = useState(false);
  const [infoItem, setInfoItem] = useState<GalleryItem | null>(null);
  const [itemToAdd, setItemToAdd] = useState<GalleryItem | null>(null);

  const { ownerNetworkId, storeName, brands } = seller;
  const { groups, sources, attributes, isOthersOnly } = choices;
  const catalog = useCatalogGallery({ ownerNetworkId, kind, searchText: appliedSearch, sort, choices });
  const { gallery } = catalog;

  function chooseBrand(key: string | null) {
    const brand = brands.find(each => each.key === key);
    setChoices({
      ...choices,
      sources: brand?.sourceIds ?? [],
      isOthersOnly: brand?.galleryOthersOnly ?? false,
    });
  }

  function applyFilters({ kind: chosenKind, ...chosen }: GalleryFilters) {
    setChoices({ ...chosen, isOthersOnly: false });
    if (chosenKind) onChangeKind(chosenKind);
    setIsFiltering(false);
  }

  return (
    <>
      <SearchField
        value={searchText}
        onChangeText={setSearchText}
        placeholder={SEARCH_HINTS[kind]}
        accessibilityLabel={`جستجوی ${kindLabel(kind)}`}
        busy={gallery.isFetching && !gallery.isFetchingNextPage}
        testID="input-catalog-search"
      />
      {brands.length > 0 && (
        <BrandStrip
          choices={brands}
          value={chosenBrandKey(brands, sources, isOthersOnly)}
          onChange={chooseBrand}
        />
      )}
      <View style={[styles.tools, { gap: space[2] }]}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ gap: space[2] }}
          style={styles.pills}
        >
          <FilterButton
            count={groups.length + sources.length + attributes.length + Number(isOthersOnly)}
            onPress={() => setIsFiltering(true)}
            testID="btn-catalog-filter"
          />
          <SortDropdown options={GALLERY_SORTS} value={sort} onChange={onChangeSort} testID="catalog-sort" />
        </ScrollView>
        <LayoutToggle layout={layout} onChange={setLayout} />
      </View>
      {!seller.canOrder && (
        <InlineMessage tone="warning" text={seller.cannotOrderReason} testID="catalog-cannot-order" />
      )}
      <CatalogBody
        // Another search starts at its own top, and without the last one's error.
        key={JSON.stringify(catalog.search)}
        kind={kind}
        gallery={gallery}
        ownerNetworkId={ownerNetworkId}
        canOrder={seller.canOrder}
        layout={layout}
        addedQtys={addedQtys}
        onInfo={setInfoItem}
        onAdd={setItemToAdd}
      />

      {isFiltering && (
        <GalleryFilterSheet
          testIDPrefix="catalog"
          categoryTree={catalog.categories}
          brands={catalog.facets?.brands ?? []}
          attributeGroups={catalog.facets?.attributes ?? []}
          value={{ groups, sources, attributes, kind }}
          onApply={applyFilters}
          onClose={() => setIsFiltering(false)}
        />
      )}
      {infoItem && (
        <ProductInfoSheet
          item={infoItem}
          kind={kind}
          ownerNetworkId={ownerNetworkId}
          onClose={() => setInfoItem(null)}
          onAdd={() => setItemToAdd(infoItem)}
        />
      )}
      {itemToAdd && (
        <AddToBasketSheet
          kind={kind}
          ownerNetworkId={ownerNetworkId}
          storeName={storeName}
          item={itemToAdd}
          onClose={() => setItemToAdd(null)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'center' },
  // Narrow phones have no room for both pills beside the layouts.
  pills: { flex: 1 },
});
