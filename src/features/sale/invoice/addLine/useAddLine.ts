import { useQueryClient } from '@tanstack/react-query';

import { type ChangeHandlers, useChange } from '@/patterns';

import { saleKeys } from '../../keys';
import { addLine, fetchInvoiceLines, linesOfItem, type NewLine } from '../lines/service';
import { currentLines } from '../queries';

/** Its result is the id of the item's line, or null where the invoice shows none. */
export function useAddLine(orderHeaderId: string, handlers: ChangeHandlers<NewLine, string | null>) {
  const queryClient = useQueryClient();
  return useChange(
    {
      key: [...saleKeys.edits(orderHeaderId), 'addLine'],
      title: 'افزودن ردیف',
      send: (line: NewLine) => addLine(orderHeaderId, line),
      stale: [saleKeys.invoice(orderHeaderId)],
      thingOf: ({ item }) => item.marketSourceBaseItemId,
      noteBefore: () => currentLines(queryClient, orderHeaderId),
      // The server may add to a line that the item already has.
      hasArrived: async ({ item, orderQty }, before) => {
        const { rows } = await fetchInvoiceLines(orderHeaderId);
        const qtyBefore = (id: string) => before.find(line => line.orderDetailId === id)?.qty ?? 0;
        return linesOfItem(rows, item).find(
          ({ orderDetailId, qty }) => (qty ?? 0) - qtyBefore(orderDetailId) === orderQty,
        )?.orderDetailId;
      },
    },
    handlers,
  );
}
