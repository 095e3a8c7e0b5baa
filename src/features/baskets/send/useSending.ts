import { useEffect, useEffectEvent, useState } from 'react';

import { correction } from '@/core/server/cachedRecords';
import type { ItemKind } from '@/core/server/itemKinds';
import { useShopId } from '@/core/session/useShopId';
import { useSavedValue } from '@/patterns';

import { useSendBasket, useSettleBasket } from '../changes';
import { basketKeys } from '../keys';
import type { BasketHeader } from '../rules';
import { setBasketWarehouse } from '../service';

interface SendingOptions {
  orderHeaderId: string;
  kind: ItemKind;
  /** The warehouse that the basket already has. */
  savedWarehouseId: string | null | undefined;
  onSent: () => void;
}

/** The warehouse is saved as soon as it is picked. The basket is only sent with the warehouse that is shown. */
export function useSending({ orderHeaderId, kind, savedWarehouseId, onSent }: SendingOptions) {
  const shop = useShopId();
  const [isTried, setIsTried] = useState(false);
  const [pickedId, setPickedId] = useState<string | null>(null);
  const [warehouseFailure, setWarehouseFailure] = useState('');
  const settle = useSettleBasket(orderHeaderId);
  const [isSettled, setIsSettled] = useState(false);
  const sending = useSendBasket(kind, orderHeaderId, { onDone: onSent });
  const warehouse = useSavedValue<string>(
    {
      key: [...basketKeys.edits(shop, orderHeaderId), 'warehouse'],
      title: 'ثبت انبار سبد',
      failureText: 'انبار ثبت نشد؛ دوباره تلاش کنید.',
      saved: savedWarehouseId ?? '',
      source: basketKeys.lines(shop, orderHeaderId),
      save: picked => setBasketWarehouse(orderHeaderId, picked),
      corrects: picked => correction<BasketHeader>({ orderHeaderId }, { warehouseId: picked }),
      // Not the lines: while they were renewed, the send button would be disabled.
      stale: [[...basketKeys.all(shop), 'list']],
      delayMs: 0,
    },
    setWarehouseFailure,
  );
  const settleOnOpening = useEffectEvent(() => void settle().then(() => setIsSettled(true)));
  useEffect(() => settleOnOpening(), []);

  const warehouseId = pickedId ?? (warehouse.value || null);
  const lacksWarehouse = kind === 'goods' && !warehouseId;

  function pickWarehouse(picked: string) {
    sending.forgetFailure();
    setWarehouseFailure('');
    setPickedId(picked);
    warehouse.change(picked);
  }

  async function send() {
    setIsTried(true);
    if (lacksWarehouse) return;
    setWarehouseFailure('');
    // An unsaved warehouse is sent again, but only together with the basket, which may have been sent already.
    if (pickedId) warehouse.hold(pickedId);
    await sending.run();
    warehouse.discard();
  }

  return {
    warehouseId,
    pickWarehouse,
    send: () => void send(),
    /** True once the buyer's edits of the basket have arrived or failed. Only then is the total right. */
    isSettled,
    isBusy: sending.isBusy,
    isSending: sending.isSending,
    message: isTried && lacksWarehouse ? 'انتخاب انبار الزامی است.' : warehouseFailure || sending.message,
  };
}
