import { useQuery } from '@tanstack/react-query';

import { useAccess } from '@/core/session/useAccess';
import { useShopId } from '@/core/session/useShopId';

import { creditsKeys } from './keys';
import { type CreditPermissions, creditPermissions } from './rules';
import { fetchCreditCustomers, fetchCredits, fetchCreditTypes } from './service';

export function useCreditPermissions(): CreditPermissions {
  const { can } = useAccess();
  return creditPermissions(role => can({ anyRole: [role] }));
}

export function useCreditCustomers() {
  return useQuery({
    queryKey: creditsKeys.customers(useShopId()),
    queryFn: ({ signal }) => fetchCreditCustomers(signal),
  });
}

export function useCustomerCredits(ownerNetworkId: string, enabled: boolean) {
  return useQuery({
    queryKey: creditsKeys.credits(useShopId(), ownerNetworkId),
    queryFn: ({ signal }) => fetchCredits(ownerNetworkId, signal),
    enabled: enabled && !!ownerNetworkId,
  });
}

export function useCreditTypes() {
  return useQuery({
    queryKey: creditsKeys.types,
    queryFn: ({ signal }) => fetchCreditTypes(signal),
    staleTime: 1_800_000,
  });
}
