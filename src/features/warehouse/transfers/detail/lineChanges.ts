/*
 * Holds the hooks that add an item to a transfer, change its quantity and delete it. The change
 * keys start with the same prefix for one transfer, which lets a deletion wait for quantities
 * still being saved. The server may accept less than was asked, so the hooks work with the
 * quantity that it reports or that is read back. After a change the same set of transfer and
 * requisition reads is named as stale.
 */
import { useQueryClient } from '@tanstack/react-query';

import { ApiError } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { type MessageProbe, NO_MESSAGE, unlessServerSpoke } from '@/core/server/messageProbe';
import { useShopId } from '@/core/session/useShopId';
import { showToast, type Tone } from '@/design';
import { type ChangeHandlers, useChange, useSavedValue, useSettleValues } from '@/patterns';

import type { ProbedHandlers } from '../changes';
import { transferKeys, TRANSFERS_AND_REQUISITIONS as stale } from '../keys';
import type { TransferItem } from '../records';
import { findLine, isItemAdded, lineKeyOf, validateTransferQty } from '../rules';
import { addTransferItem, deleteTransferItem, fetchTransferItems, updateTransferItem } from '../service';
import { cappedNoticeOf, countText, itemLabelOf } from '../texts';

const NOTHING_LEFT = 'برای این کالا موجودی قابل استفاده‌ای در انبار مبدأ باقی نمانده است.';

interface NewLine {
  productId: string;
  partNumber?: string | null;
  qty: number;
}

interface Addition extends MessageProbe {
  /** Null if the server added nothing, because the stock was reserved meanwhile. */
  addedQty: number | null;
}

/**
 * Turns the outcome of an addition into one message and its tone. The cases are tested in order:
 * nothing added, then a notice about the quantity, then plain success. Only the success text gives
 * way to null when the server has sent a message; the first two are reported regardless.
 */
function reportOf({ addedQty, hadMessage }: Addition, { qty }: NewLine): { text: string | null; tone: Tone } {
  if (addedQty === null) return { text: NOTHING_LEFT, tone: 'danger' };
  const notice = cappedNoticeOf(qty, addedQty);
  if (notice) return { text: notice, tone: 'warning' };
  return { text: hadMessage ? null : 'کالا به حواله افزوده شد.', tone: 'success' };
}

/**
 * Adds an item and learns the result from the transfer's items. Both the normal path and the check
 * after a lost answer go through readLine, so either one leaves freshly read items in the cache,
 * under the key that useTransferItemQty names as its source.
 */
export function useAddTransferItem(transferId: string, handlers: ChangeHandlers<NewLine, Addition>) {
  const queryClient = useQueryClient();
  const itemsKey = transferKeys.items(useShopId(), transferId);

  /** The server doesn't say how much it has added, so this looks in the transfer's items. */
  async function readLine({ productId, partNumber }: NewLine): Promise<TransferItem | undefined> {
    const items = await fetchTransferItems(transferId);
    queryClient.setQueryData(itemsKey, items);
    return findLine(items, productId, partNumber);
  }

  return useChange<NewLine, Addition>(
    {
      key: [...transferKeys.lineChanges(transferId), 'add'],
      title: 'افزودن کالا به حواله',
      // The items are read only after the addition has been answered, otherwise the new line could
      // be missing. If there is still no line, addedQty becomes null; the change counts as done,
      // but reportOf gives it the danger text.
      send: async next => {
        const { hadMessage } = await addTransferItem(transferId, next.productId, next.qty);
        return { hadMessage, addedQty: (await readLine(next))?.qty ?? null };
      },
      thingOf: ({ productId }) => productId,
      // Decides from the transfer's items whether a lost addition got through. No line means that
      // it didn't. With 5 asked and 5 found it did, and the result has addedQty 5 and no server
      // message. With 5 asked and 3 found neither answer is certain, so an error stating the 3 is
      // thrown.
      hasArrived: async lost => {
        const line = await readLine(lost);
        if (!line) return false;
        if (line.qty === lost.qty) return { ...NO_MESSAGE, addedQty: line.qty };
        // The server has lowered the quantity, or another user has added the item.
        throw new ApiError('business', `این کالا با تعداد ${countText(line.qty)} در حواله است.`);
      },
      correction: 'تعداد را در کالاهای حواله اصلاح کنید.',
      stale,
      // Text and tone both come from reportOf, so that they can't describe different outcomes.
      doneText: (addition, next) => reportOf(addition, next).text,
      doneTone: (addition, next) => reportOf(addition, next).tone,
    },
    handlers,
  );
}

