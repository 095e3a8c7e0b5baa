/*
 * Shows one order under a header with three tabs. The route gives the id and the kind,
 * `useOrderRow` loads the order, and that row feeds the header card and each tab. A single
 * `RowList` scrolls everything: the cards are its header, and the items are its rows while their
 * tab is open.
 */
import { useState } from 'react';

import { isolateCode } from '@/core/format/digits';
import { textOf } from '@/core/server/records';
import { EmptyState, Screen, ScreenHeader, SegmentedControl } from '@/design';
import { ErrorBoundary, RowList, useMoves, useRouteParams } from '@/patterns';

import { useOrderItems, useOrderRow } from '../queries';
import { orderKindOf, type OrderTrackingRow } from '../rules';
import { HeaderCard } from './HeaderCard';
import { HistoryTab } from './HistoryTab';
import { ItemBlock } from './ItemBlock';
import { ItemsTab } from './ItemsTab';
import { SummaryTab } from './SummaryTab';

/**
 * `as const` keeps the values literal, so the type of `tab` is derived from this list and a new
 * tab needs no second declaration.
 */
const TABS = [
  { value: 'summary', label: 'خلاصه' },
  { value: 'items', label: 'اقلام' },
  { value: 'history', label: 'تاریخچه وضعیت' },
] as const;

export function OrderDetailScreen() {
  const params = useRouteParams('id', 'kind');
  const kind = orderKindOf(params.kind);
  const { goBack } = useMoves();
  const [tab, setTab] = useState<(typeof TABS)[number]['value']>('summary');
  const order = useOrderRow(kind, params.id);
  // Items are asked for only once the order is there and their tab is open, as there may be very
  // many.
  const isAtItems = !!order.data && tab === 'items';
  // Uses the id from the loaded order, not the one from the route. It is empty until then, while
  // `isAtItems` is false as well.
  const items = useOrderItems(order.data?.orderHeaderId ?? '', isAtItems);
  const { list = [], meta = [] } = items.data ?? {};

  // Called by the `ErrorBoundary` in the list's header. `ItemsTab` gets the read itself to show
  // its loading, failure and empty states; the items are drawn by `renderRow`.
  const renderTop = (row: OrderTrackingRow) => (
    <>
      <HeaderCard row={row} kind={kind} />
      <SegmentedControl
        testID="order-tabs"
        accessibilityLabel="بخش‌های درخواست"
        options={TABS}
        value={tab}
        onChange={setTab}
      />
      {tab === 'summary' && <SummaryTab row={row} />}
      {tab === 'items' && <ItemsTab row={row} items={items} />}
      {tab === 'history' && <HistoryTab id={row.orderHeaderId} />}
    </>
  );

  // The rows are emptied on the other tabs, or loaded items would stay below the summary. The "not
  // found" text depends on the order alone: an order without items has its own message in the card
  // of `ItemsTab`.
  return (
    <>
      <ScreenHeader
        testID="header-order"
        title={order.data?.poNoStr ? `درخواست ${isolateCode(order.data.poNoStr)}` : 'جزئیات درخواست'}
        subtitle={order.data?.sellerBusinessName ?? undefined}
        onBack={() => goBack('/orders')}
      />
      <Screen testID="screen-order-detail" insetTop={false} scroll={false}>
        <RowList
          testID="order-detail"
          read={order}
          header={order.data && <ErrorBoundary subject={order.data} render={renderTop} />}
          rows={isAtItems ? list : []}
          keyOf={item => textOf(item.orderDetailId)}
          renderRow={(item, place) => <ItemBlock testID={`order-item-${place}`} item={item} columns={meta} />}
          heights={[120, 220]}
          canRetryForbidden
          failureText="دریافت درخواست با خطا مواجه شد."
          empty={!order.data && <EmptyState testID="order-not-found" title="درخواست پیدا نشد" />}
        />
      </Screen>
    </>
  );
}
