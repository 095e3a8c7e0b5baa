import { foldKeyboards } from '@/core/format/digits';
import { normalizeMobile } from '@/core/format/mobile';
import type { ItemKind } from '@/core/server/itemKinds';
import { textOf } from '@/core/server/records';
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
import type { BuyerLovEntry, OrderHeader } from '../records';
import { fetchInvoiceHeader, fetchPendingInvoices } from '../service';

/** Only the last step of a new sale tells the user that it is done. */
const silent = () => null;

/** This only reads, but `useChange` keeps a double tap from starting the next step twice. */
export function useWalkInCheck(handlers: ChangeHandlers<string, BuyerLovEntry[]>) {
  return useChange(
    {
      key: ['sale', 'walkInCheck'],
      title: 'بررسی شماره موبایل',
      send: async (mobile: string) => findWalkInMatches(mobile, await searchBuyersByMobile(mobile.trim())),
      doneText: silent,
    },
    handlers,
  );
}

export function useCreateBuyer() {
  return useChange({
    key: ['sale', 'createBuyer'],
    title: 'ثبت مشتری',
    send: createBuyer,
    stale: [saleKeys.buyerSearches],
    noteBefore: async body => (await findNamesakes(body)).map(({ shopNetworkId }) => shopNetworkId),
    hasArrived: async (lost, knownIds): Promise<BuyerRegistration | null> => {
      const shopNetworkId = (await findNamesakes(lost)).find(
        buyer => !knownIds.includes(buyer.shopNetworkId),
      )?.shopNetworkId;
      if (!shopNetworkId) return null;
      return { shopNetworkId, warehouseId: (await fetchBuyerWarehouses(shopNetworkId)).at(0)?.warehouseId };
    },
    correction: 'برای ادامه، او را از فهرست مشتریان انتخاب کنید.',
    doneText: silent,
  });
}

/** The buyers who match a registration in all fields that the buyer lists have. */
async function findNamesakes(body: NewBuyerBody): Promise<BuyerLovEntry[]> {
  const { list } = await searchBuyers(body.legalType, body.mobileNumber, 1);
  return list.filter(
    buyer =>
      normalizeMobile(buyer.mobileNumber ?? '') === normalizeMobile(body.mobileNumber) &&
      (['shopName', 'firstName', 'lastName', 'tell', 'address'] as const).every(
        field => buyer[field] == null || isSameText(buyer[field], body[field]),
      ),
  );
}

export function useCreateInvoice(kind: ItemKind, handlers: ChangeHandlers<NewInvoiceBody, string>) {
  return useChange(
    {
      key: ['sale', 'createInvoice', kind],
      title: 'ثبت فاکتور',
      send: createInvoice,
      stale: [saleKeys.pendingLists],
      isDoneOnAnswer: true,
      noteBefore: async () => (await fetchPendingInvoices(kind)).map(({ orderHeaderId }) => orderHeaderId),
      hasArrived: async (lost, knownIds) => {
        for (const { orderHeaderId, itemCount } of await fetchPendingInvoices(kind)) {
          if (itemCount || knownIds.includes(orderHeaderId)) continue;
          if (isOpenedBy(lost, await fetchInvoiceHeader(orderHeaderId))) return orderHeaderId;
        }
        return null;
      },
    },
    handlers,
  );
}

/** Tells the lost invoice from a colleague's. The server sets a fixed buyer's name itself. */
function isOpenedBy(body: NewInvoiceBody, header: OrderHeader): boolean {
  return (
    (['ownerNetworkId', 'warehouseId', 'tel', 'address'] as const).every(field =>
      isSameText(header[field], body[field]),
    ) &&
    (!!body.ownerNetworkId || isSameText(header.fullName, body.fullName))
  );
}

/** The server may replace the Arabic letters of some keyboards with the Persian ones. */
function isSameText(one: unknown, other: unknown): boolean {
  return foldKeyboards(textOf(one)).trim() === foldKeyboards(textOf(other)).trim();
}
