import { queryOptions, useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';

import { fetchProformaList } from './service';

export const PROFORMA_KEY = ['buyerProforma', 'list'] as const;

const proformaList = (isRejected: boolean) =>
  queryOptions({
    queryKey: [...PROFORMA_KEY, isRejected],
    queryFn: ({ signal }) => fetchProformaList(isRejected, signal),
  });

/** Tabs stay mounted behind each other: a list that has grown old is read again when its screen comes back into view. */
export function useProformaList(isRejected: boolean) {
  const isInView = useIsFocused();
  return useQuery({ ...proformaList(isRejected), subscribed: isInView });
}

/** How many proformas wait for the buyer; read from the same entry as the list under review. */
export function useProformaCount(enabled: boolean): number {
  const { data } = useQuery({ ...proformaList(false), enabled });
  return data?.length ?? 0;
}
