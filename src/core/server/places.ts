import { useQuery } from '@tanstack/react-query';

import { MISSING } from '../format/money';
import { api } from './api';
import { listOf } from './lists';
import { lasting } from './queryClient';
import { textOf } from './records';

/** A province or a city as an option of a select field. */
interface PlaceChoice {
  value: string;
  label: string;
}

interface GradeChoice extends PlaceChoice {
  /** The grade's title. A customer's record contains it, too, beside the id. */
  grade: string | null;
}

type Entry = Record<string, unknown>;

const PROVINCES_FRESH_MS = 30 * 60_000;
const CHOICES_FRESH_MS = 30_000;
/** Forms with these lists are rarely open, and the cache would drop an unused list while it is still fresh. */
const KEPT_MS = 3_600_000;

/** The services use different names for the same field. This takes the first one that isn't empty. */
function firstText(entry: Entry, ...names: string[]): string {
  return names.map(name => textOf(entry[name])).find(Boolean) ?? '';
}

export async function fetchPlaces(
  kind: 'province' | 'city',
  signal: AbortSignal,
  path = `${kind}List`,
): Promise<PlaceChoice[]> {
  const { data } = await api.public.get(path, { signal });
  return listOf<Entry>(data)
    .map(entry => ({
      value: firstText(entry, `${kind}Id`, 'id'),
      label: firstText(entry, `${kind}Name`, 'name', 'meaning') || MISSING,
    }))
    .filter(({ value }) => value !== '');
}

export async function fetchShopGrades(signal: AbortSignal): Promise<GradeChoice[]> {
  const { data } = await api.root.get('shopGrade/list', { signal });
  return listOf<Entry>(data)
    .map(entry => ({
      value: firstText(entry, 'shopGradeId'),
      label: firstText(entry, 'shopGrade', 'shopGradeName', 'name') || MISSING,
      grade: firstText(entry, 'shopGrade', 'grade', 'name') || null,
    }))
    .filter(({ value }) => value !== '');
}

export function useProvinces(freshMs = PROVINCES_FRESH_MS) {
  return useQuery({
    queryKey: ['places', 'provinces'],
    queryFn: ({ signal }) => fetchPlaces('province', signal),
    ...lasting(freshMs),
    gcTime: KEPT_MS,
  });
}

export function useCities(provinceId: string | null, freshMs = CHOICES_FRESH_MS) {
  return useQuery({
    queryKey: ['places', 'cities', provinceId],
    queryFn: ({ signal }) => fetchPlaces('city', signal, `cityList/${encodeURIComponent(provinceId ?? '')}`),
    ...lasting(freshMs),
    gcTime: KEPT_MS,
    enabled: !!provinceId,
  });
}

export function useShopGrades(freshMs = CHOICES_FRESH_MS) {
  return useQuery({
    queryKey: ['places', 'shopGrades'],
    queryFn: ({ signal }) => fetchShopGrades(signal),
    ...lasting(freshMs),
    gcTime: KEPT_MS,
  });
}
