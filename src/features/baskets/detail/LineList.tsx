import { FlatList } from 'react-native';

import { errorText } from '@/core/apiError';
import { useReadError } from '@/core/useReadError';
import { EmptyState, ErrorState, Skeleton, useTheme } from '@/design';
import { CellGap } from '@/features/lists/CellGap';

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
}

/** The lines, or what stands for them until the first ones are there. */
export function LineList({ lines, kind, isFiltered, orderHeaderId, ownerNetworkId, onInfo }: LineListProps) {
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

  const rows = lines.data.pages.flatMap(page => page.lines);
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
      renderItem={({ item }) => (
        <LineCard
          line={item}
          orderHeaderId={orderHeaderId}
          ownerNetworkId={ownerNetworkId}
          onInfo={() => onInfo(item)}
        />
      )}
      ListFooterComponent={<NextLines lines={lines} />}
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

/** Ends the list while further lines are on their way, or when they didn't come. */
function NextLines({ lines }: Pick<LineListProps, 'lines'>) {
  if (lines.isFetchingNextPage) return <Skeleton height={80} />;
  if (!lines.isFetchNextPageError) return null;
  return (
    <ErrorState
      message={errorText(lines.error, 'دریافت اقلام این سبد با خطا مواجه شد.')}
      onRetry={() => void lines.fetchNextPage()}
    />
  );
}
