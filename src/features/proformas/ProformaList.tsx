import { FlatList, View } from 'react-native';

import { useReadError } from '@/core/useReadError';
import { EmptyState, ErrorState, Skeleton, useTheme } from '@/design';
import { CellGap } from '@/features/lists/CellGap';

import { ProformaCard } from './ProformaCard';
import { useProformaList } from './queries';
import type { OrderSummaryRow } from './rules';

interface ProformaListProps {
  returned: boolean;
  onOpen: (row: OrderSummaryRow) => void;
}

export function ProformaList({ returned, onOpen }: ProformaListProps) {
  const { space } = useTheme();
  const query = useProformaList(returned);
  const readError = useReadError(query);
  const rows = query.data ?? [];
  const refresh = () => void query.refetch();

  if (readError && rows.length === 0) {
    return (
      <ErrorState
        testID="proforma-error"
        message="دریافت پیش فاکتورها انجام نشد."
        retrying={query.isFetching}
        onRetry={refresh}
      />
    );
  }
  if (query.isPending) {
    return (
      <View testID="proforma-loading" style={{ gap: space[3] }}>
        <Skeleton height={96} />
        <Skeleton height={96} />
      </View>
    );
  }
  return (
    <FlatList
      testID="proforma-list"
      data={rows}
      keyExtractor={({ orderHeaderId }) => orderHeaderId}
      renderItem={({ item }) => <ProformaCard row={item} returned={returned} onOpen={() => onOpen(item)} />}
      ListEmptyComponent={
        <EmptyState
          testID="proforma-empty"
          title={returned ? 'پیش فاکتور بازگشت خورده‌ای ندارید.' : 'پیش فاکتوری در انتظار بررسی ندارید.'}
        />
      }
      ItemSeparatorComponent={CellGap}
      contentContainerStyle={{ paddingBottom: space[4] }}
      refreshing={query.isRefetching}
      onRefresh={refresh}
    />
  );
}