/** Identifies a line in the cache. Without the second field, which the server may leave out, the first is enough. */
function idsOf({ ownerMarketSourceBaseItemId, senderRequisitionHeaderId }: TransferItem) {
  return {
    ownerMarketSourceBaseItemId,
    ...(senderRequisitionHeaderId !== undefined && { senderRequisitionHeaderId }),
  };
}

/** An item's quantity. If it is refused, here or by the server, only its own field is reset. */
export function useTransferItemQty(transferId: string, item: TransferItem) {
  const source = transferKeys.items(useShopId(), transferId);

  // Throws on an invalid quantity before any request is made. The accepted quantity is returned,
  // not the asked one: with 10 asked and 4 accepted the result is 4.
  async function save(asked: number): Promise<number> {
    const verdict = validateTransferQty(asked);
    if (verdict !== true) throw new ApiError('validation', verdict);

    const accepted = await updateTransferItem(transferId, item, asked);
    const notice = cappedNoticeOf(asked, accepted);
    showToast(notice ?? 'تعداد انتقال ثبت شد.', notice ? 'warning' : 'success');
    return accepted;
  }

  // The key ends in the line's own key, which keeps the saves of different lines apart. Its
  // beginning must remain transferKeys.lineChanges, because useDeleteTransferItem finds pending
  // quantities by that prefix.
  return useSavedValue<number>(
    {
      key: [...transferKeys.lineChanges(transferId), 'qty', lineKeyOf(item)],
      title: `تغییر تعداد ${itemLabelOf(item)}`,
      saved: item.qty,
      source,
      save,
      // Touches only the quantity of the line that idsOf identifies; its other fields aren't part
      // of the correction.
      corrects: qty => correction<TransferItem>(idsOf(item), { qty }),
      stale,
    },
    (message, error) =>
      showToast(message, error instanceof ApiError && error.kind === 'validation' ? 'warning' : 'danger'),
  );
}

export function useDeleteTransferItem(transferId: string, item: TransferItem, handlers: ProbedHandlers) {
  // The prefix has no line key, so it covers the quantities of the whole transfer and not just
  // those of the item to delete.
  const settleQuantities = useSettleValues(transferKeys.lineChanges(transferId));
  return useChange<void, MessageProbe>(
    {
      key: [...transferKeys.lineChanges(transferId), 'delete', lineKeyOf(item)],
      title: 'حذف کالا از حواله',
      // The deletion is sent only after the quantities have settled, so that a late save doesn't
      // reach the server for a line that is already gone. If settling rejects, nothing is deleted.
      send: () => settleQuantities().then(() => deleteTransferItem(transferId, item)),
      // Reads the items anew. If the item is gone, the deletion has arrived and the result is
      // NO_MESSAGE; if it is still there, the result is false.
      hasArrived: async () =>
        !isItemAdded(await fetchTransferItems(transferId), item.ownerMarketSourceBaseItemId) && NO_MESSAGE,
      // A deletion has no new field values, so null stands where a quantity change passes its qty.
      corrects: () => correction<TransferItem>(idsOf(item), null),
      stale,
      isDoneOnAnswer: true,
      doneText: unlessServerSpoke('کالا از حواله حذف شد.'),
    },
    handlers,
  );
}
