import { useEffect, useRef } from 'react';

import { errorText } from '@/core/apiError';
import { showToast } from '@/design';

import { useUpdateLineQty } from '../changes';
import { minQtyOf, type OrderLine } from '../rules';
import { useDebouncedQty } from '../useDebouncedQty';

interface LineQtyOptions {
  /** A line on its way out needs no quantity any more. */
  isDeleting: boolean;
  onMessage: (message: string) => void;
}

/** A line's quantity as the buyer sets it; the server gets it once the buyer has paused, or leaves. */
export function useLineQty(line: OrderLine, { isDeleting, onMessage }: LineQtyOptions) {
  const update = useUpdateLineQty();
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  const savedQty = line.qty ?? 0;
  // The change under way decides what the line will hold.
  const comingQty = update.isPending ? update.variables.qty : savedQty;

  async function commit(qty: number) {
    if (isDeleting || qty === comingQty || qty < Math.max(minQtyOf(line), 1)) return;
    onMessage('');
    try {
      await update.mutateAsync({ orderDetailId: line.orderDetailId, qty });
    } catch (failure) {
      const message = errorText(failure, 'تغییر ثبت نشد؛ دوباره تلاش کنید.');
      if (isShown.current) onMessage(message);
      else showToast(`تعداد «${line.itemDesc || '—'}» تغییر نکرد. ${message}`, 'danger');
    }
  }

  return useDebouncedQty(savedQty, qty => void commit(qty));
}
