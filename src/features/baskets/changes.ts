import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { useId, useRef } from 'react';

import { ApiError } from '@/core/apiError';

import { basketKeys, useShopId } from './keys';
import {
  addBasket,
  addGalleryItem,
  deleteBaskets,
  deleteLine,
  setBasketWarehouse,
  updateBasketTitle,
  updateLineQty,
} from './service';

const CHANGED_READS = ['list', 'lines', 'allLines'];

/** The change counts as done, and its caller goes on, only once every basket on the screen has been read again. */
export function useBasketChange<Input>(change: (input: Input) => Promise<void>, scope?: { id: string }) {
  const queryClient = useQueryClient();
  const shop = useShopId();
  const underWay = useRef<Promise<void>>(undefined);

  /** A busy phone hands over both taps of a double tap at once: the second joins what the first has started. */
  function changeOnce(input: Input): Promise<void> {
    return (underWay.current ??= change(input).finally(() => {
      underWay.current = undefined;
    }));
  }

  function readAgain() {
    return Promise.all(
      CHANGED_READS.map(read => queryClient.invalidateQueries({ queryKey: [...basketKeys.all(shop), read] })),
    );
  }

  return useMutation({
    mutationKey: basketKeys.all(shop),
    mutationFn: changeOnce,
    scope,
    onSuccess: readAgain,
    onError: failure => {
      if (isUnanswered(failure)) void readAgain();
    },
  });
}

/** Without an answer nobody knows whether the change has reached the server. */
export function isUnanswered(failure: unknown): boolean {
  return failure instanceof ApiError && failure.isRetryable;
}

/** For a value that is set again and again: each one waits for the one before, so that the last one stays. */
function useBasketSetting<Input>(change: (input: Input) => Promise<void>) {
  return useBasketChange(change, { id: useId() });
}

/** Whether any change of a basket is still on its way. */
export function useIsBasketChanging(): boolean {
  return useIsMutating({ mutationKey: basketKeys.all(useShopId()) }) > 0;
}

export function useAddBasket() {
  return useBasketChange(addBasket);
}

export function useUpdateBasketTitle() {
  return useBasketChange(({ orderHeaderId, title }: { orderHeaderId: string; title: string }) =>
    updateBasketTitle(orderHeaderId, title),
  );
}

export function useDeleteBasket() {
  return useBasketChange((orderHeaderId: string) => deleteBaskets([orderHeaderId]));
}

export function useDeleteBaskets() {
  return useBasketChange(deleteBaskets);
}

export function useSetWarehouse() {
  return useBasketSetting(({ orderHeaderId, warehouseId }: { orderHeaderId: string; warehouseId: string }) =>
    setBasketWarehouse(orderHeaderId, warehouseId),
  );
}

export function useUpdateLineQty() {
  return useBasketSetting(({ orderDetailId, qty }: { orderDetailId: string; qty: number }) =>
    updateLineQty(orderDetailId, qty),
  );
}

export function useDeleteLine() {
  return useBasketChange(
    ({ orderHeaderId, orderDetailId }: { orderHeaderId: string; orderDetailId: string }) =>
      deleteLine(orderHeaderId, orderDetailId),
  );
}

export function useAddGalleryItem() {
  return useBasketChange(addGalleryItem);
}
