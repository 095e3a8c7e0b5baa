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
 * A line's quantity. It is sent when the buyer pauses or leaves the screen. A quantity below the minimum is never sent,
 * and shows only while the buyer is typing.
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
    // Also drops the numbers that the buyer typed on the way to this one.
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
