import { useSession } from '@/core/SessionProvider';
import type { GallerySearch } from '@/features/catalogue/rules';

import { type BasketView, EMPTY_LINE_QUERY, type ItemKind, type LineQuery } from './rules';

type Shop = string | null;

/** Where baskets, their sellers and the catalogue lie in the cache. */
export const basketKeys = {
  all: (shop: Shop) => ['basket', shop] as const,
  list: (shop: Shop, kind: ItemKind, view: BasketView) => ['basket', shop, 'list', kind, view] as const,
  lines: (shop: Shop, orderHeaderId: string, query: LineQuery = EMPTY_LINE_QUERY) =>
    ['basket', shop, 'lines', orderHeaderId, query] as const,
  allLines: (shop: Shop, orderHeaderId: string) => ['basket', shop, 'allLines', orderHeaderId] as const,
  favorites: (shop: Shop) => ['basket', shop, 'favorites'] as const,
  quick: (shop: Shop, ownerNetworkId: string, kind: ItemKind, text: string) =>
    ['basket', shop, 'quick', ownerNetworkId, kind, text] as const,
  info: (part: string, id: string) => ['basket', 'info', part, id] as const,
  stores: (shop: Shop) => ['basket', shop, 'stores'] as const,
  catalogBrands: (shop: Shop) => ['basket', shop, 'catalogBrands'] as const,
  lists: (shop: Shop, ownerNetworkId: string) => ['basket', shop, 'lists', ownerNetworkId] as const,
  sources: (shop: Shop, ownerNetworkId: string) => ['basket', shop, 'sources', ownerNetworkId] as const,
  warehouses: (shop: Shop) => ['basket', shop, 'warehouses'] as const,
  groups: (id: string, kind: ItemKind) => ['basket', 'groups', id, kind] as const,
  gallery: (shop: Shop, search: GallerySearch) => ['basket', shop, 'gallery', search] as const,
};

/** The shop in whose name the user works; another shop reads afresh. */
export function useShopId(): Shop {
  return useSession().profile?.shopId || null;
}
