/*
 * Lets in users who have one of the two order pages in their menu, and passes on only the kinds
 * whose own menu path they can open.
 */
import { useAccess } from '@/core/session/useAccess';
import { AccessGate, type MenuPage } from '@/patterns';

import { MENU_PATH, ORDER_KINDS } from '../rules';
import { OrderTracking } from './OrderTracking';

/**
 * Has to cover the same paths as `ORDER_KINDS`, since `OrderTracking` needs at least one kind.
 */
const PAGES: readonly MenuPage[] = [
  { path: MENU_PATH.sale, title: 'ردیابی درخواست فروش' },
  { path: MENU_PATH.purchase, title: 'ردیابی درخواست خرید' },
];

export function OrdersScreen() {
  const { can } = useAccess();
  return (
    <AccessGate pages={PAGES} screenTestID="screen-orders" deniedTestID="orders-no-access">
      <OrderTracking kinds={ORDER_KINDS.filter(kind => can({ anyMenuPath: [MENU_PATH[kind]] }))} />
    </AccessGate>
  );
}
