/*
 * Provides the queries for the pending invoices and for one invoice's header. Both pass on the
 * abort signal, so a request can be cancelled when its result is no longer needed.
 */
import { useQuery } from '@tanstack/react-query';

import type { ItemKind } from '@/core/server/itemKinds';
import { useShopId } from '@/core/session/useShopId';

import { saleKeys } from './keys';
import { fetchInvoiceHeader, fetchPendingInvoices } from './service';

export function usePendingInvoices(kind: ItemKind) {
  // The shop is in the key though the fetch doesn't take it, so each shop's list is cached apart.
  return useQuery({
    queryKey: saleKeys.pending(useShopId(), kind),
    queryFn: ({ signal }) => fetchPendingInvoices(kind, signal),
  });
}

export function useInvoiceHeader(orderHeaderId: string) {
  return useQuery({
    queryKey: saleKeys.header(orderHeaderId),
    queryFn: ({ signal }) => fetchInvoiceHeader(orderHeaderId, signal),
    enabled: orderHeaderId !== '',
  });
}
