/*
 * Decides what stands in the place of the gallery's items: an error with a retry, two skeletons,
 * an empty text or the list. The checks run in that order, and the first two depend on whether any
 * data has been loaded yet.
 */
import { errorText } from '@/core/apiError';
import { useReadError } from '@/core/useReadError';
import { EmptyState, ErrorState, Skeleton } from '@/design';
import { anyOfKind, type ItemKind, kindPlural } from '@/features/baskets/rules';
import { distinctRows } from '@/features/lists/distinctRows';

import type { useGallery } from '../queries';
import { CatalogList, type CatalogListProps } from './CatalogList';

interface CatalogBodyProps extends Omit<CatalogListProps, 'items'> {
  kind: ItemKind;
  gallery: ReturnType<typeof useGallery>;
}

/** The items, or what stands for them until the first ones are there. */
export function CatalogBody({ kind, gallery, ...list }: CatalogBodyProps) {
  const readError = useReadError(gallery);

  // An error takes over only while there is no data. If a later read fails, the items that are
  // already loaded stay on screen.
  if (readError && !gallery.data) {
    return (
      <ErrorState
        message={errorText(readError, `دریافت ${kindPlural(kind)} انجام نشد.`)}
        retrying={gallery.isFetching}
        onRetry={() => void gallery.refetch()}
      />
    );
  }
  if (!gallery.data) {
    return (
      <>
        <Skeleton height={220} />
        <Skeleton height={220} />
      </>
    );
  }
  // The pages are joined before distinctRows runs, so it also sees an item that comes back on two
  // pages.
  const items = distinctRows(
    gallery.data.pages.flatMap(page => page.list),
    item => item.itemId,
  );
  if (items.length === 0) return <EmptyState title={`${anyOfKind(kind)} با این جستجو یا فیلتر پیدا نشد.`} />;
  return <CatalogList gallery={gallery} items={items} {...list} />;
}
