/*
 * Lets the user pick a warehouse and shows its items. The warehouse is worked out on each render
 * from the user's choice, the route and the fetched warehouses, so no effect has to copy one into
 * another. The prompt appears only once the warehouses are there and none of them is selected.
 */
import { useState } from 'react';

import { Answer, backToMore, useRouteParams } from '@/patterns';

import { WarehouseScreen } from '../../../kit';
import { WarehouseChips } from '../../widgets/WarehouseChips';
import { WarehousePrompt } from '../../widgets/WarehousePrompt';
import { useAllocateWarehouses } from '../queries';
import { AllocateList } from './AllocateList';

export function AllocateListScreen() {
  const params = useRouteParams('warehouseId');
  // Empty until a chip is pressed; a warehouse from the route is not copied in here.
  const [chosenId, setChosenId] = useState('');
  const warehouses = useAllocateWarehouses();
  // With a single warehouse there is nothing to choose, so it is taken at once.
  const onlyId = warehouses.data?.length === 1 ? warehouses.data[0].warehouseId : '';
  // The user's choice goes before the route: opened with "a" and then switched to "b", the screen
  // shows "b". An id from the route also lets the list start before the warehouses have arrived.
  const warehouseId = chosenId || params.warehouseId || onlyId;

  return (
    <WarehouseScreen
      title="آدرس‌دهی کالاها"
      subtitle="جایگاه کالاها در انبار"
      onBack={backToMore}
      testID="screen-allocate"
      headerTestID="allocate-header"
    >
      <Answer
        read={warehouses}
        heights={[36]}
        failureText="دریافت فهرست انبارها انجام نشد."
        canRetryForbidden
        hasOwnWords
        errorTestID="allocate-warehouses-error"
      >
        {rows => (
          <WarehouseChips
            warehouses={rows}
            value={warehouseId}
            onChange={setChosenId}
            testID="allocate-warehouse"
          />
        )}
      </Answer>
      {warehouseId ? (
        <AllocateList warehouseId={warehouseId} />
      ) : (
        warehouses.data && (
          <WarehousePrompt
            warehouses={warehouses.data}
            icon="warehouse"
            title="برای دیدن کالاها ابتدا انبار را انتخاب کنید."
            description="انبار را از ردیف بالای صفحه انتخاب کنید."
            testID="allocate-prompt"
          />
        )
      )}
    </WarehouseScreen>
  );
}
