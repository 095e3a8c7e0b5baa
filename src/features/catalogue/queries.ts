/*
 * React Query hooks that read catalogue data through the service functions and cache it under keys
 * from basketKeys. The brands, the gallery and the favourites have the shop id in their keys, so a
 * change of shop reads them anew; product groups are keyed by their group id and kind alone. The
 * query functions pass on the abort signal, so an abandoned request can be cancelled.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import type { ItemKind } from '@/core/server/itemKinds';
import { PAGING } from '@/core/server/pages';
import { lasting } from '@/core/server/queryClient';
import { useShopId } from '@/core/session/useShopId';
import { basketKeys } from '@/features/baskets/keys';

import type { GallerySearch } from './rules';
import { fetchCatalogBrands, fetchFavoriteIds, fetchProductGroups, searchGallery } from './service';

const MINUTE_MS = 60_000;

/** The brands of all sellers, and whether the shop may order from each seller. */
export function useCatalogBrands(enabled = true) {
  return useQuery({
    queryKey: basketKeys.catalogBrands(useShopId()),
    queryFn: ({ signal }) => fetchCatalogBrands(signal),
    ...lasting(5 * MINUTE_MS),
    enabled,
  });
}

export function useProductGroups(groupId: string | null, kind: ItemKind) {
  // A null id becomes '' so that the key and the request get a string; `enabled` then holds the
  // query back until there is an id.
  const id = groupId ?? '';
  return useQuery({
    queryKey: basketKeys.groups(id, kind),
    queryFn: ({ signal }) => fetchProductGroups(id, kind, signal),
    ...lasting(60 * MINUTE_MS),
    enabled: id !== '',
  });
}

export function useGallery(search: GallerySearch, enabled = true) {
  return useInfiniteQuery({
    queryKey: basketKeys.gallery(useShopId(), search),
    queryFn: ({ pageParam, signal }) => searchGallery(search, pageParam, signal),
    ...PAGING,
    enabled,
  });
}

/** The market ids of the shop's favourites. */
export function useFavorites() {
  return useQuery({
    queryKey: basketKeys.favorites(useShopId()),
    queryFn: ({ signal }) => fetchFavoriteIds(signal),
    select: setOf,
  });
}

/**
 * Kept outside the hook so that it is the same function at every render; React Query then reruns
 * `select` only for new data.
 */
function setOf(ids: string[]): ReadonlySet<string> {
  return new Set(ids);
}
