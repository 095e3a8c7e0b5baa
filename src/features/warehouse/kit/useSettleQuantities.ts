import type { QueryKey } from '@tanstack/react-query';

import { useAwaitChanges, useSettleValues } from '@/patterns';

/** Why a step that rests on the quantities wasn't taken. */
export const QTY_NOT_SAVED = 'یکی از تعدادها ثبت نشد؛ تعدادها را بررسی و دوباره تلاش کنید.';

/** Gives the function that waits until all quantities are saved as they show; false when one of them isn't. */
export function useSettleQuantities(scope: QueryKey): () => Promise<boolean> {
  const awaitChanges = useAwaitChanges(scope);
  const settleValues = useSettleValues(scope);
  return async () => (await awaitChanges()) && settleValues();
}
