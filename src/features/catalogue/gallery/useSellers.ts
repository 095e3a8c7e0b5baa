/*
 * Works out which seller the buyer is looking at by joining two reads. The stores give the options
 * and the name; the brand entries give the brands and whether the buyer may order. The result is
 * derived again on each render, and only the buyer's own choice is state.
 */
import { useState } from 'react';

import { useStores } from '@/features/baskets/queries';
import { type Choice, choiceOf } from '@/patterns';

import { useCatalogBrands } from '../queries';
import { type BrandChoice, brandChoicesOf } from '../rules';

export interface CatalogSeller {
  ownerNetworkId: string;
  storeName: string;
  canOrder: boolean;
  cannotOrderReason: string;
  brands: BrandChoice[];
}

interface Sellers {
  stores: ReturnType<typeof useStores>;
  options: Choice[];
  seller: CatalogSeller | null;
  choose: (ownerNetworkId: string) => void;
}

/** If the shop has only one seller, it is chosen automatically. */
export function useSellers(): Sellers {
  const [chosenId, choose] = useState<string | null>(null);
  const stores = useStores(true);
  const { data: brandEntries = [] } = useCatalogBrands();

  const options = (stores.data ?? []).map(store =>
    choiceOf(store.ownerNetworkId, store.masterOwnerBusinessName),
  );
  // With two or more stores this is null, so `seller` stays null until the buyer chooses.
  const onlyId = options.length === 1 ? options[0].value : null;
  const ownerNetworkId = chosenId ?? onlyId;
  if (!ownerNetworkId) return { stores, options, seller: null, choose };

  const entry = brandEntries.find(each => each.ownerNetworkId === ownerNetworkId);
  // While no brand entry matches, for example before the entries arrive, ordering counts as
  // allowed and there are no brands.
  const seller = {
    ownerNetworkId,
    storeName: options.find(({ value }) => value === ownerNetworkId)?.label ?? '',
    canOrder: entry?.canOrder ?? true,
    cannotOrderReason: entry?.cannotOrderReason || 'خرید از این فروشنده ممکن نیست.',
    brands: entry ? brandChoicesOf(entry) : [],
  };
  return { stores, options, seller, choose };
}
