import { agrees } from '@/core/server/records';
import { nextStartRowOf, type RowPage } from '@/core/server/rowPages';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import type { AddBuyerBody, UpdateBuyerBody } from './bodies';
import type { Buyer, BuyerTab } from './rules';
import { partnerKeys } from '../queries';
import { addBuyer, deleteBuyer, fetchBuyers, updateBuyer } from '../service';

const SEARCH_PAGE = 200;

export function useAddBuyer(tab: BuyerTab, handlers: ChangeHandlers<AddBuyerBody>) {
  return useChange<AddBuyerBody, void, number>(
    {
      key: ['partners', 'addBuyer', tab],
      title: 'ذخیرهٔ مشتری',
      send: addBuyer,
      stale: [partnerKeys.all(useShopId())],
      noteBefore: () => countBuyers(tab),
      // Unless the register has grown, a customer with these values is one that was there all along.
      hasArrived: async (lost, before) =>
        (await countBuyers(tab)) > before && !!(await findBuyer(tab, row => agrees(row, lost))),
    },
    handlers,
  );
}

export function useUpdateBuyer(row: Buyer | undefined, handlers: ChangeHandlers<UpdateBuyerBody>) {
  return useChange(
    {
      key: ['partners', 'updateBuyer', row?.shopId, row?.userId],
      title: 'ذخیرهٔ مشتری',
      send: updateBuyer,
      stale: [partnerKeys.all(useShopId())],
    },
    handlers,
  );
}

export function useDeleteBuyer(tab: BuyerTab, { shopId, userId }: Buyer, handlers: ChangeHandlers<void>) {
  return useChange(
    {
      key: ['partners', 'deleteBuyer', shopId, userId],
      title: 'حذف مشتری',
      send: () => deleteBuyer(shopId, userId),
      stale: [partnerKeys.all(useShopId())],
      hasArrived: async () => !(await findBuyer(tab, row => row.shopId === shopId && row.userId === userId)),
      failureText: 'حذف انجام نشد؛ دوباره تلاش کنید.',
    },
    handlers,
  );
}

async function countBuyers(tab: BuyerTab): Promise<number> {
  return (await fetchBuyers(tab, 0, 1)).totalRows;
}

/** The register can't be searched on the server, so it is read until the row turns up. */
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
