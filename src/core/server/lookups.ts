import { api } from './api';
import { arrayOf, listOf } from './lists';
import { textOf } from './records';

/** One entry of a list that the server stores under the name of its domain. */
export interface DomainLookupItem {
  id: string;
  meaning: string;
}

/** Some domains need `langId: null` in the request; others have to be requested without it. */
export async function fetchLookup(
  request: { domain: string; langId?: null },
  signal: AbortSignal,
): Promise<DomainLookupItem[]> {
  const { data } = await api.public.post<unknown>('listByDomain', request, { signal });
  return arrayOf<Partial<DomainLookupItem>>(data)
    .map(({ id, meaning }) => ({ id: textOf(id), meaning: textOf(meaning) }))
    .filter(({ id }) => id !== '');
}

export async function fetchBanks(signal: AbortSignal): Promise<{ value: string; label: string }[]> {
  const { data } = await api.fin.get('bank/all', { signal });
  return listOf<Record<string, unknown>>(data).map(({ bankNameId, bankName }) => ({
    value: textOf(bankNameId),
    label: textOf(bankName),
  }));
}
