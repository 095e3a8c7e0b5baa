import { useSession } from './SessionProvider';

export type ShopId = string | null;

/** The business for which the user works. It is part of the cache keys, so another business has its own data. */
export function useShopId(): ShopId {
  return useSession().profile?.shopId || null;
}
