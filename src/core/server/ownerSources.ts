import { api } from './api';
import { listOf } from './lists';
import type { Sparse } from './records';

/** A supplier. */
export type OwnerSource = { ownerSourceId: string } & Sparse<{
  ownerSourceName: string;
  nickName: string;
  detailCode: number | string;
}>;

/** A seller's suppliers from whom the buyer may ask to be served. */
export async function fetchSelectableSources(
  ownerNetworkId: string,
  signal: AbortSignal,
): Promise<OwnerSource[]> {
  const { data } = await api.buz.get('ownerSource/buyerSelectable', { params: { ownerNetworkId }, signal });
  return listOf(data);
}
