import type { ReactNode } from 'react';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { EmptyState } from '@/design';
import { Answer } from '@/patterns';

import type { useProductItem } from './queries';
import type { ProductRow } from './rules';

interface ItemAnswerProps {
  kind: ItemKind;
  item: ReturnType<typeof useProductItem>;
  /** The heights of the placeholders. */
  heights: readonly number[];
  notFoundHint?: string;
  /** Renders the item. If it returns null, the item counts as not found. */
  children: (row: ProductRow) => ReactNode;
}

/** The body of a screen about one item. */
export function ItemAnswer({ kind, item, heights, notFoundHint, children }: ItemAnswerProps) {
  const { noun } = ITEM_KINDS[kind];
  return (
    <Answer read={item} heights={heights} failureText={`دریافت اطلاعات ${noun} با خطا مواجه شد.`}>
      {row => (row && children(row)) || <EmptyState title={`${noun} پیدا نشد`} description={notFoundHint} />}
    </Answer>
  );
}
