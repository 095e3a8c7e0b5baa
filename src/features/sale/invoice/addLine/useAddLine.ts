import { useQueryClient } from '@tanstack/react-query';

import { type ChangeHandlers, type Doubt, useChange } from '@/patterns';

import { saleKeys } from '../../keys';
import type { InvoiceLines, OrderLine } from '../../records';
import { addLine, fetchInvoiceLines, linesOfItem, type NewLine, updateLine } from '../lines/service';

/** Its result is the id of the item's line, or null where the invoice shows none. */
export function useAddLine(orderHeaderId: string, handlers: ChangeHandlers<NewLine, string | null>) {
  const queryClient = useQueryClient();
  return useChange(
    {
      key: [...saleKeys.edits(orderHeaderId), 'addLine'],
      title: 'افزودن ردیف',
      send: (line: NewLine) => addLine(orderHeaderId, line),
      stale: [saleKeys.invoice(orderHeaderId)],
      noteBefore: async ({ item }) => {
        const shown = queryClient.getQueryData<InvoiceLines>(saleKeys.lines(orderHeaderId));
        return linesOfItem((shown ?? (await fetchInvoiceLines(orderHeaderId))).rows, item);
      },
      hasArrived: (doubt, line) => findArrived(orderHeaderId, doubt, line),
    },
    handlers,
  );
}

/** The line that the lost try has made or added to, put right where the user has changed the quantity since. */
async function findArrived(
  orderHeaderId: string,
  { input, before }: Doubt<NewLine, OrderLine[]>,
  { item, orderQty }: NewLine,
) {
  if (input.item.marketSourceBaseItemId !== item.marketSourceBaseItemId) return null;
  const qtyBefore = ({ orderDetailId }: OrderLine) =>
    before.find(line => line.orderDetailId === orderDetailId)?.qty ?? 0;
  const { rows } = await fetchInvoiceLines(orderHeaderId);
  const arrived = linesOfItem(rows, item).find(line => (line.qty ?? 0) > qtyBefore(line));
  if (!arrived) return null;

  const wanted = qtyBefore(arrived) + orderQty;
  if (arrived.qty !== wanted) await updateLine(arrived.orderDetailId, 'orderQty', wanted);
  return arrived.orderDetailId;
}
