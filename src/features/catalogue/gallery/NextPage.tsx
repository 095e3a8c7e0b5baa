import { errorText } from '@/core/apiError';
import { ErrorState, Skeleton } from '@/design';
import { CellGap } from '@/features/lists/CellGap';

import type { useGallery } from '../queries';

/** Ends the list while a further page is on its way, or when that page didn't come. */
export function NextPage({ gallery }: { gallery: ReturnType<typeof useGallery> }) {
  if (!gallery.isFetchingNextPage && !gallery.isFetchNextPageError) return null;
  return (
    <>
      <CellGap />
      {gallery.isFetchingNextPage ? (
        <Skeleton height={160} />
      ) : (
        <ErrorState
          message={errorText(gallery.error, 'دریافت ادامهٔ فهرست انجام نشد.')}
          onRetry={() => void gallery.fetchNextPage()}
        />
      )}
    </>
  );
}
