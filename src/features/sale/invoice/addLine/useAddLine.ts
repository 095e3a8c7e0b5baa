import { type ChangeHandlers, useChange, useSettleValues } from '@/patterns';

import { saleKeys } from '../../keys';
import type { OrderLine } from '../../records';
import { growthOf, linesOfItem } from '../lines/rules';
import { addLine, fetchInvoiceLines, type NewLine } from '../lines/service';

/** The result is the id of the new or enlarged line; null if the invoice doesn't show it. */
export function useAddLine(orderHeaderId: string, handlers: ChangeHandlers<NewLine, string | null>) {
  const settleValues = useSettleValues(saleKeys.edits(orderHeaderId));
  return useChange(
    {
      key: [...saleKeys.edits(orderHeaderId), 'addLine'],
      title: 'افزودن ردیف',
      send: (line: NewLine, linesBefore?: OrderLine[]) => addLine(orderHeaderId, line, linesBefore),
      stale: [saleKeys.invoice(orderHeaderId)],
      thingOf: ({ item }) => item.marketSourceBaseItemId,
      // The server may enlarge the item's existing line, so pending edits of that line are sent first.
      noteBefore: async () => {
        await settleValues();
        return (await fetchInvoiceLines(orderHeaderId)).rows;
      },
      hasArrived: async ({ item, orderQty }, linesBefore) => {
        const { rows } = await fetchInvoiceLines(orderHeaderId);
        return linesOfItem(rows, item).find(line => growthOf(line, linesBefore) === orderQty)?.orderDetailId;
      },
    },
    handlers,
  );
}
