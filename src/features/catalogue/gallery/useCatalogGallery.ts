import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';

import { useGallery } from '../queries';
import { type CategoryNode, type GalleryFacets, type GallerySort, topMostCategories } from '../rules';

/** By what the buyer has narrowed the catalogue. */
export interface CatalogChoices {
  groups: string[];
  sources: string[];
  attributes: string[];
  /** Only the brands that have no card of their own. */
  isOthersOnly: boolean;
}

export const NO_CHOICES: CatalogChoices = { groups: [], sources: [], attributes: [], isOthersOnly: false };

interface CatalogQuery {
  ownerNetworkId: string;
  kind: ItemKind;
  searchText: string;
  sort: GallerySort;
  choices: CatalogChoices;
}

/** One seller's items, with what they can be narrowed by. */
export function useCatalogGallery({ ownerNetworkId, kind, searchText, sort, choices }: CatalogQuery) {
  const [facets, setFacets] = useState<GalleryFacets | null>(null);
  const [categories, setCategories] = useState<CategoryNode[]>([]);

  const search = {
    kind,
    ownerNetworkId,
    warehouseId: null,
    searchText,
    sort,
    groupIds: topMostCategories(categories, new Set(choices.groups)),
    sourceIds: choices.sources,
    attributes: choices.attributes,
    sellerItemsOnly: true,
    galleryOthersOnly: choices.isOthersOnly,
  };
  const gallery = useGallery(search);

  // Brands and attributes follow the latest answer. The first categories stay: a later answer has only those that the
  // search has left.
  const latest = gallery.data?.pages[0].facets;
  if (latest && latest !== facets) {
    setFacets(latest);
    if (categories.length === 0) setCategories(latest.categories);
  }

  return { search, gallery, categories, facets };
}
