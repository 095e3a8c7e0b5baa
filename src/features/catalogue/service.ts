/*
 * Sends the catalogue's requests and turns the answers into the types of the rules module. Answers
 * go through list helpers and mappers, which fill gaps such as a missing title; a failed request
 * isn't caught here, so it rejects to the caller. For a gallery search, the filters become a query
 * string, and the page and its facets are read from one answer. Adding or removing a favourite
 * only sends the request, so the caller has to renew any list it has cached.
 */
import { MISSING } from '@/core/format/money';
import { api } from '@/core/server/api';
import { type ItemKind, itemTypeFor } from '@/core/server/itemKinds';
import { arrayOf, listOf } from '@/core/server/lists';
import { type Page, pageOf } from '@/core/server/pages';
import { type Sparse, textOf } from '@/core/server/records';

import {
  type AttributeGroup,
  type CatalogBrandEntry,
  type CategoryNode,
  type FacetValue,
  GALLERY_PAGE_SIZE,
  type GalleryFacets,
  type GalleryItem,
  type GalleryPage,
  type GallerySearch,
} from './rules';

interface GalleryAnswer extends Sparse<Page<GalleryItem>> {
  facets?: {
    categories?: CategoryNode[];
    brands?: { id: string; title?: string | null }[];
    /**
     * Only `values` becomes optional: the first half of the type keeps the id and the title
     * required.
     */
    attributes?: (Omit<AttributeGroup, 'values'> & Partial<AttributeGroup>)[];
  } | null;
}

interface ProductGroupRow {
  groupItemId: string;
  description?: string | null;
  itemType?: string | null;
  children?: ProductGroupRow[] | null;
}

export async function fetchCatalogBrands(signal?: AbortSignal): Promise<CatalogBrandEntry[]> {
  const { data } = await api.inv.get('items/catalog-brands', { signal });
  return arrayOf(data);
}

export async function searchGallery(
  search: GallerySearch,
  pageNumber: number,
  signal?: AbortSignal,
): Promise<GalleryPage> {
  const path = `items/search?${galleryQuery(search, pageNumber)}`;
  const { data } = await api.inv.get<GalleryAnswer | null>(path, { signal });
  // A small catalogue comes as a plain list, without pages.
  return { ...pageOf(data, pageNumber), facets: facetsOf(data?.facets) };
}

/** Each value of a list is sent as a parameter of its own, which the client's `params` can't express. */
function galleryQuery(search: GallerySearch, pageNumber: number): URLSearchParams {
  const searchText = search.searchText.trim();
  // Gives one name and value pair for a wanted flag and nothing otherwise, so a false flag is left
  // out and not sent as "false".
  const only = (isWanted: boolean, name: string): string[][] => (isWanted ? [[name, 'true']] : []);
  // The source ids a and b become sourceIds=a&sourceIds=b, and URLSearchParams encodes the values.
  // Facets are requested with page 1 only, so the filters of a search have to be read from its
  // first page.
  return new URLSearchParams([
    ...(searchText ? [['searchText', searchText]] : []),
    ...search.groupIds.map(id => ['groupIds', id]),
    ...search.sourceIds.map(id => ['sourceIds', id]),
    ...search.attributes.map(id => ['attributes', id]),
    ['sort', search.sort],
    ['itemType', itemTypeFor(search.kind)],
    ['ownerNetworkId', search.ownerNetworkId],
    ...only(search.sellerItemsOnly, 'sellerItemsOnly'),
    ...only(search.galleryOthersOnly, 'galleryOthersOnly'),
    ...(search.warehouseId ? [['warehouseId', search.warehouseId]] : []),
    ['pageNumber', String(pageNumber)],
    ['pageSize', String(GALLERY_PAGE_SIZE)],
    ['includeFacets', String(pageNumber === 1)],
  ]);
}

function facetsOf(facets: GalleryAnswer['facets']): GalleryFacets | null {
  // Null means that the answer had no facets at all, which differs from facets whose lists are
  // empty.
  if (!facets) return null;
  // An attribute group without values is dropped, because it would offer nothing to choose.
  return {
    categories: arrayOf(facets.categories).map(facetCategoryOf),
    brands: arrayOf(facets.brands).map(facetValueOf),
    attributes: arrayOf(facets.attributes)
      .map(group => ({ ...facetValueOf(group), values: arrayOf(group.values).map(facetValueOf) }))
      .filter(({ values }) => values.length > 0),
  };
}

function facetValueOf({ id, title }: { id: string; title?: string | null }): FacetValue {
  // With `||` instead of `??`, an empty title gets the placeholder too.
  return { id, title: textOf(title) || MISSING };
}

function facetCategoryOf(node: CategoryNode): CategoryNode {
  // The order of the spreads matters: the filled-in title has to come after the node's own, or it
  // would be overwritten. A leaf ends up with an empty `children` list.
  return { ...node, ...facetValueOf(node), children: arrayOf(node.children).map(facetCategoryOf) };
}

/** The shop's own product groups of one kind, as a tree. */
export async function fetchProductGroups(
  id: string,
  kind: ItemKind,
  signal?: AbortSignal,
): Promise<CategoryNode[]> {
  // The id is part of the path, so it is encoded; a slash in it would otherwise lead to another
  // address.
  const { data } = await api.root.get(`product/groups/${encodeURIComponent(id)}`, { signal });
  const rows = listOf<ProductGroupRow>(data);
  // A single group with a kind switches the filter on for the whole list. Groups without a kind
  // then match neither goods nor services.
  const tellsKinds = rows.some(({ itemType }) => itemType);
  // If no group tells its kind, all of them are goods.
  const isOfKind = ({ itemType }: ProductGroupRow) =>
    tellsKinds ? itemType === itemTypeFor(kind) : kind === 'goods';
  // Only the top level is filtered. Children come along with their parent, whatever their own
  // kind.
  return rows.filter(isOfKind).map(categoryOf);
}

/**
 * Only a null or absent description gets the placeholder here; an empty one stays empty, unlike a
 * facet's title.
 */
function categoryOf({ groupItemId, description, children }: ProductGroupRow): CategoryNode {
  return { id: groupItemId, title: description ?? MISSING, children: (children ?? []).map(categoryOf) };
}

export async function fetchFavoriteIds(signal?: AbortSignal): Promise<string[]> {
  const { data } = await api.sal.get('favoriteList', { signal });
  // `flatMap` drops the empty array, so a row without an id leaves no gap in the result.
  return listOf<{ marketSourceBaseItemId?: string | null }>(data).flatMap(
    ({ marketSourceBaseItemId }) => marketSourceBaseItemId || [],
  );
}

export async function addFavorite(marketSourceBaseItemId: string, ownerNetworkId: string): Promise<void> {
  // The null takes the place of the request body, because the options come third.
  await api.sal.post(`favoriteList/${encodeURIComponent(marketSourceBaseItemId)}`, null, {
    params: { ownerNetworkId },
  });
}

export async function removeFavorite(marketSourceBaseItemId: string): Promise<void> {
  await api.sal.delete(`favoriteList/${encodeURIComponent(marketSourceBaseItemId)}`);
}
