/*
 * Holds the cache keys and the reading hooks for personnel data, built on React Query. The screens
 * read the paged list, one employee or the rows of a sub-record, and the select fields read their
 * choices through `usePersonnelOptions`. The changes use the same keys to replace or refresh what
 * these hooks have cached, so a key has to be built here and not by hand.
 */
import { type QueryKey, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { fetchBanks } from '@/core/server/lookups';
import { lasting } from '@/core/server/queryClient';
import { choicesState } from '@/patterns';

import { nextStartRow, type SearchColumn } from './rules';
import {
  fetchActiveOffices,
  fetchCities,
  fetchEmployeeDomains,
  fetchFlatList,
  fetchPersonnel,
  fetchPersonnelPage,
  fetchSubRecordRows,
  type FieldOption,
  type FlatListName,
} from './service';

/**
 * React Query matches keys by their beginning. Invalidating `lists` therefore reaches the `list`
 * key of each column and search, but not `one` or `sub`.
 */
export const personnelKeys = {
  all: ['hr', 'personnel'] as const,
  lists: ['hr', 'personnel', 'list'] as const,
  list: (column: SearchColumn, search: string) => ['hr', 'personnel', 'list', column, search] as const,
  one: (id: string) => ['hr', 'personnel', 'one', id] as const,
  sub: (endpoint: string, employeeId: string) => ['hr', 'personnel', 'sub', endpoint, employeeId] as const,
  domains: ['hr', 'domains'] as const,
  flat: (name: FlatListName) => ['hr', 'flat', name] as const,
  offices: ['hr', 'offices'] as const,
  cities: ['hr', 'cities'] as const,
  banks: ['hr', 'banks'] as const,
};

export function usePersonnelList(column: SearchColumn, search: string) {
  return useInfiniteQuery({
    queryKey: personnelKeys.list(column, search),
    // `pageParam` is a row number, not a page number: 0 first, then what `nextStartRow` returns,
    // such as 20 and 40. Undefined from there ends the paging.
    queryFn: ({ pageParam, signal }) => fetchPersonnelPage({ column, search, startRow: pageParam }, signal),
    initialPageParam: 0,
    getNextPageParam: nextStartRow,
  });
}

/** Sends no request for an empty id. */
export function usePersonnel(id: string) {
  return useQuery({
    queryKey: personnelKeys.one(id),
    queryFn: async ({ signal }) => {
      const employee = await fetchPersonnel(id, signal);
      // An empty answer counts as an error, so that the cache keeps the earlier one.
      if (!employee) throw new Error('The answer holds no employee');
      return employee;
    },
    enabled: id !== '',
  });
}

/**
 * Unlike `usePersonnel`, this has no `enabled` condition, so the caller needs a saved employee's
 * id before it mounts.
 */
export function useSubRecordRows(endpoint: string, employeeId: string) {
  return useQuery({
    queryKey: personnelKeys.sub(endpoint, employeeId),
    queryFn: ({ signal }) => fetchSubRecordRows(endpoint, employeeId, signal),
  });
}

interface OptionList {
  queryKey: QueryKey;
  read: (signal: AbortSignal) => Promise<FieldOption[]>;
  staleTime?: number;
}

function flatList(name: FlatListName): OptionList {
  return { queryKey: personnelKeys.flat(name), read: signal => fetchFlatList(name, signal) };
}

const OPTION_LISTS: Partial<Record<string, OptionList>> = {
  city: { queryKey: personnelKeys.cities, read: fetchCities },
  bank: { queryKey: personnelKeys.banks, read: fetchBanks },
  office: { queryKey: personnelKeys.offices, read: fetchActiveOffices, staleTime: 60_000 },
  department: flatList('department'),
  job: flatList('job'),
  post: flatList('post'),
};

/** All other sources are lookup domains, which come in one answer. */
const DOMAINS: OptionList = { queryKey: personnelKeys.domains, read: fetchEmployeeDomains };

/** The choices of a select field. `source` is the field's `options`. */
export function usePersonnelOptions(source: string) {
  // "job" finds its own list here. "Gender" has no entry, so it falls back to `DOMAINS`, and all
  // such fields share one cached answer.
  const list = OPTION_LISTS[source] ?? DOMAINS;
  const read = useQuery({
    queryKey: list.queryKey,
    queryFn: ({ signal }) => list.read(signal),
    ...lasting(list.staleTime ?? 300_000),
  });
  const options = read.data ?? [];
  const { loading, failed } = choicesState(read);
  // The domains' answer mixes the entries of all domains, so "Gender" keeps just those whose
  // `domain` is "Gender". A source that matches no domain gives an empty list, not an error.
  return {
    loading,
    failed,
    options: list === DOMAINS ? options.filter(({ domain }) => domain === source) : options,
  };
}
