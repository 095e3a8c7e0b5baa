/*
 * Shows one draft basket with its lines, a summary above them and the sheets that act on it. The
 * route parameters give the first title and seller, and the basket from the list of drafts
 * replaces them once it is found. Basket holds the filter, the open sheet and the line whose
 * details are shown; the summary, the list and the sheets change these through callbacks. Sending
 * the basket, or creating from the seller's list, leaves the screen.
 */
import { useState } from 'react';

import { kindOf } from '@/core/server/itemKinds';
import { Screen, ScreenHeader } from '@/design';
import { AccessGate, SheetSlot, useLastShown, useMoves, useRouteParams } from '@/patterns';

import { EditBasketTitleSheet } from '../EditBasketTitleSheet';
import { useBasketLines, useBaskets } from '../queries';
import { QuickAddSheet } from '../quickAdd/QuickAddSheet';
import {
  BASKET_PAGE,
  canEditBasketTitle,
  EMPTY_LINE_QUERY,
  type LineQuery,
  lineQueryCount,
  type OrderLine,
} from '../rules';
import { SendBasketSheet } from '../send/SendBasketSheet';
import { BasketSummary, type DetailSheet } from './BasketSummary';
import { LineFilterSheet } from './LineFilterSheet';
import { LineInfoSheet } from './LineInfoSheet';
import { LineList } from './LineList';
import { PickFromListSheet } from './PickFromListSheet';

/**
 * Keeps the reads behind the access check: Basket, which starts them, is a child of AccessGate and
 * not part of this component. The gate gets its own header, so that the user can go back from
 * there too.
 */
export function BasketDetailScreen() {
  const { goBack } = useMoves();
  const leave = () => goBack('/basket');
  return (
    <AccessGate
      pages={[BASKET_PAGE]}
      screenTestID="screen-basket-detail"
      header={<ScreenHeader title="اقلام سبد خرید" onBack={leave} />}
    >
      <Basket onLeave={leave} />
    </AccessGate>
  );
}

function Basket({ onLeave }: { onLeave: () => void }) {
  const { id, ...params } = useRouteParams('id', 'kind', 'title', 'storeId', 'storeName');
  const kind = kindOf(params.kind);
  const [query, setQuery] = useState(EMPTY_LINE_QUERY);
  // Holds one name, so two of these sheets can't be open together.
  const [sheet, setSheet] = useState<DetailSheet | null>(null);
  // Kept apart from sheet, as it holds the line itself and not a name. Null means that no details
  // are open.
  const [infoLine, setInfoLine] = useState<OrderLine | null>(null);

  const lines = useBasketLines(id, query);
  // Undefined while the drafts load, and also if the basket isn't among them; the values below
  // then come from the route.
  const basket = useBaskets(kind, 'draft').data?.find(({ orderHeaderId }) => orderHeaderId === id);
  // Once the basket is found, its title counts even if it is null. Otherwise a title that was just
  // cleared would come back from the route parameters.
  const title = (basket ? basket.title : params.title) ?? '';
  // The address may name the wrong seller, so the basket's own seller comes first.
  const storeId = basket?.storeId || params.storeId;
  const storeName = basket?.storeName || params.storeName;
  // The header is the same for all filters, so the last one can stay while other lines load.
  const header = useLastShown(lines.data?.pages[0].header);
  // The header's count comes first, and 0 is kept. Without it, the rows of the pages loaded so far
  // are counted, so two pages of 20 and 5 lines give 40 minus 15, that is 25. Before the first
  // page it is undefined.
  const rowCount = header?.itemCount ?? lines.data?.pages.flatMap(page => page.lines).length;
  const filterCount = lineQueryCount(query);
  const close = () => setSheet(null);

  // Gets the visibility as a separate value, so a sheet can still be drawn by its name while it is
  // not visible.
  function sheetOf(name: DetailSheet, visible: boolean) {
    const frame = { visible, onClose: close };
    // Carries what is known even without the basket's record, so that the sheets can work from the
    // route parameters alone.
    const row = { orderHeaderId: id, storeId, storeName, title, itemCount: rowCount };
    switch (name) {
      case 'send':
        // A basket that has been sent is no draft any more, so the screen is left instead of just
        // closing the sheet.
        return <SendBasketSheet basket={row} kind={kind} onSent={onLeave} {...frame} />;
      case 'title':
        // Prefers the record from the list, whose title is renewed after a save, over the one put
        // together from the route.
        return <EditBasketTitleSheet basket={basket ?? row} {...frame} />;
      case 'quick':
        return <QuickAddSheet orderHeaderId={id} ownerNetworkId={storeId} kind={kind} {...frame} />;
      case 'list':
        return (
          <PickFromListSheet
            ownerNetworkId={storeId}
            storeName={storeName}
            kind={kind}
            onCreated={onLeave}
            {...frame}
          />
        );
      case 'filter':
        return <LineFilterSheet value={query} onApply={applyQuery} {...frame} />;
    }
  }

  // Takes the whole new query at once. As the query is also the list's key, a changed one mounts
  // LineList anew, and any state inside it is lost.
  function applyQuery(applied: LineQuery) {
    setQuery(applied);
    close();
  }

  return (
    <>
      <ScreenHeader
        testID="header-basket-detail"
        title={title || 'اقلام سبد خرید'}
        subtitle={storeName}
        onBack={onLeave}
      />
      <Screen testID="screen-basket-detail" insetTop={false} scroll={false}>
        <LineList
          // After a change of the query, the list starts at the top.
          key={JSON.stringify(query)}
          lines={lines}
          header={
            <BasketSummary
              title={title}
              canEditTitle={basket !== undefined && canEditBasketTitle({ isDraft: true, header })}
              header={header}
              rowCount={rowCount}
              kind={kind}
              filterCount={filterCount}
              onOpen={setSheet}
            />
          }
          kind={kind}
          isFiltered={filterCount > 0}
          orderHeaderId={id}
          ownerNetworkId={storeId}
          onInfo={setInfoLine}
          // Closes the send sheet, so that the buyer sees which change has failed.
          onFailure={() => setSheet(open => (open === 'send' ? null : open))}
        />
      </Screen>
      <SheetSlot sheet={sheet}>{sheetOf}</SheetSlot>
      <SheetSlot sheet={infoLine}>
        {(line, visible) => (
          <LineInfoSheet
            visible={visible}
            line={line}
            kind={kind}
            ownerNetworkId={storeId}
            onClose={() => setInfoLine(null)}
          />
        )}
      </SheetSlot>
    </>
  );
}
