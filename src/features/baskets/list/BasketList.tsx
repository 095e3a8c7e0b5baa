import { FlatList } from 'react-native';

import { errorText } from '@/core/apiError';
import { useReadError } from '@/core/useReadError';
import { EmptyState, ErrorState, Skeleton, useTheme } from '@/design';
import { CellGap } from '@/features/lists/CellGap';

import type { useBaskets } from '../queries';
import type { BasketRow, BasketView } from '../rules';
import { type BasketAction, BasketCard } from './BasketCard';
import { basketsOfView, findBaskets } from './rules';

interface BasketListProps {
  baskets: ReturnType<typeof useBaskets>;
  view: BasketView;
  search: string;
  onOpen: (basket: BasketRow) => void;
  onAct: (action: BasketAction, basket: BasketRow) => void;
}

export function BasketList({ baskets, view, search, onOpen, onAct }: BasketListProps) {
  const { space } = useTheme();
  const readError = useReadError(baskets);
  const refresh = () => void baskets.refetch();

  if (readError && !baskets.data) {
    return (
      <ErrorState
        message={errorText(readError, 'دریافت فهرست سبدهای خرید با خطا مواجه شد.')}
        retrying={baskets.isFetching}
        onRetry={refresh}
      />
    );
  }
  if (!baskets.data) return [1, 2].map(place => <Skeleton key={place} height={120} />);
  return (
    <FlatList
      testID="basket-list"
      data={findBaskets(basketsOfView(view, baskets.data), search)}
      keyExtractor={({ orderHeaderId }) => orderHeaderId}
      renderItem={({ item }) => (
        <BasketCard basket={item} onOpen={() => onOpen(item)} onAct={action => onAct(action, item)} />
      )}
      ListEmptyComponent={
        <EmptyState title={search ? 'سبدی با این جستجو پیدا نشد.' : 'هیچ سبد خریدی برای نمایش وجود ندارد.'} />
      }
      ItemSeparatorComponent={CellGap}
      contentContainerStyle={{ paddingBottom: space[4] }}
      refreshing={baskets.isRefetching}
      onRefresh={refresh}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}
