import type { UseInfiniteQueryResult } from '@tanstack/react-query';

import { errorText } from '@/core/apiError';
import { ErrorState, Skeleton } from '@/design';

import { CellGap } from './CellGap';

interface NextPageProps {
  list: Pick<
    UseInfiniteQueryResult,
    'isFetchingNextPage' | 'isFetchNextPageError' | 'error' | 'fetchNextPage'
  >;
  /** Of the placeholder. */
  height: number;
}

/** Ends a long list while a further page is on its way, or when that page didn't come. */
export function NextPage({ list, height }: NextPageProps) {
  if (!list.isFetchingNextPage && !list.isFetchNextPageError) return null;
  return (
    <>
      <CellGap />
      {list.isFetchingNextPage ? (
        <Skeleton height={height} />
      ) : (
        <ErrorState
          message={errorText(list.error, 'دریافت ادامهٔ فهرست انجام نشد.')}
          onRetry={() => void list.fetchNextPage()}
        />
      )}
    </>
  );
}
