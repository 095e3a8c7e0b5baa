/*
 * Turns the result of a basket query into a list of cards. The rows are first narrowed to the view
 * and then to the search text, on each render and without a new request.
 */
import { EmptyState } from '@/design';
import { RowList } from '@/patterns';

import type { useBaskets } from '../queries';
import type { BasketRow, BasketView } from '../rules';
import { BASKETS_FAILED } from '../texts';
import { type BasketAction, BasketCard } from './BasketCard';
import { basketsOfView, findBaskets } from './rules';

interface BasketListProps {
  /**
   * The whole query result and not just its rows, since RowList also receives it as its read.
   */
  baskets: ReturnType<typeof useBaskets>;
  view: BasketView;
  search: string;
  /**
   * Here the callbacks take the basket; each card gets versions already bound to its own row.
   */
  onOpen: (basket: BasketRow) => void;
  onAct: (action: BasketAction, basket: BasketRow) => void;
}

export function BasketList({ baskets, view, search, onOpen, onAct }: BasketListProps) {
  return (
    <RowList
      testID="basket-list"
      read={baskets}
      rows={findBaskets(basketsOfView(view, baskets.data ?? []), search)}
      keyOf={({ orderHeaderId }) => orderHeaderId}
      renderRow={basket => (
        <BasketCard basket={basket} onOpen={() => onOpen(basket)} onAct={action => onAct(action, basket)} />
      )}
      empty={
        <EmptyState title={search ? 'سبدی با این جستجو پیدا نشد.' : 'هیچ سبد خریدی برای نمایش وجود ندارد.'} />
      }
      heights={[120, 120]}
      failureText={BASKETS_FAILED}
    />
  );
}
