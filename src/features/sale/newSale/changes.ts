import { hashKey } from '@tanstack/react-query';

import { normalizeMobile } from '@/core/format/mobile';
import type { ItemKind } from '@/core/server/itemKinds';
import { type ChangeHandlers, useChange } from '@/patterns';

import {
  type BuyerRegistration,
  findWalkInMatches,
  type NewBuyerBody,
  type NewInvoiceBody,
} from '../buyers/rules';
import {
  createBuyer,
  createInvoice,
  fetchBuyerWarehouses,
  searchBuyers,
  searchBuyersByMobile,
} from '../buyers/service';
import { saleKeys } from '../keys';
import { fetchInvoiceHeader, fetchPendingInvoices } from '../service';

/** Only the last step of a new sale says that it is done. */
const silent = () => null;

/** Changes nothing, but is the first step of a change: a double tap must not get past it twice. */
export function useWalkInCheck() {
  return useChange({
    key: ['sale', 'walkInCheck'],
    title: 'بررسی شماره موبایل',
    send: async (mobile: string) => findWalkInMatches(mobile, await searchBuyersByMobile(mobile.trim())),
    doneText: silent,
  });
}

export function useCreateBuyer() {
  return useChange({
    key: ['sale', 'createBuyer'],
    title: 'ثبت مشتری',
    send: createBuyer,
    stale: [saleKeys.buyerSearches],
    hasArrived: async (doubt, body) =>
      doubt.input.mobileNumber === body.mobileNumber && (await findRegistration(doubt.input)),
    doneText: silent,
  });
}

async function findRegistration({
  legalType,
  mobileNumber,
  shopName,
}: NewBuyerBody): Promise<BuyerRegistration | null> {
  const { list } = await searchBuyers(legalType, mobileNumber, 1);
  const shopNetworkId = list.find(
    buyer =>
      normalizeMobile(buyer.mobileNumber ?? '') === normalizeMobile(mobileNumber) &&
      buyer.shopName?.trim() === shopName.trim(),
  )?.shopNetworkId;
  if (!shopNetworkId) return null;
  return { shopNetworkId, warehouseId: (await fetchBuyerWarehouses(shopNetworkId)).at(0)?.warehouseId };
}

export function useCreateInvoice(kind: ItemKind, handlers: ChangeHandlers<NewInvoiceBody, string>) {
  return useChange(
    {
      key: ['sale', 'createInvoice', kind],
      title: 'ثبت فاکتور',
      send: createInvoice,
      stale: [saleKeys.pendingLists],
      // The list is only a precaution: a customer at the counter isn't sent away because it can't be read.
      noteBefore: async () =>
        (await fetchPendingInvoices(kind).catch(() => [])).map(({ orderHeaderId }) => orderHeaderId),
      hasArrived: async ({ input, before }, body) =>
        hashKey([input]) === hashKey([body]) && (await findInvoice(kind, body, before)),
    },
    handlers,
  );
}

/** A new invoice for this buyer that is still empty; colleagues open theirs in the same list. */
async function findInvoice(kind: ItemKind, body: NewInvoiceBody, knownIds: string[]): Promise<string | null> {
  for (const { orderHeaderId, itemCount } of await fetchPendingInvoices(kind)) {
    if (itemCount || knownIds.includes(orderHeaderId)) continue;
    const { ownerNetworkId, tel } = await fetchInvoiceHeader(orderHeaderId);
    if (body.ownerNetworkId ? ownerNetworkId === body.ownerNetworkId : tel === body.tel) return orderHeaderId;
  }
  return null;
}
