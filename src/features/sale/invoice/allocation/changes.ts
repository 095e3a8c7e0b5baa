/*
 * Sends an invoice's warehouse allocations to the server. One hook holds the quantity that a
 * single line gets from one warehouse and saves it after a delay, and the other sends whole ranges
 * of rows in one request.
 */
import { correction } from '@/core/server/cachedRecords';
import { showToast } from '@/design';
import { type ChangeHandlers, useChange, useSavedValue, useSettleValues } from '@/patterns';

import { saleKeys } from '../../keys';
import type { LineWarehouseRow } from '../../records';
import { assignLine, bulkAllocate, type BulkAllocation } from '../service';
import { allocationMaxOf } from './rules';

/** The quantity that a line gets from one warehouse. The server may accept a different one. */
export function useAssignedQty(orderHeaderId: string, orderDetailId: string, row: LineWarehouseRow) {
  const { warehouseId } = row;
  return useSavedValue({
    key: [...saleKeys.lineWorth(orderHeaderId, orderDetailId), 'assignment', warehouseId],
    title: `تخصیص از ${row.warehouseName ?? 'انبار'}`,
    saved: row.assignmentQty ?? 0,
    source: saleKeys.lineWarehouses(orderDetailId),
    // If the answer is null or undefined, the requested quantity counts as accepted, while an
    // answer of 0 is kept as 0. Asking for 5 and getting 3 shows the warning and returns 3.
    save: async qty => {
      const accepted = (await assignLine({ orderDetailId, warehouseId, qty })) ?? qty;
      if (accepted !== qty) showToast('تعداد تخصیص مورد قبول سیستم نمی‌باشد.', 'warning');
      return accepted;
    },
    // The sum of both fields has to stay the same, because it is the row's maximum. With 7 free
    // and 3 assigned, assigning 5 leaves 10 - 5 = 5 free.
    corrects: assigned =>
      correction<LineWarehouseRow>(
        { warehouseId },
        { assignmentQty: assigned, qty: allocationMaxOf(row) - assigned },
      ),
    stale: [saleKeys.lineWarehouses(orderDetailId), saleKeys.invoice(orderHeaderId)],
    delayMs: 500,
  });
}

/** Allocates only what the lines still need, so sending it twice does no harm. */
export function useBulkAllocate(orderHeaderId: string, handlers: ChangeHandlers<BulkAllocation>) {
  const settleValues = useSettleValues(saleKeys.edits(orderHeaderId));
  return useChange(
    {
      key: [...saleKeys.edits(orderHeaderId), 'bulkAllocate'],
      title: 'تخصیص گروهی',
      // The single edits are settled first. If that rejects, the bulk request isn't sent.
      send: async (allocation: BulkAllocation) => {
        await settleValues();
        await bulkAllocate(allocation);
      },
      stale: [saleKeys.invoice(orderHeaderId)],
    },
    handlers,
  );
}
