import type { IconName, MenuGroupId } from '../more/menu';

/** A page that can occupy a slot of the bottom bar. */
export interface BarOption {
  id: string;
  title: string;
  icon: IconName;
  path: string;
  group: MenuGroupId;
  menuPath?: string;
  /** Offered only while the assistant is available. */
  assistant?: true;
  buyerOnly?: true;
}

/** In the order of the last fallback when slots are filled. */
export const BAR_OPTIONS: readonly BarOption[] = [
  { id: 'home', title: 'داشبورد', icon: 'view-dashboard-outline', path: '/', group: 'general' },
  { id: 'products', title: 'کالاها', icon: 'package-variant-closed', path: '/products', group: 'sale' },
  {
    id: 'buyerProforma',
    title: 'پیش فاکتور',
    icon: 'file-document-check-outline',
    path: '/buyer-proforma',
    group: 'purchase',
    menuPath: '/buyer/buyer-order-list',
    buyerOnly: true,
  },
  {
    id: 'sale',
    title: 'فروش کالا',
    icon: 'file-document-edit-outline',
    path: '/create-invoice',
    group: 'sale',
    menuPath: '/seller/create-invoice',
  },
  {
    id: 'serviceSale',
    title: 'فروش خدمت',
    icon: 'account-wrench-outline',
    path: '/create-service-invoice',
    group: 'sale',
    menuPath: '/seller/create-service-invoice',
  },
  { id: 'orders', title: 'سفارش‌ها', icon: 'receipt-text-outline', path: '/orders', group: 'sale' },
  {
    id: 'assistant',
    title: 'چت‌بات',
    icon: 'robot-outline',
    path: '/assistant',
    group: 'general',
    assistant: true,
  },
  {
    id: 'sellerCatalog',
    title: 'گالری',
    icon: 'shopping-search-outline',
    path: '/seller-catalog',
    group: 'purchase',
    menuPath: '/buyer/basket',
  },
  {
    id: 'basket',
    title: 'سبد خرید',
    icon: 'cart-outline',
    path: '/basket',
    group: 'purchase',
    menuPath: '/buyer/basket',
  },
  {
    id: 'receivables',
    title: 'پیگیری مطالبات',
    icon: 'cash-clock',
    path: '/reports-receivables',
    group: 'finance',
    menuPath: '/accounting/receivables-aging',
  },
  {
    id: 'customerCard',
    title: 'کارت حساب',
    icon: 'account-details-outline',
    path: '/customer-card',
    group: 'finance',
    menuPath: '/accounting/customer-card',
  },
  {
    id: 'creditManagement',
    title: 'اعتبارات',
    icon: 'credit-card-settings-outline',
    path: '/credit-management',
    group: 'finance',
    menuPath: '/accounting/credit-management',
  },
  {
    id: 'debts',
    title: 'بدهی‌ها',
    icon: 'cash-minus',
    path: '/reports-debts',
    group: 'finance',
    menuPath: '/accounting/source-debt-list',
  },
  {
    id: 'stock',
    title: 'موجودی انبار',
    icon: 'warehouse',
    path: '/warehouse/inventory',
    group: 'warehouse',
    menuPath: '/warehouse/inventory',
  },
  {
    id: 'cardex',
    title: 'کاردکس کالا',
    icon: 'clipboard-text-clock-outline',
    path: '/warehouse-cardex',
    group: 'warehouse',
    menuPath: '/warehouse/warehouse-cardex',
  },
  {
    id: 'myCommission',
    title: 'پورسانت من',
    icon: 'cash-multiple',
    path: '/my-commission',
    group: 'sale',
    menuPath: '/seller/my-commission',
  },
  {
    id: 'searchCheques',
    title: 'چک',
    icon: 'checkbook',
    path: '/search-checks',
    group: 'finance',
    menuPath: '/accounting/search-cheques',
  },
  {
    id: 'dueReminders',
    title: 'یادآورهای سررسید',
    icon: 'bell-alert-outline',
    path: '/due-reminders',
    group: 'finance',
    menuPath: '/accounting/due-reminders',
  },
  {
    id: 'cashFlow',
    title: 'جریان نقدی',
    icon: 'cash-sync',
    path: '/reports-cash-flow',
    group: 'finance',
    menuPath: '/accounting/cash-flow',
  },
  {
    id: 'allocate',
    title: 'آدرس‌دهی کالاها',
    icon: 'map-marker-radius-outline',
    path: '/warehouse/allocate',
    group: 'warehouse',
    menuPath: '/warehouse/allocate',
  },
  {
    id: 'warehouseTransfer',
    title: 'انتقال بین انباری',
    icon: 'swap-horizontal',
    path: '/warehouse/transfer',
    group: 'warehouse',
    menuPath: '/warehouse/inter-warehouse-transfer-list',
  },
  {
    id: 'supportTickets',
    title: 'پشتیبانی',
    icon: 'lifebuoy',
    path: '/support-tickets',
    group: 'general',
    menuPath: '/support/tickets',
  },
];

/** Always the last item of the bar; no slot, never stored and never offered. */
export const MORE_ITEM: Pick<BarOption, 'id' | 'title' | 'icon' | 'path'> = {
  id: 'more',
  title: 'بیشتر',
  icon: 'dots-horizontal',
  path: '/more',
};
