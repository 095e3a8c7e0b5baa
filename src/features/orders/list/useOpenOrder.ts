import { useQueryClient } from '@tanstack/react-query';

import { openWithRow } from '@/core/server/queryClient';
import { useShopId } from '@/core/session/useShopId';
import { useMoves } from '@/patterns';

import type { OrderListQuery } from '../listRequest';
import { ordersKeys } from '../queries';
import type { OrderTrackingRow } from '../rules';

/** Opens the detail with the row from the list. While the list is fresh, the detail needs no request for it. */
export function useOpenOrder(query: OrderListQuery): (row: OrderTrackingRow) => void {
  const queryClient = useQueryClient();
  const shop = useShopId();
  const { push } = useMoves();

  return row => {
    const id = row.orderHeaderId;
    openWithRow(queryClient, row, {
      listKey: ordersKeys.list(shop, query),
      recordKey: ordersKeys.row(shop, id),
    });
    push({ pathname: '/orders/[id]', params: { id, kind: query.kind } });
  };
}
