import { ApiError, isUncertain } from '@/core/server/apiError';
import { type ChangeHandlers, useChange } from '@/patterns';

import type { LineChange } from './rules';
import { saleKeys } from '../../keys';
import type { OrderLine } from '../../records';
import { FIELD_WORDS, partNumberInText } from '../lines/rules';
import { updateLine } from '../lines/service';

export function useEditLine(orderHeaderId: string, line: OrderLine, handlers: ChangeHandlers<LineChange[]>) {
  return useChange(
    {
      key: [...saleKeys.edits(orderHeaderId), line.orderDetailId, 'edit'],
      title: `ویرایش ردیف ${partNumberInText(line)}`,
      send: (changes: LineChange[]) => saveInTurn(line.orderDetailId, changes),
      stale: [saleKeys.invoice(orderHeaderId)],
    },
    handlers,
  );
}

/** Stops at the first field that fails, and names it: those before it stay saved. */
async function saveInTurn(orderDetailId: string, changes: LineChange[]): Promise<void> {
  for (const { field, value } of changes) {
    await updateLine(orderDetailId, field, value).catch((error: ApiError) => {
      const word = FIELD_WORDS[field];
      const verdict = isUncertain(error) ? `معلوم نیست ${word} ثبت شده باشد.` : `${word} ثبت نشد.`;
      throw new ApiError(error.kind, `${verdict} ${error.message}`, error);
    });
  }
}
