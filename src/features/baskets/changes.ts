import type { QueryKey } from '@tanstack/react-query';

import type { ItemKind } from '@/core/server/itemKinds';
import { type ShopId, useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useAwaitChanges, useChange, useSettleValues } from '@/patterns';

import { basketKeys } from './keys';
import {
  addBasket,
  deleteBaskets,
  deleteLine,
  fetchAllBasketLines,
  fetchBaskets,
  type NewBasket,
  sendBasket,
  updateBasketTitle,
} from './service';

/** What every change of a basket makes stale. */
export function basketReads(shop: ShopId): QueryKey[] {
  return ['list', 'lines', 'allLines'].map(read => [...basketKeys.all(shop), read]);
}

async function isGone(kind: ItemKind, orderHeaderId: string): Promise<boolean> {
  const drafts = await fetchBaskets(kind, 'draft');
  return drafts.every(draft => draft.orderHeaderId !== orderHeaderId);
}

export function useAddBasket(kind: ItemKind, failureText: string, handlers: ChangeHandlers<NewBasket>) {
  const shop = useShopId();
  return useChange(
    {
      key: [...basketKeys.all(shop), 'add', kind],
      title: 'ساخت سبد',
      failureText,
      send: addBasket,
      stale: basketReads(shop),
      // The server gives nothing to recognise a new basket by, except that it wasn't there before.
      noteBefore: async () => (await fetchBaskets(kind, 'draft')).map(draft => draft.orderHeaderId),
      async hasArrived({ input: earlier, before }, wanted) {
        if (!haveSameStart(earlier, wanted)) return false;
        const made = (await fetchBaskets(kind, 'draft')).find(
          ({ storeId, orderHeaderId }) =>
            storeId === wanted.ownerNetworkId && !before.includes(orderHeaderId),
        );
        const title = wanted.title?.trim() ?? '';
        if (made && title !== (made.title ?? '')) await updateBasketTitle(made.orderHeaderId, title);
        return made !== undefined;
      },
    },
    handlers,
  );
}

function haveSameStart(one: NewBasket, other: NewBasket): boolean {
  const fields = ['ownerNetworkId', 'defaultListHeaderId', 'requestedOwnerSourceId'] as const;
  return fields.every(field => (one[field] ?? null) === (other[field] ?? null));
}

export function useUpdateBasketTitle(orderHeaderId: string, handlers: ChangeHandlers<string>) {
  const shop = useShopId();
  return useChange(
    {
      key: [...basketKeys.edits(shop, orderHeaderId), 'title'],
      title: 'ذخیرهٔ عنوان سبد',
      failureText: 'عنوان سبد ذخیره نشد؛ دوباره تلاش کنید.',
      send: (title: string) => updateBasketTitle(orderHeaderId, title),
      stale: basketReads(shop),
    },
    handlers,
  );
}

export function useDeleteBasket(kind: ItemKind, orderHeaderId: string, handlers: ChangeHandlers<void>) {
  const shop = useShopId();
  return useChange(
    {
      key: [...basketKeys.edits(shop, orderHeaderId), 'delete'],
      title: 'حذف سبد',
      failureText: 'سبد حذف نشد؛ دوباره تلاش کنید.',
      send: () => deleteBaskets([orderHeaderId]),
      stale: basketReads(shop),
      hasArrived: () => isGone(kind, orderHeaderId),
    },
    handlers,
  );
}

/** One line of a basket at a time; the input is its id. */
export function useDeleteLine(orderHeaderId: string, handlers: ChangeHandlers<string>) {
  const shop = useShopId();
  return useChange(
    {
      key: [...basketKeys.edits(shop, orderHeaderId), 'deleteLine'],
      title: 'حذف ردیف سبد',
      failureText: 'تغییر ثبت نشد؛ دوباره تلاش کنید.',
      send: (orderDetailId: string) => deleteLine(orderHeaderId, orderDetailId),
      stale: basketReads(shop),
      async hasArrived(_, orderDetailId) {
        const { lines } = await fetchAllBasketLines(orderHeaderId);
        return lines.every(line => line.orderDetailId !== orderDetailId);
      },
    },
    handlers,
  );
}

/** The basket leaves as it shows: whatever of it is still on its way has to arrive first. */
export function useSendBasket(kind: ItemKind, orderHeaderId: string, handlers: ChangeHandlers<void>) {
  const shop = useShopId();
  const settleValues = useSettleValues(basketKeys.edits(shop, orderHeaderId));
  const awaitChanges = useAwaitChanges(basketKeys.edits(shop, orderHeaderId));
  return useChange(
    {
      key: [...basketKeys.all(shop), 'send', orderHeaderId],
      title: 'فرستادن سبد',
      failureText: 'سبد فرستاده نشد؛ دوباره تلاش کنید.',
      async send() {
        const arrivals = await Promise.all([settleValues(), awaitChanges()]);
        if (arrivals.includes(false)) throw new Error('An edit of the basket has not arrived');
        await sendBasket(orderHeaderId);
      },
      stale: basketReads(shop),
      hasArrived: () => isGone(kind, orderHeaderId),
    },
    handlers,
  );
}
