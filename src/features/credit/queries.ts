/*
 * Wraps the credit requests in React Query hooks and defines the cache keys they share. The
 * customer and credit lists are kept per shop, while the credit types have one entry for all
 * shops.
 */
import { useQuery } from '@tanstack/react-query';

import { lasting } from '@/core/server/queryClient';
import { useAccess } from '@/core/session/useAccess';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { type CreditPermissions, creditPermissions } from './rules';
import { fetchCreditCustomers, fetchCredits, fetchCreditTypes } from './service';

/**
 * Keys match by prefix: invalidating `all(shopId)` reaches that shop's customers and each of its
 * credit lists. `types` lies outside that prefix, so it stays untouched.
 */
export const creditsKeys = {
  all: (shopId: ShopId) => ['credits', shopId] as const,
  customers: (shopId: ShopId) => [...creditsKeys.all(shopId), 'customers'] as const,
  credits: (shopId: ShopId, ownerNetworkId: string) =>
    [...creditsKeys.all(shopId), 'list', ownerNetworkId] as const,
  types: ['credits', 'types'] as const,
};

export function useCreditPermissions(): CreditPermissions {
  const { can } = useAccess();
  // Asks for one role at a time, so `creditPermissions` alone decides how the roles combine.
  return creditPermissions(role => can({ anyRole: [role] }));
}

export function useCreditCustomers() {
  return useQuery({
    queryKey: creditsKeys.customers(useShopId()),
    queryFn: ({ signal }) => fetchCreditCustomers(signal),
  });
}

/**
 * With `enabled` false or an empty id nothing is fetched automatically, and without cached data
 * `data` stays undefined.
 */
export function useCustomerCredits(ownerNetworkId: string, enabled: boolean) {
  return useQuery({
    queryKey: creditsKeys.credits(useShopId(), ownerNetworkId),
    // React Query aborts this signal when the query is cancelled, which lets the request stop too.
    queryFn: ({ signal }) => fetchCredits(ownerNetworkId, signal),
    enabled: enabled && !!ownerNetworkId,
  });
}

export function useCreditTypes() {
  return useQuery({
    queryKey: creditsKeys.types,
    queryFn: ({ signal }) => fetchCreditTypes(signal),
    ...lasting(1_800_000),
  });
}
