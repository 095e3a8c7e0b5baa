import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';

import { useGallery } from '../queries';
import { type CategoryNode, type GalleryFacets, type GallerySort, topMostCategories } from '../rules';

/** The filters that the buyer has chosen. */
export interface CatalogChoices {
  groups: string[];
  sources: string[];
  attributes: string[];
  /** Show only the brands that have no card of their own. */
  isOthersOnly: boolean;
}

export const NO_CHOICES: CatalogChoices = { groups: [], sources: [], attributes: [], isOthersOnly: false };

export function choiceCount({ groups, sources, attributes, isOthersOnly }: CatalogChoices): number {
  return groups.length + sources.length + attributes.length + Number(isOthersOnly);
}

interface CatalogQuery {
  ownerNetworkId: string;
  kind: ItemKind;
  searchText: string;
  sort: GallerySort;
  choices: CatalogChoices;
}

/** One seller's items, and the available filters. */
export function useCatalogGallery({ ownerNetworkId, kind, searchText, sort, choices }: CatalogQuery) {
  const [facets, setFacets] = useState<GalleryFacets | null>(null);
  const [categories, setCategories] = useState<CategoryNode[]>([]);
  const [hasAllCategories, setHasAllCategories] = useState(false);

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

  // Brands and attributes come from the latest answer. The categories come from an answer for the whole catalogue, once
  // there has been one: any other answer contains only those that the search and the filters have left.
  const latest = gallery.data?.pages[0].facets;
  if (latest && latest !== facets) {
    setFacets(latest);
    const isWhole = searchText === '' && choiceCount(choices) === 0;
    if (!hasAllCategories && (isWhole || categories.length === 0)) {
      setCategories(latest.categories);
      setHasAllCategories(isWhole && latest.categories.length > 0);
    }
  }

  return { search, gallery, categories, facets };
}
