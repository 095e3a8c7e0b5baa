import { router, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';

import { useIsTyping } from '@/core/useIsTyping';
import { Screen, ScreenHeader } from '@/design';

import { EditBasketTitleSheet } from '../EditBasketTitleSheet';
import { useBasketLines, useBaskets } from '../queries';
import { QuickAddSheet } from '../quickAdd/QuickAddSheet';
import {
  canEditBasketTitle,
  EMPTY_LINE_QUERY,
  type ItemKind,
  lineQueryCount,
  type OrderLine,
} from '../rules';
import { SendBasketSheet } from '../send/SendBasketSheet';
import { commitPendingQtys } from '../useDebouncedQty';
import { BasketSummary, type DetailSheet } from './BasketSummary';
import { LineFilterSheet } from './LineFilterSheet';
import { LineInfoSheet } from './LineInfoSheet';
import { LineList } from './LineList';
import { PickFromListSheet } from './PickFromListSheet';

type BasketParams = Partial<Record<'id' | 'kind' | 'title' | 'storeId' | 'storeName', string>>;

function leave(): void {
  if (router.canGoBack()) router.back();
  else router.replace('/basket');
}

/** One basket: its sums, its lines, and everything that can be done to them. */
export function BasketDetailScreen() {
  const { id = '', storeId = '', storeName = '', ...params } = useLocalSearchParams<BasketParams>();
  const kind: ItemKind = params.kind === 'service' ? 'service' : 'goods';
  const [query, setQuery] = useState(EMPTY_LINE_QUERY);
  const [sheet, setSheet] = useState<DetailSheet | null>(null);
  const [infoLine, setInfoLine] = useState<OrderLine | null>(null);

  const isTyping = useIsTyping();
  const lines = useBasketLines(id, query);
  const basket = useBaskets(kind, 'draft').data?.find(({ orderHeaderId }) => orderHeaderId === id);
  const title = (basket ? basket.title : params.title) ?? '';
  const pages = lines.data?.pages ?? [];
  const header = pages[0]?.header ?? {};
  const rowCount = header.itemCount ?? pages.flatMap(page => page.lines).length;
  const filterCount = lineQueryCount(query);
  const close = () => setSheet(null);

  function open(next: DetailSheet) {
    // What is sent has to be what shows.
    if (next === 'send') commitPendingQtys();
    setSheet(next);
  }

  return (
    <>
      <ScreenHeader
        testID="header-basket-detail"
        title={title || 'اقلام سبد خرید'}
        subtitle={storeName}
        onBack={leave}
      />
      <Screen testID="screen-basket-detail" insetTop={false} scroll={false}>
        {/* Above the keyboard there is only room for the line whose quantity is typed. */}
        {(!isTyping || sheet !== null) && (
          <BasketSummary
            title={title}
            canEditTitle={basket !== undefined && canEditBasketTitle({ isDraft: true, header })}
            header={header}
            rowCount={rowCount}
            kind={kind}
            filterCount={filterCount}
            onOpen={open}
          />
        )}
        <LineList
          // Another query starts at its own top, and without the last one's error.
          key={JSON.stringify(query)}
          lines={lines}
          kind={kind}
          isFiltered={filterCount > 0}
          orderHeaderId={id}
          ownerNetworkId={storeId}
          onInfo={setInfoLine}
          // Whoever is about to send the basket has to see what isn't in it as wanted.
          onFailure={() => setSheet(open => (open === 'send' ? null : open))}
        />
      </Screen>
      {sheet === 'send' && (
        <SendBasketSheet
          basket={{ orderHeaderId: id, storeId, storeName, itemCount: rowCount }}
          kind={kind}
          onClose={close}
          onSent={leave}
        />
      )}
      {sheet === 'title' && (
        <EditBasketTitleSheet basket={basket ?? { orderHeaderId: id, storeName, title }} onClose={close} />
      )}
      {sheet === 'quick' && (
        <QuickAddSheet orderHeaderId={id} ownerNetworkId={storeId} kind={kind} onClose={close} />
      )}
      {sheet === 'list' && (
        <PickFromListSheet
          ownerNetworkId={storeId}
          storeName={storeName}
          kind={kind}
          onClose={close}
          onCreated={leave}
        />
      )}
      {sheet === 'filter' && (
        <LineFilterSheet
          value={query}
          onApply={applied => {
            setQuery(applied);
            close();
          }}
          onClose={close}
        />
      )}
      {infoLine && (
        <LineInfoSheet
          line={infoLine}
          kind={kind}
          ownerNetworkId={storeId}
          onClose={() => setInfoLine(null)}
        />
      )}
    </>
  );
}
