/*
 * Wraps the reads of the transfer service in React Query hooks. Each key is built with the current
 * shop's id, and each query function hands its abort signal on to the service. No query here
 * retries by itself, so a failure reaches the screen at once. Two hooks combine queries:
 * `useTransferRow` searches the two lists, and `useWarehouseProducts` needs the fiscal year before
 * it can ask for stock.
 */
import { useQuery } from '@tanstack/react-query';

import { lasting } from '@/core/server/queryClient';
import { allOf } from '@/core/server/read';
import { fetchWarehouses } from '@/core/server/warehouses';
import { useShopId } from '@/core/session/useShopId';

import { transferKeys } from './keys';
import type { TransferStatus } from './records';
import { locateTransfer } from './rules';
import {
  fetchDefaultFiscalYearId,
  fetchRequisitionStateHistory,
  fetchTransferItems,
  fetchTransfers,
  fetchTransfersInProgress,
  fetchWarehouseProducts,
} from './service';

const WAREHOUSES_FRESH_MS = 300_000;

export function useTransferList(status: TransferStatus) {
  // The key and the request both take this flag instead of the status, so they have to be derived
  // from it together.
  const isDraft = status === 'draft';
  return useQuery({
    queryKey: transferKeys.list(useShopId(), isDraft),
    queryFn: ({ signal }) => fetchTransfers(isDraft, signal),
    retry: false,
  });
}

/** The server has no call for a single transfer, so this looks in both lists. */
export function useTransferRow(id: string) {
  // These are the same queries as those of the list screens, so a list that is already cached
  // serves here too.
  const drafts = useTransferList('draft');
  const issued = useTransferList('final');
  return { found: locateTransfer(id, drafts.data, issued.data), lists: allOf({ drafts, issued }) };
}

export function useTransferItems(id: string) {
  return useQuery({
    queryKey: transferKeys.items(useShopId(), id),
    queryFn: ({ signal }) => fetchTransferItems(id, signal),
    retry: false,
  });
}

export function useWarehouses() {
  return useQuery({
    queryKey: transferKeys.warehouses(useShopId()),
    queryFn: ({ signal }) => fetchWarehouses(signal),
    ...lasting(WAREHOUSES_FRESH_MS),
    retry: false,
  });
}

/** The warehouses from which this user may request a transfer. */
export function useSourceWarehouses() {
  return useQuery({
    queryKey: transferKeys.sourceWarehouses(useShopId()),
    queryFn: ({ signal }) => fetchWarehouses(signal, { CheckUser: true, ForTransferRequest: true }),
    ...lasting(WAREHOUSES_FRESH_MS),
    retry: false,
  });
}

/** A warehouse's stock in the default fiscal year. Each component that mounts reads it again. */
export function useWarehouseProducts(warehouseId: string) {
  const shopId = useShopId();
  const year = useQuery({
    queryKey: transferKeys.fiscalYear(shopId),
    queryFn: ({ signal }) => fetchDefaultFiscalYearId(signal),
    // Read only once in a session: no change makes it stale.
    staleTime: 'static',
    gcTime: Infinity,
    retry: false,
  });
  // An empty id stands for both "still loading" (undefined) and "no default year" (null).
  // `noFiscalYear` below therefore tests `year.data` itself.
  const fiscalYearId = year.data ?? '';
  // A disabled query stays pending in React Query. Without this flag in `isPending`, a screen with
  // no warehouse chosen would seem to load forever.
  const isKnown = warehouseId !== '' && fiscalYearId !== '';
  const stock = useQuery({
    queryKey: transferKeys.products(shopId, warehouseId, fiscalYearId),
    queryFn: ({ signal }) => fetchWarehouseProducts(warehouseId, fiscalYearId, signal),
    enabled: isKnown,
    staleTime: 0,
    retry: false,
  });

  // If the year failed, the stock query is disabled, so a retry has to read the year. Once that
  // succeeds, the new id enables the stock query without a further call.
  return {
    data: stock.data,
    isPending: year.isPending || (isKnown && stock.isPending),
    isError: year.isError || stock.isError,
    noFiscalYear: year.data === null,
    refetch: year.isError ? year.refetch : stock.refetch,
  };
}

export function useTransfersInProgress() {
  return useQuery({
    queryKey: transferKeys.inProgress(useShopId()),
    queryFn: ({ signal }) => fetchTransfersInProgress(signal),
    retry: false,
  });
}

/**
 * The id is that of a requisition, not of a transfer: a transfer has one for its sender and one
 * for its receiver.
 */
export function useRequisitionStateHistory(requisitionHeaderId: string) {
  return useQuery({
    queryKey: transferKeys.history(useShopId(), requisitionHeaderId),
    queryFn: ({ signal }) => fetchRequisitionStateHistory(requisitionHeaderId, signal),
    retry: false,
  });
}
