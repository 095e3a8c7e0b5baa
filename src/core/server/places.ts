import { useQuery } from '@tanstack/react-query';

import { api } from './api';
import { listOf } from './lists';
import { MISSING } from '../format/money';

/** A province or a city, ready for a select field. */
export interface PlaceChoice {
  value: string;
  label: string;
}

export interface GradeChoice extends PlaceChoice {
  /** The grade's title, which a customer's record carries beside the id. */
  grade: string | null;
}

interface PlaceEntry {
  id?: string | null;
  meaning?: string | null;
}

interface GradeEntry {
  shopGradeId?: string | null;
  name?: string | null;
  grade?: string | null;
}

const PROVINCES_FRESH_MS = 30 * 60_000;
const CHOICES_FRESH_MS = 30_000;
/** No form is open most of the time, and the cache would drop an unused list while it is still fresh. */
const KEPT_MS = 3_600_000;

async function fetchPlaces(path: string, signal: AbortSignal): Promise<PlaceChoice[]> {
  const { data } = await api.public.get(path, { signal });
  return listOf<PlaceEntry>(data).flatMap(({ id, meaning }) =>
    id ? { value: id, label: meaning || MISSING } : [],
  );
}

async function fetchShopGrades(signal: AbortSignal): Promise<GradeChoice[]> {
  const { data } = await api.root.get('shopGrade/list', { signal });
  return listOf<GradeEntry>(data).flatMap(({ shopGradeId, name, grade }) =>
    shopGradeId ? { value: shopGradeId, label: name || MISSING, grade: grade ?? name ?? null } : [],
  );
}

export function useProvinces(freshMs = PROVINCES_FRESH_MS) {
  return useQuery({
    queryKey: ['places', 'provinces'],
    queryFn: ({ signal }) => fetchPlaces('provinceList', signal),
    staleTime: freshMs,
    gcTime: KEPT_MS,
  });
}

export function useCities(provinceId: string | null, freshMs = CHOICES_FRESH_MS) {
  return useQuery({
    queryKey: ['places', 'cities', provinceId],
    queryFn: ({ signal }) => fetchPlaces(`cityList/${encodeURIComponent(provinceId ?? '')}`, signal),
    staleTime: freshMs,
    gcTime: KEPT_MS,
    enabled: !!provinceId,
  });
}

export function useShopGrades(freshMs = CHOICES_FRESH_MS) {
  return useQuery({
    queryKey: ['places', 'shopGrades'],
    queryFn: ({ signal }) => fetchShopGrades(signal),
    staleTime: freshMs,
    gcTime: KEPT_MS,
  });
}
