import { useState } from 'react';

import { errorText } from '@/core/apiError';

import { useSetWarehouse } from '../changes';
import type { ItemKind } from '../rules';
import { useSendBasket } from './useSendBasket';

interface SendingOptions {
  orderHeaderId: string;
  kind: ItemKind;
  /** The one that the basket already has. */
  savedWarehouseId: string | null | undefined;
  onSent: () => void;
}

/** The warehouse is saved as soon as it is picked; the basket only leaves with the warehouse that shows. */
export function useSending({ orderHeaderId, kind, savedWarehouseId, onSent }: SendingOptions) {
  const [isTried, setIsTried] = useState(false);
  const saveWarehouse = useSetWarehouse();
  const sendBasket = useSendBasket(kind);
  const warehouseId = saveWarehouse.variables?.warehouseId ?? savedWarehouseId ?? null;
  const lacksWarehouse = kind === 'goods' && !warehouseId;
  const isSending = sendBasket.isPending || (isTried && saveWarehouse.isPending);

  function pickWarehouse(picked: string) {
    if (isSending) return;
    setIsTried(false);
    sendBasket.reset();
    saveWarehouse.mutate({ orderHeaderId, warehouseId: picked });
  }

  function send() {
    setIsTried(true);
    if (lacksWarehouse) return;
    const sendNow = () => sendBasket.mutate(orderHeaderId, { onSuccess: onSent });
    if (saveWarehouse.isError) saveWarehouse.mutate(saveWarehouse.variables, { onSuccess: sendNow });
    else sendNow();
  }

  return {
    warehouseId,
    pickWarehouse,
    send,
    isSending,
    message:
      isTried && lacksWarehouse
        ? 'انتخاب انبار الزامی است.'
        : errorText(saveWarehouse.error, 'انبار ثبت نشد؛ دوباره تلاش کنید.') ||
          errorText(sendBasket.error, 'سبد فرستاده نشد؛ دوباره تلاش کنید.'),
  };
}
