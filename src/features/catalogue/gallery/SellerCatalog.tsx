/*
 * Puts together the catalogue of one seller: search, brand strip, filters, sort, layout switch,
 * item list and the sheets that open from them. The search text and the choices feed
 * useCatalogGallery, which returns the gallery along with the categories and facets that the
 * filter sheet offers. The brand strip and the filter sheet write to the same choices, so each
 * shows what the other has set. Kind and sort belong to the parent and are changed through its
 * callbacks.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { FilterButton, InlineMessage, SearchField, SortDropdown } from '@/design';
import { AddToBasketSheet } from '@/features/baskets/AddToBasketSheet';
import { FilterSlot, Row, SheetSlot, useSearch } from '@/patterns';

import { ProductInfoSheet } from '../ProductInfoSheet';
import { chosenBrandKey, GALLERY_SORTS, type GalleryItem, type GallerySort } from '../rules';
import { BrandStrip } from './BrandStrip';
import { useCatalogLayout } from './catalogLayout';
import { CatalogList } from './CatalogList';
import { type GalleryFilters, GalleryFilterSheet } from './GalleryFilterSheet';
import { LayoutToggle } from './LayoutToggle';
import { choiceCount, NO_CHOICES, useCatalogGallery } from './useCatalogGallery';
import type { CatalogSeller } from './useSellers';

/**
 * Delay in milliseconds that is handed to the search hook.
 */
const TYPING_PAUSE_MS = 300;
/**
 * Typed as a Record over ItemKind, so a new kind doesn't compile until it has a hint here.
 */
const SEARCH_HINTS: Record<ItemKind, string> = {
  goods: 'جستجوی کالا بر اساس نام، کد یا برند',
  service: 'جستجوی خدمت بر اساس نام یا کد',
};

/**
 * State inside the component is tied to one seller. The screen gives it a key per seller, so a
 * change of seller starts with an empty search and no choices.
 */
interface SellerCatalogProps {
  seller: CatalogSeller;
  kind: ItemKind;
  onChangeKind: (kind: ItemKind) => void;
  sort: GallerySort;
  onChangeSort: (sort: GallerySort) => void;
  addedQtys: ReadonlyMap<string, number> | null;
}

export function SellerCatalog({
  seller,
  kind,
  onChangeKind,
  sort,
  onChangeSort,
  addedQtys,
}: SellerCatalogProps) {
  const [layout, setLayout] = useCatalogLayout();
  // The field is bound to search.text, while only search.applied goes into the query.
  const search = useSearch({ delayMs: TYPING_PAUSE_MS, waitsWhenCleared: true });
  const [choices, setChoices] = useState(NO_CHOICES);
  const [isFiltering, setIsFiltering] = useState(false);
  // The open sheet is given by its item; null means closed.
  const [infoItem, setInfoItem] = useState<GalleryItem | null>(null);
  // Kept apart from infoItem, because onAdd in the information sheet sets this one without
  // clearing the other.
  const [itemToAdd, setItemToAdd] = useState<GalleryItem | null>(null);

  const { ownerNetworkId, storeName, brands } = seller;
  const { groups, sources, attributes, isOthersOnly } = choices;
  const catalog = useCatalogGallery({ ownerNetworkId, kind, searchText: search.applied, sort, choices });
  // The search field counts as busy during a fetch of this gallery, but not while a further page
  // is loading at the end of the list.
  const { gallery } = catalog;

  // A brand replaces the sources that were picked in the filter sheet but keeps the chosen
  // categories and attributes. With key null no brand is found, so sources becomes empty and
  // isOthersOnly false, which clears the choice.
  function chooseBrand(key: string | null) {
    const brand = brands.find(each => each.key === key);
    setChoices({
      ...choices,
      sources: brand?.sourceIds ?? [],
      isOthersOnly: brand?.galleryOthersOnly ?? false,
    });
  }

  // The kind is split off because the parent owns it; what remains is exactly the part that
  // belongs in choices.
  function applyFilters({ kind: chosenKind, ...chosen }: GalleryFilters) {
    // The sheet has no field for isOthersOnly, so applying it, or clearing it, always ends a
    // choice of that sort made in the brand strip.
    setChoices({ ...chosen, isOthersOnly: false });
    if (chosenKind) onChangeKind(chosenKind);
  }

  // The highlighted brand is worked out from the choices with chosenBrandKey and not stored, so it
  // follows changes made in the filter sheet too. When the seller can't take orders, the list
  // still shows and only a warning is added; the same canOrder flag disables the add buttons in
  // the items.
  return (
    <>
      <SearchField
        value={search.text}
        onChangeText={search.change}
        placeholder={SEARCH_HINTS[kind]}
        accessibilityLabel={`جستجوی ${ITEM_KINDS[kind].noun}`}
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
      <Row>
        <Row style={styles.pills}>
          <FilterButton
            count={choiceCount(choices)}
            onPress={() => setIsFiltering(true)}
            testID="btn-catalog-filter"
          />
          <SortDropdown options={GALLERY_SORTS} value={sort} onChange={onChangeSort} testID="catalog-sort" />
        </Row>
        <LayoutToggle layout={layout} onChange={setLayout} />
      </Row>
      {!seller.canOrder && (
        <InlineMessage tone="warning" text={seller.cannotOrderReason} testID="catalog-cannot-order" />
      )}
      <CatalogList
        // After a change of the search, the list starts at the top.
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

      <FilterSlot<GalleryFilters>
        isOpen={isFiltering}
        value={{ groups, sources, attributes, kind }}
        onApply={applyFilters}
        onClose={() => setIsFiltering(false)}
      >
        {sheet => (
          <GalleryFilterSheet
            {...sheet}
            testIDPrefix="catalog"
            categoryTree={catalog.categories}
            brands={catalog.facets?.brands ?? []}
            attributeGroups={catalog.facets?.attributes ?? []}
          />
        )}
      </FilterSlot>
      <SheetSlot sheet={infoItem}>
        {(item, visible) => (
          <ProductInfoSheet
            visible={visible}
            item={item}
            kind={kind}
            ownerNetworkId={ownerNetworkId}
            onClose={() => setInfoItem(null)}
            onAdd={() => setItemToAdd(item)}
          />
        )}
      </SheetSlot>
      <SheetSlot sheet={itemToAdd}>
        {(item, visible) => (
          <AddToBasketSheet
            visible={visible}
            kind={kind}
            ownerNetworkId={ownerNetworkId}
            storeName={storeName}
            item={item}
            onClose={() => setItemToAdd(null)}
          />
        )}
      </SheetSlot>
    </>
  );
}

/**
 * The pills take up the free width, which pushes the layout switch to the other end of the row.
 */
const styles = StyleSheet.create({
  pills: { flex: 1 },
});
