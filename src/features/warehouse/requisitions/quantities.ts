import { type InfiniteData, type QueryKey, useQueryClient } from '@tanstack/react-query';

import { toPersianDigits } from '@/core/format/digits';
import { ApiError } from '@/core/server/apiError';
import { useShopId } from '@/core/session/useShopId';
import { showToast } from '@/design';
import { useChange, useSavedValue, useSettleValues } from '@/patterns';

import { requisitionKeys } from './keys';
import { type ReceiptItemsPage, reducedItemRows, type RequisitionItem, type RequisitionRow } from './rules';
import { updateItemQty } from './service';
import { QTY_NOT_SAVED } from '../kit';

type ItemsPatch = (items: RequisitionItem[]) => RequisitionItem[];

interface QtyHome<Data> {
  /** The read that the item comes from. */
  source: QueryKey;
  /** All reads that may show the item. */
  queryKey: QueryKey;
  patch: (data: Data, patchItems: ItemsPatch) => Data;
  /** What a failure makes doubtful, besides the source. */
  staleKey: QueryKey;
  /** The reads that add the quantities up. They follow behind, and nothing waits for them. */
  sumsKey?: QueryKey;
  /** Said where the server has taken another quantity than it was given. */
  noticeOf: (asked: number, accepted: number) => string | false;
}

/** An item's quantity. What the server has taken is written into the cache, so that no item is read again for it. */
function useItemQty<Data>(requisitionHeaderId: string, item: RequisitionItem, home: QtyHome<Data>) {
  const queryClient = useQueryClient();
  const { requisitionDetailId } = item;

  async function save(asked: number): Promise<number> {
    const qty = await updateItemQty(requisitionDetailId, asked).catch((failure: unknown) => {
      void queryClient.invalidateQueries({ queryKey: home.staleKey });
      throw failure;
    });
    const patchItems: ItemsPatch = items =>
      items.map(each => (each.requisitionDetailId === requisitionDetailId ? { ...each, qty } : each));
    // A read that set out earlier would bring the old quantity back: it is waited for, and corrected with the others.
    await queryClient.refetchQueries(
      { queryKey: home.queryKey, fetchStatus: 'fetching' },
      { cancelRefetch: false },
    );
    queryClient.setQueriesData<Data>(
      { queryKey: home.queryKey },
      data => data && home.patch(data, patchItems),
    );
    if (home.sumsKey) void queryClient.invalidateQueries({ queryKey: home.sumsKey });

    const notice = home.noticeOf(asked, qty);
    if (notice) showToast(notice, 'warning');
    return qty;
  }

  return useSavedValue<number>({
    key: [...requisitionKeys.quantities(requisitionHeaderId), requisitionDetailId],
    title: `تغییر تعداد ${item.itemName ?? 'کالا'}`,
    saved: item.qty ?? 0,
    source: home.source,
    save,
    stale: [],
  });
}

function useCollectedItemsKey({ requisitionHeaderId, fromWarehouseId }: RequisitionRow) {
  return requisitionKeys.items(useShopId(), requisitionHeaderId, fromWarehouseId ?? null);
}

export function useCollectedQty(row: RequisitionRow, item: RequisitionItem) {
  const queryKey = useCollectedItemsKey(row);
  return useItemQty<RequisitionItem[]>(row.requisitionHeaderId, item, {
    source: queryKey,
    queryKey,
    patch: (items, patchItems) => patchItems(items),
    staleKey: requisitionKeys.all,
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
  const queryKey = requisitionKeys.allReceiptItems(shopId, requisitionHeaderId);
  return useItemQty<InfiniteData<ReceiptItemsPage>>(requisitionHeaderId, item, {
    source: requisitionKeys.receiptItems(shopId, requisitionHeaderId, toWarehouseId ?? null, search),
    queryKey,
    patch: (data, patchItems) => ({
      ...data,
      pages: data.pages.map(page => ({ ...page, items: patchItems(page.items) })),
    }),
    staleKey: queryKey,
    noticeOf: (asked, accepted) => accepted !== asked && `تعداد دریافتی ${toPersianDigits(accepted)} ثبت شد.`,
  });
}

/** Puts every item that was collected short back to what was asked for, one after another; a failure ends it. */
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
      // Among the quantities: what rests on them waits for it, too.
      key: [...requisitionKeys.quantities(row.requisitionHeaderId), 'restore'],
      title: 'بازگشت به درخواست',
      send: restore,
      stale: [requisitionKeys.all],
      doneText: () => null,
    },
    { failureAs: 'toast' },
  );
}
