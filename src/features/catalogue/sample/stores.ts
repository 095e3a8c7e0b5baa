import { customers, type SampleBusiness, secondSeller, seller } from '@/features/sampleBusiness/businesses';
import { goods, services } from '@/features/sampleBusiness/goods';

import { type StoreItem, tyreShopItems } from './tyreShop';

/** A seller as its buyers see it. */
export interface SampleStore {
  business: SampleBusiness;
  items: StoreItem[];
}

const partsStore: SampleStore = { business: seller, items: [...goods, ...services] };
const tyreStore: SampleStore = { business: secondSeller, items: tyreShopItems };

const itemsById = new Map(
  [partsStore, tyreStore].flatMap(({ items }) =>
    items.flatMap(item =>
      [item.marketSourceBaseItemId, item.baseItemId, item.ownerMarketSourceBaseItemId].map(
        (id): [string, StoreItem] => [id, item],
      ),
    ),
  ),
);

/** The first customer buys from both sellers, the others from the parts shop, and the parts shop from the tyre shop. */
export function storesOf(shopId: string): SampleStore[] {
  if (shopId === customers[0].shopId) return [partsStore, tyreStore];
  return shopId === seller.shopId ? [tyreStore] : [partsStore];
}

/** The seller with this id, if the shop buys from it. */
export function storeOf(shopId: string, ownerNetworkId: string | null): SampleStore | undefined {
  return storesOf(shopId).find(({ business }) => business.ownerNetworkId === ownerNetworkId);
}

/** Finds an item of any seller by any of its ids. */
export function storeItem(id: string): StoreItem | undefined {
  return itemsById.get(id);
}
