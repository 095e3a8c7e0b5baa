import { Screen, ScreenHeader } from '@/design';
import { AccessGate, backToMore, MORE_ROUTE, useMoves, useRouteParams } from '@/patterns';

import { ChequeSearch } from './ChequeSearch';

const PAGE = { path: '/accounting/search-cheques', title: 'چک' };

/** The business's cheques, or with a `detailId` those of one counterparty. */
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
          {/* The tab stays mounted; another counterparty's cheques start without the last search and rows. */}
          <ChequeSearch key={detailId} detailId={detailId || null} />
        </Screen>
      </AccessGate>
    </>
  );
}
