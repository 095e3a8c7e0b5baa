import { api } from './api';
import { listOf } from './lists';
import type { Sparse } from './records';

/** A supplier. */
export type OwnerSource = { ownerSourceId: string } & Sparse<{
  ownerSourceName: string;
  nickName: string;
  detailCode: number | string;
}>;

/** The suppliers that a seller lets the buyer choose from. */
export async function fetchSelectableSources(
  ownerNetworkId: string,
  signal: AbortSignal,
): Promise<OwnerSource[]> {
  const { data } = await api.buz.get('ownerSource/buyerSelectable', { params: { ownerNetworkId }, signal });
  return listOf(data);
}
