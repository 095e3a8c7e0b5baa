import type { MenuPage } from '@/patterns';

import { Cardex } from './Cardex';
import { WarehouseGate } from '../../WarehouseGate';

const PAGE: MenuPage = { path: '/warehouse/warehouse-cardex', title: 'کاردکس کالا' };

/** Its route lies outside the warehouse group, whose layout guards the others. */
export function CardexScreen() {
  return (
    <WarehouseGate page={PAGE}>
      <Cardex />
    </WarehouseGate>
  );
}
