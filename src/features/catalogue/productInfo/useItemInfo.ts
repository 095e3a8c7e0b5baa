/*
 * Collects the pictures, features and descriptions of one item through TanStack Query. Each kind
 * is read once by the platform-wide id and once by the market item's id, and the two lists are
 * merged by the rules. Old pictures are a fallback, read only when both picture lists have settled
 * without a path. Each kind has its own loading flag, so one slow read doesn't hold back the
 * others.
 */
import { useQuery } from '@tanstack/react-query';

import { basketKeys } from '@/features/baskets/keys';

import type { GalleryItem } from '../rules';
import { type ItemDescriptions, mergedDescriptions, mergedFeatures, sortedPaths, type Spec } from './rules';
import { fetchItemDescriptions, fetchItemFeatures, fetchItemImages, fetchLegacyImages } from './service';

export interface ItemInfo {
  images: string[];
  imagesLoading: boolean;
  features: Spec[];
  featuresLoading: boolean;
  descriptions: ItemDescriptions;
  descriptionsLoading: boolean;
}

type ItemIds = Pick<
  GalleryItem,
  'baseItemId' | 'marketSourceBaseItemId' | 'marketAbbreviation' | 'oemPartNumber' | 'partNumber'
>;

export function useItemInfo(item: ItemIds): ItemInfo {
  // A missing id becomes an empty one, which disables its reads while the hooks still run in the
  // same order on each render.
  const baseId = item.baseItemId ?? '';
  const marketId = item.marketSourceBaseItemId ?? '';

  const baseImages = useInfoRead('images-base', baseId, signal =>
    fetchItemImages(baseId, 'BaseItems', signal),
  );
  const marketImages = useInfoRead('images-msbi', marketId, signal =>
    fetchItemImages(marketId, 'MarketSourceBaseItems', signal),
  );
  const paths = sortedPaths(marketImages.rows, baseImages.rows);
  // Waiting for both lists prevents a needless request for old pictures while one list is still on
  // its way.
  const hasReadImages = baseImages.isSettled && marketImages.isSettled;
  const legacyImages = useLegacyImages(item, hasReadImages && paths.length === 0);

  const baseFeatures = useInfoRead('features-base', baseId, signal =>
    fetchItemFeatures({ baseItemId: baseId }, signal),
  );
  const marketFeatures = useInfoRead('features-msbi', marketId, signal =>
    fetchItemFeatures({ marketSourceBaseItemId: marketId }, signal),
  );
  const baseTexts = useInfoRead('desc-base', baseId, signal =>
    fetchItemDescriptions(baseId, 'BaseItems', signal),
  );
  const marketTexts = useInfoRead('desc-msbi', marketId, signal =>
    fetchItemDescriptions(marketId, 'MarketSourceBaseItems', signal),
  );

  return {
    images: paths.length > 0 ? paths : legacyImages.rows,
    imagesLoading: !hasReadImages || legacyImages.isFetching,
    features: mergedFeatures(baseFeatures.rows, marketFeatures.rows),
    featuresLoading: !baseFeatures.isSettled || !marketFeatures.isSettled,
    descriptions: mergedDescriptions(marketTexts.rows, baseTexts.rows),
    descriptionsLoading: !baseTexts.isSettled || !marketTexts.isSettled,
  };
}

function useLegacyImages(item: ItemIds, isNeeded: boolean) {
  const marketAbbreviation = item.marketAbbreviation ?? '';
  const oemPartNumber = item.oemPartNumber ?? '';
  const partNumber = item.partNumber ?? '';
  // The joined id is never empty, because the separators remain even without values. The id check
  // in `useInfoRead` therefore can't stop this read, and the two numbers are tested here. The part
  // number may be missing.
  return useInfoRead(
    'images-legacy',
    [marketAbbreviation, oemPartNumber, partNumber].join('|'),
    signal => fetchLegacyImages({ marketAbbreviation, oemPartNumber, partNumber }, signal),
    isNeeded && marketAbbreviation !== '' && oemPartNumber !== '',
  );
}

/** Reads one list about the item. Without an id, nothing is read. A list that can't be read counts as empty. */
function useInfoRead<Row>(
  part: string,
  id: string,
  read: (signal: AbortSignal) => Promise<Row[]>,
  isNeeded = true,
) {
  const enabled = isNeeded && id !== '';
  // The key holds only `part` and `id`, not `read`. Two reads with the same `part` and `id` would
  // share one cached list, so each kind and table needs its own `part`.
  const { data, isFetched, isFetching } = useQuery({
    queryKey: basketKeys.info(part, id),
    // The signal lets TanStack Query cancel the request once its result is no longer needed.
    queryFn: ({ signal }) => read(signal),
    enabled,
  });
  // `isFetched` also becomes true when a read has finally failed, and a disabled read counts as
  // settled, so neither keeps a loading flag on.
  return { rows: data ?? [], isSettled: !enabled || isFetched, isFetching };
}
