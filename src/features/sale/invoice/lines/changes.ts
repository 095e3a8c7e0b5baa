/*
 * Saves the quantity, price and discount of an order line, each as a value of its own, and deletes
 * the line. The three values share a recipe for their title, stored value and correction. Their
 * keys set the order: quantity and price lie under the line's `lineWorth` key, so the discount can
 * wait for both before its amount is worked out.
 */
import { useQueryClient } from '@tanstack/react-query';

import { isUncertain } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { showToast } from '@/design';
import { beforeSending, type ChangeHandlers, useChange, useSavedValue, useSettleValues } from '@/patterns';

import { saleKeys } from '../../keys';
import type { OrderLine } from '../../records';
import { currentLines } from '../queries';
import {
  discountInRial,
  FIELD_WORDS,
  partNumberInText,
  revertedText,
  STORED_FIELDS,
  storedValue,
} from './rules';
import { deleteLine, fetchInvoiceLines, type LineField, updateLine } from './service';

function recipeOf(orderHeaderId: string, line: OrderLine, field: LineField) {
  return {
    title: `تغییر ${FIELD_WORDS[field]} ${partNumberInText(line)}`,
    saved: storedValue(line, field),
    source: saleKeys.lines(orderHeaderId),
    corrects: (value: number | string) =>
      correction<OrderLine>({ orderDetailId: line.orderDetailId }, { [STORED_FIELDS[field]]: value }),
    stale: [saleKeys.invoice(orderHeaderId)],
  };
}

/** If only the answer got lost, the new value may have been saved, so the message doesn't mention the old one. */
function failureTeller(line: OrderLine, field: LineField) {
  return (message: string, error: unknown) =>
    showToast(isUncertain(error) ? message : revertedText(field, storedValue(line, field)), 'warning');
}

/**
 * The type leaves out the discount, which needs the waiting and converting of `useLineDiscount`.
 */
export function useLineValue(orderHeaderId: string, line: OrderLine, field: 'orderQty' | 'price') {
  const { orderDetailId } = line;
  return useSavedValue<number>(
    {
      ...recipeOf(orderHeaderId, line, field),
      key: [...saleKeys.lineWorth(orderHeaderId, orderDetailId), field],
      save: value => updateLine(orderDetailId, field, value),
    },
    failureTeller(line, field),
  );
}

/**
 * The value is a number in Rial, or a discount as typed. The typed one is only converted to Rial when it is sent: a
 * percentage typed right after a new price refers to the new price.
 */
export function useLineDiscount(orderHeaderId: string, line: OrderLine) {
  const { orderDetailId } = line;
  const queryClient = useQueryClient();
  const settleWorth = useSettleValues(saleKeys.lineWorth(orderHeaderId, orderDetailId));

  // The order matters: a new quantity or price can change the allocated amount, so the lines are
  // read only after both have settled. If that amount has gone from 1000 to 2000, a typed 10
  // percent becomes 200, not 100.
  async function save(typed: number | string): Promise<number> {
    await settleWorth();
    const rows = await beforeSending(currentLines(queryClient, orderHeaderId));
    // Falls back to the line from the last render if the current rows don't have it.
    const { assignmentAmt, discount } = rows.find(row => row.orderDetailId === orderDetailId) ?? line;
    const amount = discountInRial(typed, assignmentAmt ?? 0);
    // No request is sent if the discount comes to the stored amount. The amount in Rial is
    // returned either way, in place of the typed text.
    if (amount !== (discount ?? 0)) await updateLine(orderDetailId, 'discount', amount);
    return amount;
  }

  return useSavedValue<number | string>(
    {
      ...recipeOf(orderHeaderId, line, 'discount'),
      key: [...saleKeys.edits(orderHeaderId), orderDetailId, 'discount'],
      save,
    },
    failureTeller(line, 'discount'),
  );
}

export function useDeleteLine(orderHeaderId: string, line: OrderLine, handlers: ChangeHandlers<void>) {
  const { orderDetailId } = line;
  return useChange(
    {
      key: [...saleKeys.edits(orderHeaderId), orderDetailId, 'delete'],
      title: `حذف ردیف ${partNumberInText(line)}`,
      send: () => deleteLine(orderHeaderId, orderDetailId),
      stale: [saleKeys.invoice(orderHeaderId)],
      corrects: () => correction<OrderLine>({ orderDetailId }, null),
      // Fetches the lines again to see whether the deletion got through. It did if no row has this
      // id, which also holds for an invoice with no rows left, as `every` is true for an empty
      // list.
      hasArrived: async () =>
        (await fetchInvoiceLines(orderHeaderId)).rows.every(row => row.orderDetailId !== orderDetailId),
    },
    handlers,
  );
}
