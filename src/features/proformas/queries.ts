import { queryOptions, useQuery } from '@tanstack/react-query';

import { fetchProformaList } from './service';

export const PROFORMA_KEY = ['buyerProforma', 'list'] as const;

const proformaList = (isRejected: boolean) =>
  queryOptions({
    queryKey: [...PROFORMA_KEY, isRejected],
    queryFn: ({ signal }) => fetchProformaList(isRejected, signal),
  });

export function useProformaList(isRejected: boolean) {
  return useQuery(proformaList(isRejected));
}

/** The number of proformas that wait for the buyer. It shares a cache entry with the list under review. */
export function useProformaCount(enabled: boolean): number {
  const { data } = useQuery({
    ...proformaList(false),
    enabled,
    refetchOnWindowFocus: true,
    refetchOnReconnect: true,
  });
  return data?.length ?? 0;
}
