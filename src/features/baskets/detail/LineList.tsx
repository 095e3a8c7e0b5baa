import { FlatList } from 'react-native';

import { errorText } from '@/core/apiError';
import { useReadError } from '@/core/useReadError';
import { EmptyState, ErrorState, Skeleton, useTheme } from '@/design';
import { CellGap } from '@/features/lists/CellGap';
import { distinctRows } from '@/features/lists/distinctRows';
import { NextPage } from '@/features/lists/NextPage';

import type { useBasketLines } from '../queries';
import { anyOfKind, type ItemKind, kindLabel, type OrderLine } from '../rules';
import { LineCard } from './LineCard';

interface LineListProps {
  lines: ReturnType<typeof useBasketLines>;
  kind: ItemKind;
  isFiltered: boolean;
  orderHeaderId: string;
  /** The seller. */
  ownerNetworkId: string;
  onInfo: (line: OrderLine) => void;
  /** A change of a line wasn't saved; its card says why. */
  onFailure: () => void;
}

/** The lines, or what stands for them until the first ones are there. */
export function LineList({ lines, kind, isFiltered, onInfo, ...card }: LineListProps) {
  const { space } = useTheme();
  const readError = useReadError(lines);

  async function loadMore() {
    if (!lines.hasNextPage || lines.isFetchingNextPage || lines.isFetchNextPageError) return;
    // A next page would break off a reload under way, so it waits for its end.
    if (lines.isFetching) await lines.refetch({ cancelRefetch: false });
    await lines.fetchNextPage({ cancelRefetch: false });
  }

  if (readError && !lines.data) {
    return (
      <ErrorState
        message={errorText(readError, 'دریافت اقلام این سبد با خطا مواجه شد.')}
        retrying={lines.isFetching}
        onRetry={() => void lines.refetch()}
      />
    );
  }
  if (!lines.data) return [1, 2].map(place => <Skeleton key={place} height={140} />);

  const rows = distinctRows(
    lines.data.pages.flatMap(page => page.lines),
    line => line.orderDetailId,
  );
  if (rows.length === 0) {
    return isFiltered ? (
      <EmptyState title={`هیچ ${anyOfKind(kind)} با این فیلترها یافت نشد.`} />
    ) : (
      <EmptyState
        title={`این سبد ${anyOfKind(kind)} ندارد.`}
        description={`از «انتخاب ${kindLabel(kind)} از گالری» اضافه کنید.`}
      />
    );
  }
  return (
    <FlatList
      testID="basket-lines"
      data={rows}
      keyExtractor={({ orderDetailId }) => orderDetailId}
      renderItem={({ item }) => <LineCard line={item} onInfo={() => onInfo(item)} {...card} />}
      ListFooterComponent={<NextPage list={lines} height={80} />}
      ItemSeparatorComponent={CellGap}
      contentContainerStyle={{ paddingBottom: space[4] }}
      onEndReached={() => void loadMore()}
      onEndReachedThreshold={0.4}
      refreshing={lines.isRefetching}
      onRefresh={() => void lines.refetch()}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}
