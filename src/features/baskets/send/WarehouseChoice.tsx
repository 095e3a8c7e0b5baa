import { Skeleton } from '@/design';

import { useWarehouses } from '../queries';
import { choiceOf, SingleChoice } from '../SingleChoice';

interface WarehouseChoiceProps {
  value: string | null;
  onChange: (warehouseId: string) => void;
}

export function WarehouseChoice({ value, onChange }: WarehouseChoiceProps) {
  const { data: warehouses = [], isPending } = useWarehouses(true);
  if (isPending) return <Skeleton height={48} />;
  return (
    <SingleChoice
      options={warehouses.map(({ warehouseId, warehouseName }) => choiceOf(warehouseId, warehouseName))}
      value={value}
      // A warehouse can be replaced, not taken away.
      onChange={chosen => chosen && onChange(chosen)}
      searchPlaceholder="جستجوی انبار"
      listTitle="انبارها"
      emptyText="انباری تعریف نشده است؛ از وب در «آدرس انبارها» اضافه کنید."
      testID="basket-send-warehouse"
    />
  );
}
