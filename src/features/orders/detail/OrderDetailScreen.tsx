import { useState } from 'react';

import { EmptyState, Screen, ScreenHeader, SegmentedControl } from '@/design';
import { Answer, useMoves, usePullToRefresh, useRouteParams } from '@/patterns';

import { useOrderRow } from '../queries';
import { orderKindOf } from '../rules';
import { HeaderCard } from './HeaderCard';
import { HistoryTab } from './HistoryTab';
import { ItemsTab } from './ItemsTab';
import { SummaryTab } from './SummaryTab';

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
  const pull = usePullToRefresh(order);

  return (
    <>
      <ScreenHeader
        testID="header-order"
        title={order.data?.poNoStr ? `درخواست ${order.data.poNoStr}` : 'جزئیات درخواست'}
        subtitle={order.data?.sellerBusinessName ?? undefined}
        onBack={() => goBack('/orders')}
      />
      <Screen testID="screen-order-detail" insetTop={false} {...pull}>
        <Answer read={order} heights={[120, 220]} failureText="دریافت درخواست با خطا مواجه شد.">
          {row =>
            row ? (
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
                {tab === 'items' && <ItemsTab row={row} />}
                {tab === 'history' && <HistoryTab id={row.orderHeaderId} />}
              </>
            ) : (
              <EmptyState testID="order-not-found" title="درخواست پیدا نشد" />
            )
          }
        </Answer>
      </Screen>
    </>
  );
}
