import { useEffect, useRef, useState } from 'react';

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
  // What the server says in the meantime is out of date: between quick presses it would put the quantity back.
  const [settledQty, setSettledQty] = useState(savedQty);
  if (!update.isPending && savedQty !== settledQty) setSettledQty(savedQty);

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

  return useDebouncedQty(settledQty, qty => void commit(qty));
}
