import {
  type InfiniteData,
  type QueryClient,
  useInfiniteQuery,
  useMutation,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';

import { useSession } from '@/core/SessionProvider';

import { nextPageOf, type PriceViewPage, type PriceViewQuery, priceViewRequest } from './priceView';
import { patchedRow, type PricingPatch } from './pricing/rules';
import type { ProductKind, ProductRow } from './rules';
import {
  fetchItemSales,
  fetchPriceLog,
  fetchPriceViewItem,
  fetchPriceViewPage,
  fetchShowPriceOptions,
  fetchWarehouseStock,
  updatePricing,
} from './service';

type Shop = string | undefined;

export const productsKeys = {
  all: ['products'] as const,
  lists: (shop: Shop) => ['products', 'list', shop] as const,
  list: (shop: Shop, { kind, search, sort, filters }: PriceViewQuery) =>
    ['products', 'list', shop, kind, search, sort, filters] as const,
  items: (shop: Shop) => ['products', 'item', shop] as const,
  item: (shop: Shop, kind: ProductKind, itemNumber: string) =>
    ['products', 'item', shop, kind, itemNumber] as const,
  warehouses: (shop: Shop, itemNumber: string) => ['products', 'warehouses', shop, itemNumber] as const,
  showPriceOptions: ['products', 'showPriceOptions'] as const,
  priceLog: (shop: Shop, itemNumber: string) => ['products', 'priceLog', shop, itemNumber] as const,
  sales: (shop: Shop, kind: ProductKind, itemNumber: string) =>
    ['products', 'sales', shop, kind, itemNumber] as const,
};

/** A read that fails says so at once, also without network. */
const READ = { staleTime: 30_000, retry: false, networkMode: 'always' } as const;

export function useShopId(): Shop {
  return useSession().profile?.shopId;
}

export function useProductList(query: PriceViewQuery) {
  return useInfiniteQuery({
    ...READ,
    queryKey: productsKeys.list(useShopId(), query),
    queryFn: ({ pageParam, signal }) => fetchPriceViewPage(priceViewRequest(query, pageParam), signal),
    initialPageParam: 1,
    getNextPageParam: (lastPage, pages) => nextPageOf(lastPage, pages.length),
  });
}

export function useProductItem(kind: ProductKind, itemNumber: string) {
  return useQuery({
    ...READ,
    queryKey: productsKeys.item(useShopId(), kind, itemNumber),
    queryFn: ({ signal }) => fetchPriceViewItem(kind, itemNumber, signal),
  });
}

export function useWarehouseStock(itemNumber: string) {
  return useQuery({
    ...READ,
    queryKey: productsKeys.warehouses(useShopId(), itemNumber),
    queryFn: ({ signal }) => fetchWarehouseStock(itemNumber, signal),
  });
}

export function useItemSales(itemNumber: string, kind: ProductKind) {
  return useQuery({
    ...READ,
    staleTime: 60_000,
    queryKey: productsKeys.sales(useShopId(), kind, itemNumber),
    queryFn: ({ signal }) => fetchItemSales(itemNumber, kind, signal),
  });
}

/** The policies are the platform's own, the same for every business. */
export function useShowPriceOptions() {
  return useQuery({
    ...READ,
    staleTime: Infinity,
    queryKey: productsKeys.showPriceOptions,
    queryFn: ({ signal }) => fetchShowPriceOptions(signal),
  });
}

export function usePriceLog(itemNumber: string) {
  return useQuery({
    ...READ,
    queryKey: productsKeys.priceLog(useShopId(), itemNumber),
    queryFn: ({ signal }) => fetchPriceLog(itemNumber, signal),
  });
}

export function useUpdatePricing() {
  const queryClient = useQueryClient();
  const shop = useShopId();
  return useMutation({
    mutationFn: updatePricing,
    onSuccess: (_answer, patch) => {
      keepPatched(queryClient, shop, patch);
      // Not waited for: whoever saves may leave at once.
      void queryClient.invalidateQueries({ queryKey: productsKeys.all });
    },
  });
}

/** Until they are read again, the rows held of a saved item already show what the save has made of it. */
function keepPatched(queryClient: QueryClient, shop: Shop, patch: PricingPatch): void {
  const patched = (row: ProductRow) =>
    row.itemNumber === patch.ownerMarketSourceBaseItemId ? patchedRow(row, patch) : row;

  queryClient.setQueriesData<ProductRow | null>(
    { queryKey: productsKeys.items(shop) },
    row => row && patched(row),
  );
  queryClient.setQueriesData<InfiniteData<PriceViewPage>>(
    { queryKey: productsKeys.lists(shop) },
    data => data && { ...data, pages: data.pages.map(page => ({ ...page, list: page.list.map(patched) })) },
  );
}
