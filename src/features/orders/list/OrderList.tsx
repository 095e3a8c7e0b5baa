/*
 * Renders the pages of an order query as cards under a `ListHeader`. The query and its read come
 * from the parent, and a change of the filters goes back through `onFilters`, which leads to a new
 * query and a new read.
 */
import { EmptyState } from '@/design';
import { BeingRenewed, PagedList, type PagedRead, useLastShown, useReadError } from '@/patterns';

import { activeFilterCount, clearedFilters, type OrderFilters } from '../filters';
import type { OrderListQuery } from '../listRequest';
import type { OrderPage } from '../rules';
import { ListHeader } from './ListHeader';
import { OrderCard } from './OrderCard';
import { useOpenOrder } from './useOpenOrder';

interface OrderListProps {
  query: OrderListQuery;
  orders: PagedRead<OrderPage>;
  onFilters: (filters: OrderFilters) => void;
}

export function OrderList({ query, orders, onFilters }: OrderListProps) {
  const { kind, search, filters } = query;
  const open = useOpenOrder(query);
  // Keeps the header in place, with its chips, while `orders.data` is undefined after a change of
  // state.
  const firstPage = useLastShown(orders.data?.pages[0]);
  // An error counts only if there is no page at all. If a later page fails, the loaded rows stay
  // and so do the tiles and the total.
  const hasFailed = useReadError(orders) !== null && !orders.data;
  const filterCount = activeFilterCount(filters, kind);
  // Chooses the text of an empty list: nothing matches, or the range has no requests. The status
  // is checked by itself because `filterCount` leaves it out.
  const isNarrowed = search !== null || filterCount > 0 || filters.status !== null;

  return (
    <PagedList
      testID="orders-list"
      scrollTopTestID="orders-scroll-top"
      read={orders}
      rowsOf={page => page.list}
      keyOf={row => row.orderHeaderId}
      renderRow={row => <OrderCard row={row} kind={kind} onPress={open} />}
      header={
        firstPage && (
          <BeingRenewed isRenewing={!orders.data}>
            <ListHeader
              page={firstPage}
              hasFailed={hasFailed}
              status={filters.status}
              onStatus={status => onFilters({ ...filters, status })}
              filterCount={filterCount}
              onClearFilters={() => onFilters(clearedFilters(filters))}
            />
          </BeingRenewed>
        )
      }
      heights={[120, 120, 120]}
      canRetryForbidden
      failureText="دریافت فهرست درخواست‌ها با خطا مواجه شد."
      endText="پایان فهرست"
      empty={
        <EmptyState
          testID="orders-empty"
          title={isNarrowed ? 'درخواستی با این فیلترها پیدا نشد.' : 'در این بازه درخواستی ثبت نشده است.'}
        />
      }
    />
  );
}
