import { api } from './api';
import { arrayOf } from './lists';
import { textOf } from './records';

/** One entry of a list that the server keeps by the name of its domain. */
export interface DomainLookupItem {
  id: string;
  meaning: string;
}

/** Some domains are asked with `langId: null`, others without the field. */
export async function fetchLookup(
  request: { domain: string; langId?: null },
  signal: AbortSignal,
): Promise<DomainLookupItem[]> {
  const { data } = await api.public.post<unknown>('listByDomain', request, { signal });
  return arrayOf<Partial<DomainLookupItem>>(data)
    .map(({ id, meaning }) => ({ id: textOf(id), meaning: textOf(meaning) }))
    .filter(({ id }) => id !== '');
}
