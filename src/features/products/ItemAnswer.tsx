import type { ReactNode } from 'react';

import { useReadError } from '@/core/useReadError';
import { EmptyState, Skeleton } from '@/design';

import type { useProductItem } from './queries';
import { ReadFailure } from './ReadFailure';
import { NOUN, type ProductKind, type ProductRow } from './rules';

interface ItemAnswerProps {
  kind: ProductKind;
  item: ReturnType<typeof useProductItem>;
  /** Of the placeholders, from the top. */
  heights: readonly number[];
  /** Off while the screen waits for something else too. */
  isReady?: boolean;
  notFoundHint?: string;
  /** Draws the item; what it can't draw counts as not found. */
  children: (row: ProductRow) => ReactNode;
}

/** The body of a screen about one item. A failed reload leaves the item that is held where it is. */
export function ItemAnswer(props: ItemAnswerProps) {
  const { kind, item, heights, isReady = true, notFoundHint, children } = props;
  const error = useReadError(item);

  if (!isReady || (item.isPending && !error)) {
    return heights.map(height => <Skeleton key={height} height={height} />);
  }
  if (error && !item.data) {
    return (
      <ReadFailure error={error} sentence={`دریافت اطلاعات ${NOUN[kind]} با خطا مواجه شد.`} read={item} />
    );
  }
  return (
    (item.data && children(item.data)) || (
      <EmptyState title={`${NOUN[kind]} پیدا نشد`} description={notFoundHint} />
    )
  );
}
