import type { GlyphName } from '@/design';

import { MENU_ITEMS, type MenuGroupId } from '../more/menu';

/** A page that the user can put into the bottom bar. */
export interface BarOption {
  id: string;
  title: string;
  icon: GlyphName;
  path: string;
  group: MenuGroupId;
  menuPath?: string;
  /** Offered only while the assistant is available. */
  assistant?: true;
  buyerOnly?: true;
}

/** Makes an option from an entry of the menu. */
function menuPage(key: string): BarOption {
  const { title, icon, route, group, menuPath } = MENU_ITEMS.find(item => item.key === key)!;
  return { id: key, title, icon, path: route, group, menuPath };
}

/** If the user's choice and the defaults don't fill the bar, the first available options follow. */
export const BAR_OPTIONS: readonly BarOption[] = [
  { id: 'home', title: 'داشبورد', icon: 'view-dashboard-outline', path: '/', group: 'general' },
  { id: 'products', title: 'کالاها', icon: 'package-variant-closed', path: '/products', group: 'sale' },
  { ...menuPage('buyerProforma'), buyerOnly: true },
  menuPage('sale'),
  menuPage('serviceSale'),
  { id: 'orders', title: 'سفارش‌ها', icon: 'receipt-text-outline', path: '/orders', group: 'sale' },
  {
    id: 'assistant',
    title: 'چت‌بات',
    icon: 'robot-outline',
    path: '/assistant',
    group: 'general',
    assistant: true,
  },
  menuPage('sellerCatalog'),
  // Opened from the bar, the basket has no button back to the menu.
  { ...menuPage('basket'), path: '/basket' },
  menuPage('receivables'),
  { ...menuPage('customerCard'), title: 'کارت حساب' },
  menuPage('creditManagement'),
  menuPage('debts'),
  menuPage('stock'),
  menuPage('cardex'),
  menuPage('myCommission'),
  menuPage('searchCheques'),
  menuPage('dueReminders'),
  menuPage('cashFlow'),
  menuPage('allocate'),
  menuPage('warehouseTransfer'),
  { ...menuPage('supportTickets'), title: 'پشتیبانی' },
];

/** Always the last item of the bar. It isn't one of the slots, so the user can't change it. */
export const MORE_ITEM: Pick<BarOption, 'id' | 'title' | 'icon' | 'path'> = {
  id: 'more',
  title: 'بیشتر',
  icon: 'dots-horizontal',
  path: '/more',
};
