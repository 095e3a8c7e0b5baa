import type { MenuPage } from '@/patterns';

import { WarehouseGate } from '../../WarehouseGate';
import { Cardex } from './Cardex';

const PAGE: MenuPage = { path: '/warehouse/warehouse-cardex', title: 'کاردکس کالا' };

/** Its route lies outside the warehouse group, whose layout guards the others. */
export function CardexScreen() {
  return (
    <WarehouseGate page={PAGE}>
      <Cardex />
    </WarehouseGate>
  );
}
