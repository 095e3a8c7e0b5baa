import { hashKey } from '@tanstack/react-query';

import { digitsOnly } from '@/core/format/digits';
import { nextStartRowOf, type RowPage } from '@/core/server/rowPages';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, type Doubt, useChange } from '@/patterns';

import { buildAddBuyerBody, buildUpdateBuyerBody, type ChosenNames, type UpdateBuyerBody } from './bodies';
import { type Buyer, BUYER_TAB_TYPE, type BuyerForm, type BuyerTab } from './rules';
import { partnerKeys } from '../queries';
import { addBuyer, deleteBuyer, fetchBuyers, updateBuyer } from '../service';

const SEARCH_PAGE = 200;

interface NewBuyer {
  form: BuyerForm;
  names: ChosenNames;
  /** Tells a form that was corrected from one that was opened for a further customer. */
  formId: string;
}

export function useAddBuyer(tab: BuyerTab, handlers: ChangeHandlers<NewBuyer>) {
  return useChange<NewBuyer, void, number>(
    {
      key: ['partners', 'addBuyer', tab],
      title: 'ذخیرهٔ مشتری',
      send: ({ form, names }) => addBuyer(buildAddBuyerBody(form, BUYER_TAB_TYPE[tab], names)),
      stale: [partnerKeys.all(useShopId())],
      noteBefore: () => countBuyers(tab),
      hasArrived: (doubt, input) => hasBuyerArrived(tab, doubt, input),
    },
    handlers,
  );
}

async function hasBuyerArrived(
  tab: BuyerTab,
  { input: lost, before }: Doubt<NewBuyer, number>,
  input: NewBuyer,
) {
  const identity = tab === 'private' ? 'nationalCode' : 'nationalId';
  const marks = ['mobileNumber', identity] as const;
  const sharesWithLost = (other: Partial<Buyer>) => (mark: (typeof marks)[number]) =>
    digitsOnly(other[mark] ?? '') === digitsOnly(lost.form[mark]);
  const isKept = sharesWithLost(input.form);
  // In a further form the mobile alone proves nothing: one person may answer for two companies.
  const isSameCustomer = isKept(identity) || (input.formId === lost.formId && isKept('mobileNumber'));

  // Unless the register has grown, a customer with these numbers is one that was there all along.
  if (!isSameCustomer || (await countBuyers(tab)) <= before) return false;
  const arrived = await findBuyer(tab, row => marks.every(sharesWithLost(row)));
  if (arrived && hashKey([lost]) !== hashKey([input])) {
    await updateBuyer(buildUpdateBuyerBody(input.form, arrived, input.names));
  }
  return !!arrived;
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
