import { ScreenHeader } from '@/design';
import { AccessGate, backToMore, type MenuPage } from '@/patterns';

import { Cardex } from './Cardex';

const PAGE: MenuPage = { path: '/warehouse/warehouse-cardex', title: 'کاردکس کالا' };

/** Its route lies outside the warehouse group, whose layout guards the others. */
export function CardexScreen() {
  return (
    <AccessGate
      pages={[PAGE]}
      header={<ScreenHeader title={PAGE.title} onBack={backToMore} belowAppHeader />}
      deniedTestID="warehouse-no-access"
    >
      <Cardex />
    </AccessGate>
  );
}
