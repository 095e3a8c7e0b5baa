import { Screen, ScreenHeader } from '@/design';
import { AccessGate, backToMore, MORE_ROUTE, useMoves, useRouteParams } from '@/patterns';

import { ChequeSearch } from './ChequeSearch';

const PAGE = { path: '/accounting/search-cheques', title: 'چک' };

/** All cheques, or only those of one counterparty if the route has a `detailId`. */
export function SearchChecksScreen() {
  const { detailId } = useRouteParams('detailId');
  const { goBack } = useMoves();
  return (
    <>
      <ScreenHeader
        testID="header-search-checks"
        title={PAGE.title}
        belowAppHeader
        onBack={detailId ? () => goBack(MORE_ROUTE) : backToMore}
      />
      <AccessGate pages={[PAGE]} screenTestID="screen-search-checks">
        <Screen testID="screen-search-checks" insetTop={false} scroll={false}>
          {/* The screen stays mounted. The key clears its search and rows for another counterparty. */}
          <ChequeSearch key={detailId} detailId={detailId || null} />
        </Screen>
      </AccessGate>
    </>
  );
}
