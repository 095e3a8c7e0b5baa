/*
 * Saves the changed fields of one order line as a single change. It first waits for the values of
 * this line that are still being saved, then sends the fields one by one. The same list of changes
 * also gives the correction for the line's record, under the record's own field names.
 */
import { ApiError, isUncertain } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { type ChangeHandlers, useChange, useSettleValues } from '@/patterns';

import { saleKeys } from '../../keys';
import type { OrderLine } from '../../records';
import { FIELD_WORDS, partNumberInText, STORED_FIELDS } from '../lines/rules';
import { updateLine } from '../lines/service';
import type { LineChange } from './rules';

export function useEditLine(orderHeaderId: string, line: OrderLine, handlers: ChangeHandlers<LineChange[]>) {
  const { orderDetailId } = line;
  // The keys of the line's discount and deletion in `../lines/changes` start with this too.
  const lineKey = [...saleKeys.edits(orderHeaderId), orderDetailId];
  const settleValues = useSettleValues(lineKey);
  return useChange(
    {
      key: [...lineKey, 'edit'],
      title: `ویرایش ردیف ${partNumberInText(line)}`,
      send: async (changes: LineChange[]) => {
        // Earlier edits on the card must not arrive later, and overwrite these.
        await settleValues();
        await saveInTurn(orderDetailId, changes);
      },
      stale: [saleKeys.invoice(orderHeaderId)],
      corrects: changes =>
        correction<OrderLine>(
          { orderDetailId },
          Object.fromEntries(changes.map(({ field, value }) => [STORED_FIELDS[field], value])),
        ),
    },
    handlers,
  );
}

/** Stops at the first field that fails. The error names it, since the fields before it have been saved. */
async function saveInTurn(orderDetailId: string, changes: LineChange[]): Promise<void> {
  // Each request waits for the one before it. If the quantity is saved and the price fails, the
  // discount isn't sent.
  for (const { field, value } of changes) {
    await updateLine(orderDetailId, field, value).catch((error: ApiError) => {
      const word = FIELD_WORDS[field];
      const verdict = isUncertain(error) ? `معلوم نیست ${word} ثبت شده باشد.` : `${word} ثبت نشد.`;
      throw new ApiError(error.kind, `${verdict} ${error.message}`, error);
    });
  }
}
