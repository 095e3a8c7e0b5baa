import { useState } from 'react';

import { MISSING } from '@/core/format/money';
import { correction } from '@/core/server/cachedRecords';
import { useShopId } from '@/core/session/useShopId';
import { useSavedValue } from '@/patterns';

import { basketReads } from '../changes';
import { basketKeys } from '../keys';
import { minQtyOf, type OrderLine } from '../rules';
import { updateLineQty } from '../service';
import { belowMinText } from '../texts';

const PAUSE_MS = 700;

/**
 * A line's quantity as the buyer sets it; the server gets it once the buyer has paused, or leaves. One below the
 * smallest is never sent: it shows only while it is being typed.
 */
export function useDebouncedQty(orderHeaderId: string, line: OrderLine, onFailure: () => void) {
  const shop = useShopId();
  const [failure, setFailure] = useState('');
  const [isTooLow, setIsTooLow] = useState(false);
  const [lowTyped, setLowTyped] = useState<number | null>(null);
  const least = Math.max(minQtyOf(line), 1);
  const qty = useSavedValue(
    {
      key: [...basketKeys.edits(shop, orderHeaderId), 'qty', line.orderDetailId],
      title: `تغییر تعداد «${line.itemDesc || MISSING}»`,
      saved: line.qty ?? 0,
      source: [...basketKeys.all(shop), 'lines', orderHeaderId],
      save: wanted => updateLineQty(line.orderDetailId, wanted),
      corrects: wanted => correction<OrderLine>({ orderDetailId: line.orderDetailId }, { qty: wanted }),
      stale: basketReads(shop),
      delayMs: PAUSE_MS,
    },
    message => {
      setFailure(message);
      onFailure();
    },
  );

  function change(wanted: number) {
    setFailure('');
    setLowTyped(null);
    setIsTooLow(wanted < least);
    if (wanted >= least) qty.change(wanted);
  }

  function type(wanted: number) {
    change(wanted);
    if (wanted >= least) return;
    // What was typed on the way here isn't meant either.
    qty.discard();
    setLowTyped(wanted);
  }

  return {
    stepper: {
      value: lowTyped ?? qty.value,
      onChange: change,
      onType: type,
      onBlur: () => setLowTyped(null),
    },
    discard: qty.discard,
    warning: isTooLow || qty.value < least ? belowMinText(least) : '',
    failure,
  };
}
