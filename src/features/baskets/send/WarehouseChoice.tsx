/*
 * Offers the warehouses for delivery and passes each pick to the parent, which holds the chosen
 * value. Until the list has arrived, `NoAnswer` takes its place.
 */
import { choiceOf, NoAnswer, SingleChoice } from '@/patterns';

import { useWarehouses } from '../queries';

interface WarehouseChoiceProps {
  value: string | null;
  onChange: (warehouseId: string) => void;
}

export function WarehouseChoice({ value, onChange }: WarehouseChoiceProps) {
  const warehouses = useWarehouses(true);
  // An empty list is data too: it gets past this check, and `emptyText` tells the buyer what to
  // do.
  if (!warehouses.data)
    return <NoAnswer read={warehouses} heights={[48]} failureText="دریافت انبارها انجام نشد." />;
  return (
    <SingleChoice
      options={warehouses.data.map(({ warehouseId, warehouseName }) => choiceOf(warehouseId, warehouseName))}
      value={value}
      // The buyer can choose another warehouse, but not none.
      onChange={chosen => chosen && onChange(chosen)}
      searchPlaceholder="جستجوی انبار"
      listTitle="انبارها"
      emptyText="انباری تعریف نشده است؛ از وب در «آدرس انبارها» اضافه کنید."
      testID="basket-send-warehouse"
    />
  );
}
