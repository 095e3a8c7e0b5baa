import { Screen, ScreenHeader } from '@/design';
import { backToMore, MORE_ROUTE, useMoves, useRouteParams } from '@/patterns';

import { ChequeSearch } from './ChequeSearch';

/** The business's cheques, or with a `detailId` those of one counterparty. */
export function SearchChecksScreen() {
  const { detailId } = useRouteParams('detailId');
  const { goBack } = useMoves();
  return (
    <>
      <ScreenHeader
        testID="header-search-checks"
        title="چک"
        belowAppHeader
        onBack={detailId ? () => goBack(MORE_ROUTE) : backToMore}
      />
      <Screen testID="screen-search-checks" insetTop={false} scroll={false}>
        {/* The tab stays mounted; another counterparty's cheques start without the last search and rows. */}
        <ChequeSearch key={detailId} detailId={detailId || null} />
      </Screen>
    </>
  );
}
