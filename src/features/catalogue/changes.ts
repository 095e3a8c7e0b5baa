/*
 * Provides the change that adds an item to the shop's favourites or removes it, as the boolean
 * passed to it says.
 */
import { useShopId } from '@/core/session/useShopId';
import { basketKeys } from '@/features/baskets/keys';
import { useChange } from '@/patterns';

import { addFavorite, removeFavorite } from './service';

/** The input tells whether the item should be a favourite. */
export function useToggleFavorite(marketSourceBaseItemId: string, ownerNetworkId: string) {
  const favorites = basketKeys.favorites(useShopId());
  // The key extends the favourites key by the item's id, so changes to two items have different
  // keys while `stale` names the whole list.
  return useChange(
    {
      key: [...favorites, marketSourceBaseItemId],
      title: 'تغییر منتخب‌ها',
      send: (isWanted: boolean) =>
        isWanted
          ? addFavorite(marketSourceBaseItemId, ownerNetworkId)
          : removeFavorite(marketSourceBaseItemId),
      stale: [favorites],
      doneText: () => null,
    },
    { failureAs: 'toast' },
  );
}
