/*
 * Holds the seller's own warehouses and derives two more for each customer from the customer's
 * place in the list, so they need no storage.
 */
import { customers } from './businesses';
import { sampleId } from './ids';

export interface SampleWarehouse {
  warehouseId: string;
  warehouseName: string;
  city: string;
}

/** Users may only send transfers from the first two. */
export const warehouses: SampleWarehouse[] = [
  { warehouseId: sampleId('warehouse', 1), warehouseName: 'انبار مرکزی تهران', city: 'تهران' },
  { warehouseId: sampleId('warehouse', 2), warehouseName: 'انبار شعبهٔ کرج', city: 'کرج' },
  { warehouseId: sampleId('warehouse', 3), warehouseName: 'انبار اصفهان', city: 'اصفهان' },
];

export function warehousesOfCustomer(
  shopId: string,
): Pick<SampleWarehouse, 'warehouseId' | 'warehouseName'>[] {
  // Either id of a shop finds the same customer. An unknown shop gives -1 and still gets two
  // warehouses, numbered 999 and 1,999.
  const index = customers.findIndex(each => each.shopNetworkId === shopId || each.shopId === shopId);
  return [
    { warehouseId: sampleId('warehouse', 1_000 + index), warehouseName: 'انبار فروشگاه' },
    { warehouseId: sampleId('warehouse', 2_000 + index), warehouseName: 'انبار پشتیبان' },
  ];
}
