/*
 * Builds the query keys of the credits, where everything that belongs to a shop starts with the
 * key from all, while the types are shared by all shops.
 */
import type { ShopId } from '@/core/session/useShopId';

export const creditsKeys = {
  all: (shopId: ShopId) => ['credits', shopId] as const,
  customers: (shopId: ShopId) => [...creditsKeys.all(shopId), 'customers'] as const,
  credits: (shopId: ShopId, ownerNetworkId: string) =>
    [...creditsKeys.all(shopId), 'list', ownerNetworkId] as const,
  types: ['credits', 'types'] as const,
};
