import { type InfiniteData, useQueryClient } from '@tanstack/react-query';

import { correction } from '@/core/server/cachedRecords';
import { agrees } from '@/core/server/records';
import { nextStartRowOf, type RowPage } from '@/core/server/rowPages';
import { useShopId } from '@/core/session/useShopId';
import { beforeSending, type ChangeHandlers, useChange } from '@/patterns';

import { partnerKeys } from '../queries';
import { addBuyer, deleteBuyer, fetchBuyers, updateBuyer } from '../service';
import { buildAddBuyerBody, buildUpdateBuyerBody } from './bodies';
import {
  type Buyer,
  BUYER_TAB_TYPE,
  type BuyerForm,
  buyerFormOf,
  buyerKeyOf,
  type BuyerTab,
  emptyBuyerForm,
} from './rules';

const SEARCH_PAGE = 200;

type BuyerEdits = Partial<BuyerForm>;

/** With a `row`, saves the edited fields of that customer. Without it, adds a customer from the whole form. */
export function useSaveBuyer(
  tab: BuyerTab,
  row: Buyer | undefined,
  handlers: ChangeHandlers<BuyerEdits, Partial<Buyer>>,
) {
  const shop = useShopId();
  const queryClient = useQueryClient();

  /** A long register has many pages, so the customer is first looked for at its place in the cached list. */
  async function fetchLatest(shown: Buyer) {
    const register = queryClient.getQueryData<InfiniteData<RowPage<Buyer>>>(partnerKeys.buyers(shop, tab));
    const listed = register?.pages.flatMap(({ rows }) => rows) ?? [];
    const place = Math.max(listed.findIndex(isSameAs(shown)), 0);
    const { rows } = await fetchBuyers(tab, place, place + 1);
    return rows.find(isSameAs(shown)) ?? (await findBuyer(tab, isSameAs(shown))) ?? shown;
  }

  return useChange<BuyerEdits, Partial<Buyer>, number>(
    {
      ...(row ? editing(row, fetchLatest) : adding(tab)),
      key: ['partners', 'saveBuyer', tab, row && buyerKeyOf(row)],
      title: 'ذخیرهٔ مشتری',
      stale: [partnerKeys.all(shop)],
    },
    handlers,
  );
}

function adding(tab: BuyerTab) {
  const bodyOf = (edits: BuyerEdits) =>
    buildAddBuyerBody({ ...emptyBuyerForm(), ...edits }, BUYER_TAB_TYPE[tab]);
  return {
    async send(edits: BuyerEdits) {
      const body = bodyOf(edits);
      await addBuyer(body);
      return body;
    },
    noteBefore: () => countBuyers(tab),
    // If the register hasn't grown, a customer with these values was already there before.
    hasArrived: async (lost: BuyerEdits, before: number) =>
      (await countBuyers(tab)) > before && findBuyer(tab, row => agrees(row, bodyOf(lost))),
  };
}

function editing(shown: Buyer, fetchLatest: (shown: Buyer) => Promise<Buyer>) {
  const { shopId, userId } = shown;
  return {
    async send(edits: BuyerEdits) {
      // The whole record is sent, so it has to include what a colleague has saved meanwhile.
      const latest = await beforeSending(fetchLatest(shown));
      const body = buildUpdateBuyerBody({ ...buyerFormOf(latest), ...edits }, latest);
      await updateBuyer(body);
      return body;
    },
    corrects: (_: BuyerEdits, saved: Partial<Buyer>) => correction<Buyer>({ shopId, userId }, saved),
    isDoneOnAnswer: true,
  };
}

export function useDeleteBuyer(tab: BuyerTab, row: Buyer, handlers: ChangeHandlers<void>) {
  const { shopId, userId } = row;
  return useChange(
    {
      key: ['partners', 'deleteBuyer', shopId, userId],
      title: 'حذف مشتری',
      send: () => deleteBuyer(shopId, userId),
      corrects: () => correction<Buyer>({ shopId, userId }, null),
      stale: [partnerKeys.all(useShopId())],
      isDoneOnAnswer: true,
      hasArrived: async () => !(await findBuyer(tab, isSameAs(row))),
      failureText: 'حذف انجام نشد؛ دوباره تلاش کنید.',
    },
    handlers,
  );
}

function isSameAs(buyer: Buyer) {
  return (row: Buyer) => buyerKeyOf(row) === buyerKeyOf(buyer);
}

async function countBuyers(tab: BuyerTab): Promise<number> {
  return (await fetchBuyers(tab, 0, 1)).totalRows;
}

/** The server can't search the register, so its pages are read until the customer is found. */
async function findBuyer(tab: BuyerTab, isWanted: (row: Buyer) => boolean): Promise<Buyer | undefined> {
  const pages: RowPage<Buyer>[] = [];
  let startRow: number | undefined = 0;
  while (startRow !== undefined) {
    const page = await fetchBuyers(tab, startRow, startRow + SEARCH_PAGE);
    const found = page.rows.find(isWanted);
    if (found) return found;
    pages.push(page);
    startRow = nextStartRowOf(page, pages);
  }
  return undefined;
}
