import { useQueryClient } from '@tanstack/react-query';

import { useShopId } from '@/core/session/useShopId';
import { useMoves } from '@/patterns';

import { ordersKeys } from '../queries';
import type { OrderKind, OrderTrackingRow } from '../rules';

/** The detail opens with the row that the list has, and needs no request for it. */
export function useOpenOrder(kind: OrderKind): (row: OrderTrackingRow) => void {
  const queryClient = useQueryClient();
  const shop = useShopId();
  const { push } = useMoves();

  return row => {
    queryClient.setQueryData(ordersKeys.row(shop, row.orderHeaderId), row);
    push({ pathname: '/orders/[id]', params: { id: row.orderHeaderId, kind } });
  };
}
