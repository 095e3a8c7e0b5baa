/*
 * Sends the credit requests and reduces their answers to what the app uses. Reads return lists,
 * while changes return nothing, so a caller that needs the new state must fetch again. Errors are
 * not caught here and reach the caller as rejected promises.
 */
import { api } from '@/core/server/api';
import { listOf } from '@/core/server/lists';
import { type DomainLookupItem, fetchLookup } from '@/core/server/lookups';

import type { AddCreditBody, UpdateCreditBody } from './form/rules';
import { CREDIT_TYPE_DOMAIN, type CreditRecord, type CustomerCredit } from './rules';

export async function fetchCreditCustomers(signal: AbortSignal): Promise<CustomerCredit[]> {
  const { data } = await api.buz.get('ownerNetworkCredit', { signal });
  return listOf(data);
}

export async function fetchCredits(ownerNetworkId: string, signal?: AbortSignal): Promise<CreditRecord[]> {
  const { data } = await api.fin.post('credit/list', { ownerNetworkId }, { signal });
  // `CreditRecord` promises an `ownerNetworkId`, so a record that comes without one gets the id
  // that was asked for. An id in the answer is kept.
  return listOf<CreditRecord>(data).map(credit => ({
    ...credit,
    ownerNetworkId: credit.ownerNetworkId ?? ownerNetworkId,
  }));
}

export function fetchCreditTypes(signal: AbortSignal): Promise<DomainLookupItem[]> {
  return fetchLookup({ domain: CREDIT_TYPE_DOMAIN, langId: null }, signal);
}

export async function addCredit(body: AddCreditBody): Promise<void> {
  await api.fin.post('credit', body);
}

export async function updateCredit(body: UpdateCreditBody): Promise<void> {
  await api.fin.put('credit', body);
}

export async function deleteCredit(creditId: string): Promise<void> {
  // The endpoint takes a list of ids, so the single id is wrapped in an array.
  await api.fin.post('credit/del', { creditIds: [creditId] });
}

export async function endCredit(creditId: string): Promise<void> {
  await api.fin.post('credit/end', { creditId });
}
