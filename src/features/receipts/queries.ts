/*
 * Wraps the receipt fetchers in React Query hooks, so that components get cached reads that can be
 * cancelled. Each cache key contains the shop, which keeps the answers of one shop from being
 * shown in another. Single reads return the plain query result, while the instrument lists run
 * side by side and are merged into one read.
 */
import { useQueries, useQuery, type UseQueryResult } from '@tanstack/react-query';

import { lasting } from '@/core/server/queryClient';
import type { Read } from '@/core/server/read';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { INCOMING_INSTRUMENTS, type InstrumentList, receiptPicturesOf } from './instruments';
import {
  fetchAccountNames,
  fetchCashNames,
  fetchInstrumentList,
  fetchPaymentHistory,
  fetchReceipt,
  fetchReceiptAttachments,
} from './service';

/**
 * The fixed start lets a shorter key match a whole group: ofShop(s, 'row', 'r1') gives
 * ['receipts', s, 'row', 'r1'], and ofShop(s) is the prefix of all reads of shop s.
 */
const ofShop = (shop: ShopId, ...parts: string[]) => ['receipts', shop, ...parts] as const;

const receiptsKeys = {
  row: (shop: ShopId, receiptId: string) => ofShop(shop, 'row', receiptId),
  instruments: (shop: ShopId, receiptId: string, kind: string) =>
    ofShop(shop, 'instruments', receiptId, kind),
  payments: (shop: ShopId, orderId: string, gradeId: string) => ofShop(shop, 'payments', orderId, gradeId),
  attachments: (shop: ShopId, receiptId: string) => ofShop(shop, 'attachments', receiptId),
  accounts: (shop: ShopId) => ofShop(shop, 'accounts'),
  cashBoxes: (shop: ShopId) => ofShop(shop, 'cash-boxes'),
};

/**
 * An answer stays fresh for 60,000 ms. With retry off, a failure reaches the screen at once
 * instead of after React Query's default retries.
 */
const READ = { staleTime: 60_000, retry: false } as const;
const NAMES = { ...lasting(300_000), retry: false } as const;

export function useReceipt(receiptId: string) {
  return useQuery({
    ...READ,
    queryKey: receiptsKeys.row(useShopId(), receiptId),
    queryFn: ({ signal }) => fetchReceipt(receiptId, signal),
  });
}

export function useReceiptInstruments(receiptId: string): Read<InstrumentList[]> {
  const shop = useShopId();
  return useQueries({
    queries: INCOMING_INSTRUMENTS.map(kind => ({
      ...READ,
      queryKey: receiptsKeys.instruments(shop, receiptId, kind.key),
      queryFn: ({ signal }: { signal: AbortSignal }) => fetchInstrumentList(kind, receiptId, signal),
    })),
    combine: allOrNothing,
  });
}

/** Fails if one kind fails: two of the three kinds would look like the whole receipt. */
function allOrNothing(reads: UseQueryResult<InstrumentList>[]): Read<InstrumentList[]> {
  // The error is the first one in the order of the kinds. A flag is set as soon as one read has
  // it, and a refetch repeats all reads, including those that succeeded.
  return {
    data: reads.every(read => read.isSuccess) ? reads.map(({ data }) => data) : undefined,
    error: reads.find(({ error }) => error)?.error ?? null,
    errorUpdateCount: reads.reduce((count, read) => count + read.errorUpdateCount, 0),
    isFetching: reads.some(({ isFetching }) => isFetching),
    isPaused: reads.some(({ isPaused }) => isPaused),
    isStale: reads.some(({ isStale }) => isStale),
    refetch: options => Promise.all(reads.map(read => read.refetch(options))),
  };
}

/**
 * The cache keeps the raw attachments, and select derives the pictures from them for the
 * component.
 */
export function useReceiptPictures(receiptId: string) {
  return useQuery({
    ...READ,
    queryKey: receiptsKeys.attachments(useShopId(), receiptId),
    queryFn: ({ signal }) => fetchReceiptAttachments(receiptId, signal),
    select: receiptPicturesOf,
  });
}

/**
 * The query stays idle while one of the ids is empty, so a receipt without an order sends no
 * request.
 */
export function usePaymentHistory(orderHeaderId: string, shopGradeId: string) {
  return useQuery({
    ...READ,
    queryKey: receiptsKeys.payments(useShopId(), orderHeaderId, shopGradeId),
    queryFn: ({ signal }) => fetchPaymentHistory(orderHeaderId, shopGradeId, signal),
    enabled: orderHeaderId !== '' && shopGradeId !== '',
  });
}

/**
 * Loading ends for a list that fails too; its names are then undefined, so readers must cope with
 * a missing map.
 */
export function useReceiptNames() {
  const shop = useShopId();
  const accounts = useQuery({
    ...NAMES,
    queryKey: receiptsKeys.accounts(shop),
    queryFn: ({ signal }) => fetchAccountNames(signal),
  });
  const cashBoxes = useQuery({
    ...NAMES,
    queryKey: receiptsKeys.cashBoxes(shop),
    queryFn: ({ signal }) => fetchCashNames(signal),
  });
  return {
    accounts: accounts.data,
    cashBoxes: cashBoxes.data,
    isLoading: accounts.isLoading || cashBoxes.isLoading,
  };
}
