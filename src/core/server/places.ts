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

const PLACES_FRESH_MS = 30 * 60_000;

async function fetchPlaces(path: string, signal: AbortSignal): Promise<PlaceChoice[]> {
  const { data } = await api.public.get(path, { signal });
  return listOf<PlaceEntry>(data).flatMap(({ id, meaning }) =>
    id ? { value: id, label: meaning || MISSING } : [],
  );
}

async function fetchShopGrades(signal: AbortSignal): Promise<GradeChoice[]> {
  const { data } = await api.root.get('shopGrade/list', { signal });
  return listOf<GradeEntry>(data).flatMap(({ shopGradeId, name, grade }) =>
    shopGradeId ? { value: shopGradeId, label: name || MISSING, grade: grade ?? null } : [],
  );
}

export function useProvinces(enabled = true) {
  return useQuery({
    queryKey: ['places', 'provinces'],
    queryFn: ({ signal }) => fetchPlaces('provinceList', signal),
    staleTime: PLACES_FRESH_MS,
    enabled,
  });
}

export function useCities(provinceId: string | null) {
  return useQuery({
    queryKey: ['places', 'cities', provinceId],
    queryFn: ({ signal }) => fetchPlaces(`cityList/${encodeURIComponent(provinceId ?? '')}`, signal),
    staleTime: PLACES_FRESH_MS,
    enabled: !!provinceId,
  });
}

export function useShopGrades(enabled = true) {
  return useQuery({
    queryKey: ['places', 'shopGrades'],
    queryFn: ({ signal }) => fetchShopGrades(signal),
    enabled,
  });
}
