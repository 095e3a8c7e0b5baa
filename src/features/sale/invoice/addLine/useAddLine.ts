import { type ChangeHandlers, useChange, useSettleValues } from '@/patterns';

import { saleKeys } from '../../keys';
import type { OrderLine } from '../../records';
import { growthOf, linesOfItem } from '../lines/rules';
import { addLine, fetchInvoiceLines, type NewLine } from '../lines/service';

/** Its result is the id of the line that holds the addition, or null where the invoice shows none. */
export function useAddLine(orderHeaderId: string, handlers: ChangeHandlers<NewLine, string | null>) {
  const settleValues = useSettleValues(saleKeys.edits(orderHeaderId));
  return useChange(
    {
      key: [...saleKeys.edits(orderHeaderId), 'addLine'],
      title: 'افزودن ردیف',
      send: (line: NewLine, linesBefore?: OrderLine[]) => addLine(orderHeaderId, line, linesBefore),
      stale: [saleKeys.invoice(orderHeaderId)],
      thingOf: ({ item }) => item.marketSourceBaseItemId,
      // The server may add to a line that the item already has, and whose own quantity may be on its way.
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
