/*
 * Holds the static data of the More page: the groups and the entries that belong to them.
 * MoreScreen filters the entries by access and search text, places the remaining ones by their
 * group id, and pushes an entry's route when its row is pressed. Each entry thus links a
 * permission in the web panel to a screen of the app, and the two paths are independent strings.
 */
import type { GlyphName } from '@/design';

/**
 * Shared by the groups and the entries, so a misspelt group in either list fails type checking.
 * The compiler doesn't notice an id that has no row in MENU_GROUPS, so a new id needs a row there
 * as well. The ids also end up in test ids, such as more-group-sale, and in the list of folded
 * groups.
 */
export type MenuGroupId = 'sale' | 'purchase' | 'warehouse' | 'finance' | 'hr' | 'general';

export interface MenuGroup {
  id: MenuGroupId;
  /**
   * Shown in the group's header and spoken together with the number of entries.
   */
  title: string;
  icon: GlyphName;
}

export interface MoreMenuItem {
  /**
   * Must be unique, as it is the React key of the row and the end of its test id: 'stock' gives
   * more-item-stock. 'signOut' is taken by the row that MoreScreen adds itself.
   */
  key: string;
  /**
   * Also handed to the search, so a new wording can change which queries find the entry.
   */
  title: string;
  icon: GlyphName;
  /**
   * Places the entry under its heading, whatever its position in the list: 'personnel' belongs to
   * 'hr' although it follows the support entries of 'general'.
   */
  group: MenuGroupId;
  /** The page of the web panel that grants the entry. An entry without one is for everybody. */
  menuPath?: string;
  /**
   * Goes to router.push unchanged, so it may carry a query, as in '/basket?from=more'. It need not
   * equal menuPath: 'stock' has '/warehouse/inventory' for both, while 'cardex' is granted by
   * '/warehouse/warehouse-cardex' and opens '/warehouse-cardex'. The type is a plain string, so a
   * mistyped route isn't caught here.
   */
  route: string;
}

/**
 * Each MenuGroupId has exactly one row here. The array is shared and typed as readonly, so code
 * that needs another order has to copy it first.
 */
export const MENU_GROUPS: readonly MenuGroup[] = [
  { id: 'sale', title: 'فروش', icon: 'storefront-outline' },
  { id: 'purchase', title: 'خرید', icon: 'cart-outline' },
  { id: 'warehouse', title: 'انبار', icon: 'warehouse' },
  { id: 'finance', title: 'مالی و حسابداری', icon: 'finance' },
  { id: 'hr', title: 'منابع انسانی', icon: 'account-tie' },
  { id: 'general', title: 'عمومی', icon: 'apps' },
];

/**
 * A menuPath is an identifier that is checked against the user's grants, so its spelling has to
 * stay as the grants have it, even where the app's route is spelt differently, as with
 * '/warehouse/bil-of-landing' and '/warehouse/bill-of-lading'. Two entries may share one:
 * '/buyer/basket' grants both 'sellerCatalog' and 'basket', so access shows or hides them
 * together. Only 'settings' and 'about' have none, which keeps them in the menu of a user without
 * any grants.
 */
