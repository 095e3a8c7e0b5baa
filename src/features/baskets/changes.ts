/*
 * Defines the changes of a basket as hooks around useChange: making, renaming, deleting and
 * sending it, and deleting its lines. Each names the reads it makes stale, and most can ask the
 * server through hasArrived whether a change took effect. Edits of one basket share the key prefix
 * basketKeys.edits, which useSettleBasket uses to wait for them. Sending depends on that wait, so
 * a new kind of edit needs the same prefix.
 */
import type { QueryKey } from '@tanstack/react-query';

import { ApiError } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import type { ItemKind } from '@/core/server/itemKinds';
import { type ShopId, useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange, useSettleEdits } from '@/patterns';

import { basketKeys } from './keys';
import type { BasketRow, OrderLine } from './rules';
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

/** The reads that every change of a basket makes stale. */
export function basketReads(shop: ShopId): QueryKey[] {
  // These are key prefixes. TanStack Query matches by prefix unless told otherwise, so one entry
  // can stand for reads of the same name with further parameters.
  return ['list', 'lines', 'allLines'].map(read => [...basketKeys.all(shop), read]);
}

/** If a draft is gone, the list doesn't tell whether it was sent or deleted, or by whom. */
async function hasLeftDrafts(kind: ItemKind, orderHeaderId: string): Promise<false> {
  // The server may list a returned basket only among the rejected ones.
  const drafts = await Promise.all([fetchBaskets(kind, 'draft'), fetchBaskets(kind, 'rejected')]);
  // Still being listed proves that the basket was neither sent nor deleted, so the change has not
  // arrived.
  if (drafts.flat().some(draft => draft.orderHeaderId === orderHeaderId)) return false;
  // Throws instead of returning true, because a missing basket doesn't prove that this very change
  // succeeded.
  throw new ApiError('business', 'این سبد دیگر پیش درخواست نیست؛ فرستاده یا حذف شده است.');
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
      // Remembers the ids of the drafts before sending, so that hasArrived can tell a new basket
      // from an older one with the same seller and title.
      noteBefore: async () => (await fetchBaskets(kind, 'draft')).map(draft => draft.orderHeaderId),
      // If the drafts were a and b and now are a, b and c, only c can count, and only if its
      // seller and trimmed title match. A missing title is compared as an empty one.
      hasArrived: async ({ ownerNetworkId, title = '' }, before) =>
        (await fetchBaskets(kind, 'draft')).some(
          draft =>
            !before.includes(draft.orderHeaderId) &&
            draft.storeId === ownerNetworkId &&
            (draft.title ?? '') === title.trim(),
        ),
    },
    handlers,
  );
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
      // Uses the trimmed title, so that outer spaces typed by the user don't get into the
      // corrected record.
      corrects: title => correction<BasketRow>({ orderHeaderId }, { title: title.trim() }),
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
      // Null takes the place of new field values, since the record is gone after the change.
      corrects: () => correction<BasketRow>({ orderHeaderId }, null),
      hasArrived: () => hasLeftDrafts(kind, orderHeaderId),
    },
    handlers,
  );
}

/** Deletes one line at a time. The input is the line's id. */
export function useDeleteLine(orderHeaderId: string) {
  const shop = useShopId();
  return useChange({
    key: [...basketKeys.edits(shop, orderHeaderId), 'deleteLine'],
    title: 'حذف ردیف سبد',
    failureText: 'تغییر ثبت نشد؛ دوباره تلاش کنید.',
    send: (orderDetailId: string) => deleteLine(orderHeaderId, orderDetailId),
    stale: basketReads(shop),
    corrects: orderDetailId => correction<OrderLine>({ orderDetailId }, null),
    isDoneOnAnswer: true,
    thingOf: orderDetailId => orderDetailId,
    // Reads all lines of the basket, not just one page, as a line missing from a single page could
    // still exist. An empty basket counts as arrived, because every is true for an empty list.
    async hasArrived(orderDetailId) {
      const { lines } = await fetchAllBasketLines(orderHeaderId);
      return lines.every(line => line.orderDetailId !== orderDetailId);
    },
  });
}

/** The returned function waits for all edits of a basket. It returns false if one of them failed. */
export function useSettleBasket(orderHeaderId: string): () => Promise<boolean> {
  const shop = useShopId();
  // The second key is the prefix used by useAddCatalogItem. Its keys name the seller and the item
  // but no basket, so the basket's own prefix wouldn't find those changes.
  return useSettleEdits(basketKeys.edits(shop, orderHeaderId), basketKeys.items(shop));
}

export function useSendBasket(kind: ItemKind, orderHeaderId: string, handlers: ChangeHandlers<void>) {
  const shop = useShopId();
  const settle = useSettleBasket(orderHeaderId);
  return useChange(
    {
      key: [...basketKeys.all(shop), 'send', orderHeaderId],
      title: 'فرستادن سبد',
      failureText: 'سبد فرستاده نشد؛ دوباره تلاش کنید.',
      async send() {
        // Must come before sendBasket. If an edit has failed, the throw keeps the basket from
        // being sent without it.
        if (!(await settle())) throw new Error('An edit of the basket has not arrived');
        await sendBasket(orderHeaderId);
      },
      stale: basketReads(shop),
      corrects: () => correction<BasketRow>({ orderHeaderId }, null),
      hasArrived: () => hasLeftDrafts(kind, orderHeaderId),
    },
    handlers,
  );
}
