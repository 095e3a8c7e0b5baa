import { useSession } from './SessionProvider';

export type ShopId = string | null;

/** The business in whose name the user works. It is part of the cache's keys, so that another one reads afresh. */
export function useShopId(): ShopId {
  return useSession().profile?.shopId || null;
}
