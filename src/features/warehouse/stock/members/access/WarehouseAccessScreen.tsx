/*
 * Shows the warehouses with a search by name and a count, each row leading to that warehouse's
 * members. The search filters the loaded list on each render, so typing sends no request. RowList
 * gets the query as well as the filtered rows, which lets it deal with loading and failure.
 */
import { useState } from 'react';

import { EmptyState, SearchField } from '@/design';
import { backToMore, CountLine, RowList, shownOf } from '@/patterns';

import { WarehouseScreen } from '../../../kit';
import { useAccessWarehouses } from '../queries';
import { matchesName } from '../rules';
import { WarehouseRow } from './WarehouseRow';

export function WarehouseAccessScreen() {
  const [search, setSearch] = useState('');
  const warehouses = useAccessWarehouses();
  // Gives an empty list before the first answer, so the filter and the lengths need no check. The
  // count line tests `warehouses.data` itself, or it would show a count of zero while loading.
  const loaded = warehouses.data ?? [];
  // Comparing the two lists tells two empty cases apart: 5 loaded and 0 shown means that the
  // search found nothing, while 0 loaded means that there is no warehouse at all.
  const shown = loaded.filter(({ warehouseName }) => matchesName(warehouseName, search));

  return (
    <WarehouseScreen
      title="دسترسی‌های انبار"
      subtitle="سرپرست انبار و انباردار هر انبار"
      onBack={backToMore}
      testID="screen-warehouse-access"
      headerTestID="warehouse-access-header"
    >
      <SearchField
        value={search}
        onChangeText={setSearch}
        placeholder="نام انبار"
        accessibilityLabel="جستجوی انبار"
        busy={warehouses.isLoading}
        testID="input-warehouse-access-search"
      />
      {warehouses.data && (
        <CountLine text={shownOf(shown.length, loaded.length, 'انبار')} testID="warehouse-access-count" />
      )}
      <RowList
        read={warehouses}
        rows={shown}
        keyOf={row => row.warehouseId}
        renderRow={row => <WarehouseRow row={row} />}
        empty={
          <EmptyState
            title={loaded.length > 0 ? 'انباری با این جست‌وجو پیدا نشد.' : 'انباری برای نمایش وجود ندارد.'}
            testID="warehouse-access-empty"
          />
        }
        heights={[64, 64, 64]}
        failureText="دریافت فهرست انبارها انجام نشد."
        canRetryForbidden
        errorTestID="warehouse-access-error"
        testID="warehouse-access-list"
      />
    </WarehouseScreen>
  );
}
