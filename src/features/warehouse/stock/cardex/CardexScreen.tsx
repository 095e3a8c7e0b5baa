import type { MenuPage } from '@/patterns';

import { WarehouseGate } from '../../WarehouseGate';
import { Cardex } from './Cardex';

const PAGE: MenuPage = { path: '/warehouse/warehouse-cardex', title: 'کاردکس کالا' };

/** This route isn't in the warehouse group, whose layout checks the access to the other screens. */
export function CardexScreen() {
  return (
    <WarehouseGate page={PAGE}>
      <Cardex />
    </WarehouseGate>
  );
}
