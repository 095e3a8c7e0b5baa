import { ApiError } from '@/core/apiError';
import { ErrorState, Skeleton } from '@/design';

import type { useGallery } from '../queries';

/** Ends the list while a further page is on its way, or when that page didn't come. */
export function NextPage({ gallery }: { gallery: ReturnType<typeof useGallery> }) {
  if (gallery.isFetchingNextPage) return <Skeleton height={160} />;
  if (!gallery.isFetchNextPageError) return null;
  return (
    <ErrorState
      message={gallery.error instanceof ApiError ? gallery.error.message : 'دریافت ادامهٔ فهرست انجام نشد.'}
      onRetry={() => void gallery.fetchNextPage()}
    />
  );
}