export const MENU_ITEMS: readonly MoreMenuItem[] = [
  {
    key: 'sale',
    title: 'فروش کالا',
    icon: 'file-document-edit-outline',
    group: 'sale',
    menuPath: '/seller/create-invoice',
    route: '/create-invoice',
  },
  {
    key: 'serviceSale',
    title: 'فروش خدمت',
    icon: 'account-wrench-outline',
    group: 'sale',
    menuPath: '/seller/create-service-invoice',
    route: '/create-service-invoice',
  },
  {
    key: 'buyerInfo',
    title: 'اطلاعات مشتریان',
    icon: 'account-group-outline',
    group: 'sale',
    menuPath: '/seller/buyer-info',
    route: '/buyer-info',
  },
  {
    key: 'myCommission',
    title: 'پورسانت من',
    icon: 'cash-multiple',
    group: 'sale',
    menuPath: '/seller/my-commission',
    route: '/my-commission',
  },
  {
    key: 'sellerCatalog',
    title: 'گالری',
    icon: 'shopping-search-outline',
    group: 'purchase',
    menuPath: '/buyer/basket',
    route: '/seller-catalog',
  },
  {
    key: 'basket',
    title: 'سبد خرید',
    icon: 'cart-outline',
    group: 'purchase',
    menuPath: '/buyer/basket',
    route: '/basket?from=more',
  },
  {
    key: 'buyerProforma',
    title: 'پیش فاکتور',
    icon: 'file-document-check-outline',
    group: 'purchase',
    menuPath: '/buyer/buyer-order-list',
    route: '/buyer-proforma',
  },
  {
    key: 'vendorList',
    title: 'تامین‌کنندگان',
    icon: 'truck-outline',
    group: 'purchase',
    menuPath: '/purchase/vendor-list',
    route: '/vendor-list',
  },
  {
    key: 'stock',
    title: 'موجودی انبار',
    icon: 'warehouse',
    group: 'warehouse',
    menuPath: '/warehouse/inventory',
    route: '/warehouse/inventory',
  },
  {
    key: 'cardex',
    title: 'کاردکس کالا',
    icon: 'clipboard-text-clock-outline',
    group: 'warehouse',
    menuPath: '/warehouse/warehouse-cardex',
    route: '/warehouse-cardex',
  },
  {
    key: 'readyForCollection',
    title: 'کالاهای آماده جمع‌آوری',
    icon: 'dolly',
    group: 'warehouse',
    menuPath: '/warehouse/list-of-goods-ready-for-collection',
    route: '/warehouse/ready-for-collection',
  },
  {
    key: 'billOfLading',
    title: 'ارسال و بارنامه',
    icon: 'truck-delivery-outline',
    group: 'warehouse',
    menuPath: '/warehouse/bil-of-landing',
    route: '/warehouse/bill-of-lading',
  },
  {
    key: 'receiptRegistration',
    title: 'ثبت رسید بارنامه',
    icon: 'package-variant-closed-check',
    group: 'warehouse',
    menuPath: '/warehouse/receip-registration',
    route: '/warehouse/receipt-registration',
  },
  {
    key: 'allocate',
    title: 'آدرس‌دهی کالاها',
    icon: 'map-marker-radius-outline',
    group: 'warehouse',
    menuPath: '/warehouse/allocate',
    route: '/warehouse/allocate',
  },
  {
    key: 'warehouseTransfer',
    title: 'انتقال بین انباری',
    icon: 'swap-horizontal',
    group: 'warehouse',
    menuPath: '/warehouse/inter-warehouse-transfer-list',
    route: '/warehouse/transfer',
  },
  {
    key: 'transfersInProgress',
    title: 'انتقال‌های در جریان',
    icon: 'truck-fast-outline',
    group: 'warehouse',
    menuPath: '/warehouse/transfers-in-proggress',
    route: '/warehouse/transfers-in-progress',
  },
  {
    key: 'discrepancy',
    title: 'اصلاح مغایرت‌ها',
    icon: 'scale-unbalanced',
    group: 'warehouse',
    menuPath: '/warehouse/discrepancy',
    route: '/warehouse/discrepancy',
  },
  {
    key: 'warehouseAccess',
    title: 'دسترسی‌های انبار',
    icon: 'account-key-outline',
    group: 'warehouse',
    menuPath: '/warehouse/accessibility',
    route: '/warehouse/accessibility',
  },
  {
    key: 'receivables',
    title: 'پیگیری مطالبات',
    icon: 'cash-clock',
    group: 'finance',
    menuPath: '/accounting/receivables-aging',
    route: '/reports-receivables',
  },
  {
    key: 'debts',
    title: 'بدهی‌ها',
    icon: 'cash-minus',
    group: 'finance',
    menuPath: '/accounting/source-debt-list',
    route: '/reports-debts',
  },
  {
    key: 'customerCard',
    title: 'کارت حساب طرف مقابل',
    icon: 'account-details-outline',
    group: 'finance',
    menuPath: '/accounting/customer-card',
    route: '/customer-card',
  },
  {
    key: 'creditManagement',
    title: 'اعتبارات',
    icon: 'credit-card-settings-outline',
    group: 'finance',
    menuPath: '/accounting/credit-management',
    route: '/credit-management',
  },
  {
    key: 'searchCheques',
    title: 'چک',
    icon: 'checkbook',
    group: 'finance',
    menuPath: '/accounting/search-cheques',
    route: '/search-checks',
  },
  {
    key: 'dueReminders',
    title: 'یادآورهای سررسید',
    icon: 'bell-alert-outline',
    group: 'finance',
    menuPath: '/accounting/due-reminders',
    route: '/due-reminders',
  },
  {
    key: 'cashFlow',
    title: 'جریان نقدی',
    icon: 'cash-sync',
    group: 'finance',
    menuPath: '/accounting/cash-flow',
    route: '/reports-cash-flow',
  },
  {
    key: 'financialStatements',
    title: 'صورت‌های مالی',
    icon: 'file-chart-outline',
    group: 'finance',
    menuPath: '/accounting/financial-statements',
    route: '/reports-financial-statements',
  },
  {
    key: 'supportTickets',
    title: 'درخواست پشتیبانی',
    icon: 'lifebuoy',
    group: 'general',
    menuPath: '/support/tickets',
    route: '/support-tickets',
  },
  {
    key: 'supportContact',
    title: 'ارتباط با پشتیبانی',
    icon: 'phone-in-talk-outline',
    group: 'general',
    menuPath: '/support/contact',
    route: '/support-contact',
  },
  {
    key: 'personnel',
    title: 'پرسنل',
    icon: 'account-group-outline',
    group: 'hr',
    menuPath: '/hr/personnel-management',
    route: '/personnel-management',
  },
  {
    key: 'leaveMission',
    title: 'مرخصی و مأموریت',
    icon: 'calendar-account-outline',
    group: 'hr',
    menuPath: '/hr/leave-mission-list',
    route: '/leave-mission',
  },
  { key: 'settings', title: 'تنظیمات', icon: 'cog-outline', group: 'general', route: '/settings' },
  { key: 'about', title: 'درباره اپلیکیشن', icon: 'information-outline', group: 'general', route: '/about' },
];
