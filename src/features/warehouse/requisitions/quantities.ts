import { type QueryKey, useQueryClient } from '@tanstack/react-query';

import { toPersianDigits } from '@/core/format/digits';
import { ApiError } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { useShopId } from '@/core/session/useShopId';
import { showToast } from '@/design';
import { useChange, useSavedValue, useSettleValues } from '@/patterns';

import { QTY_NOT_SAVED } from '../kit';
import { requisitionKeys } from './keys';
import { reducedItemRows, type RequisitionItem, type RequisitionRow } from './rules';
import { updateItemQty } from './service';

interface QtyHome {
  /** The read that the item comes from. */
  source: QueryKey;
  /** All reads that may show the item. */
  shownIn: QueryKey;
  /** The reads with the sums of the quantities. They are renewed after each save, but nothing waits for them. */
  sumsKey?: QueryKey;
  /** The toast for a quantity that the server has changed; false for none. */
  noticeOf: (asked: number, accepted: number) => string | false;
}

/** An item's quantity. The accepted quantity goes straight into the cache, so the items aren't read again. */
function useItemQty(
  requisitionHeaderId: string,
  { requisitionDetailId, itemName, qty: saved }: RequisitionItem,
  { source, shownIn, sumsKey, noticeOf }: QtyHome,
) {
  const queryClient = useQueryClient();

  async function save(asked: number): Promise<number> {
    const qty = await updateItemQty(requisitionDetailId, asked).finally(() => {
      if (sumsKey) void queryClient.invalidateQueries({ queryKey: sumsKey });
    });
    const notice = noticeOf(asked, qty);
    if (notice) showToast(notice, 'warning');
    return qty;
  }

  return useSavedValue<number>({
    key: [...requisitionKeys.quantities(requisitionHeaderId), requisitionDetailId],
    title: `تغییر تعداد ${itemName ?? 'کالا'}`,
    saved: saved ?? 0,
    source,
    shownIn,
    save,
    corrects: qty => correction<RequisitionItem>({ requisitionDetailId }, { qty }),
    stale: [],
  });
}

function useCollectedItemsKey({ requisitionHeaderId, fromWarehouseId }: RequisitionRow) {
  return requisitionKeys.items(useShopId(), requisitionHeaderId, fromWarehouseId ?? null);
}

export function useCollectedQty(row: RequisitionRow, item: RequisitionItem) {
  const queryKey = useCollectedItemsKey(row);
  return useItemQty(row.requisitionHeaderId, item, {
    source: queryKey,
    shownIn: queryKey,
    sumsKey: requisitionKeys.collection(useShopId()),
    noticeOf: (asked, accepted) =>
      accepted < asked && `موجودی آزاد کافی نیست؛ تعداد به ${toPersianDigits(accepted)} محدود شد.`,
  });
}

export function useReceivedQty(
  { requisitionHeaderId, toWarehouseId }: RequisitionRow,
  search: string,
  item: RequisitionItem,
) {
  const shopId = useShopId();
  return useItemQty(requisitionHeaderId, item, {
    source: requisitionKeys.receiptItems(shopId, requisitionHeaderId, toWarehouseId ?? null, search),
    shownIn: requisitionKeys.allReceiptItems(shopId, requisitionHeaderId),
    noticeOf: (asked, accepted) => accepted !== asked && `تعداد دریافتی ${toPersianDigits(accepted)} ثبت شد.`,
  });
}

/** Sets each reduced item back to the requested quantity, one after the other, and stops at the first error. */
export function useRestoreQuantities(row: RequisitionRow) {
  const queryClient = useQueryClient();
  const itemsKey = useCollectedItemsKey(row);
  const settleQuantities = useSettleValues(requisitionKeys.quantities(row.requisitionHeaderId));

  async function restore() {
    if (!(await settleQuantities())) throw new ApiError('business', QTY_NOT_SAVED);
    for (const item of reducedItemRows(queryClient.getQueryData<RequisitionItem[]>(itemsKey) ?? [])) {
      await updateItemQty(item.requisitionDetailId, item.assignmentQty ?? 0);
    }
  }

  return useChange(
    {
      // With this key, a step that waits for the quantities waits for this change, too.
      key: [...requisitionKeys.quantities(row.requisitionHeaderId), 'restore'],
      title: 'بازگشت به درخواست',
      send: restore,
      stale: [requisitionKeys.all],
      doneText: () => null,
    },
    { failureAs: 'toast' },
  );
}
