/*
 * Builds the arrays under which basket data is cached and edits are grouped. They run from general
 * to specific, so a shorter key can stand for all keys that begin with it. A changed order or word
 * therefore changes which entries are refreshed together.
 */
import type { ItemKind } from '@/core/server/itemKinds';
import type { ShopId } from '@/core/session/useShopId';
import type { GallerySearch } from '@/features/catalogue/rules';

import { type BasketView, EMPTY_LINE_QUERY, type LineQuery } from './rules';

/** The cache keys of baskets, their sellers and the catalogue. */
export const basketKeys = {
  // The common start of the keys that contain the shop. `info` and `groups` have no shop in them,
  // so this prefix doesn't reach them.
  all: (shop: ShopId) => ['basket', shop] as const,
  list: (shop: ShopId, kind: ItemKind, view: BasketView) => ['basket', shop, 'list', kind, view] as const,
  // The query comes last, so the part up to `orderHeaderId` covers the lines under every filter
  // and sort order. `useDebouncedQty` builds that same prefix as its `source`.
  lines: (shop: ShopId, orderHeaderId: string, query: LineQuery = EMPTY_LINE_QUERY) =>
    ['basket', shop, 'lines', orderHeaderId, query] as const,
  // Has its own word, so the `lines` prefix doesn't include it.
  allLines: (shop: ShopId, orderHeaderId: string) => ['basket', shop, 'allLines', orderHeaderId] as const,
  /** For all edits of a basket. Sending the basket waits for them, and for those of `items`. */
  edits: (shop: ShopId, orderHeaderId: string) => ['basket', shop, 'edit', orderHeaderId] as const,
  /** For items that the catalogue adds to baskets. */
  items: (shop: ShopId) => ['basket', shop, 'item'] as const,
  favorites: (shop: ShopId) => ['basket', shop, 'favorites'] as const,
  quick: (shop: ShopId, ownerNetworkId: string, kind: ItemKind, text: string) =>
    ['basket', shop, 'quick', ownerNetworkId, kind, text] as const,
  info: (part: string, id: string) => ['basket', 'info', part, id] as const,
  stores: (shop: ShopId) => ['basket', shop, 'stores'] as const,
  catalogBrands: (shop: ShopId) => ['basket', shop, 'catalogBrands'] as const,
  lists: (shop: ShopId, ownerNetworkId: string) => ['basket', shop, 'lists', ownerNetworkId] as const,
  sources: (shop: ShopId, ownerNetworkId: string) => ['basket', shop, 'sources', ownerNetworkId] as const,
  warehouses: (shop: ShopId) => ['basket', shop, 'warehouses'] as const,
  groups: (id: string, kind: ItemKind) => ['basket', 'groups', id, kind] as const,
  // The whole search is part of the key, so a change to any filter gives a separate entry.
  gallery: (shop: ShopId, search: GallerySearch) => ['basket', shop, 'gallery', search] as const,
};
