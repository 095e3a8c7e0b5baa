/*
 * Supplies sample answers for the two requests from which `useAccess` learns the user's rights:
 * the role check and the menu. Both lists are fixed here and handed to the fixture registry when
 * `registerAccessDevFixtures` is called; importing the file alone registers nothing. The answers
 * must keep the shape that `fetchRoles` and `fetchMenus` read.
 */
import { registerDevFixture } from '../server/devFixtures';
import type { ServerMenuItem } from './access';

/**
 * `isAllowed` compares these names letter by letter, so "pricing" wouldn't match "Pricing".
 * "ShoppingCart" has a second effect: if the profile has no `ownerTypeCode`, `useAccess` takes a
 * user with this role for a buyer, and `isSeller` is false.
 */
const ROLES = [
  'OwnerAdmin',
  'ShoppingCart',
  'Pricing',
  'ServicePricing',
  'SellerOrderList',
  'CustomerDefinition',
  'FinalizeWarehouseTransfer',
  'CreditManagementAddCredit',
  'CreditManagementEditCredit',
  'CreditManagementDeleteCredit',
  'CreditManagementEndCredit',
  'AccountingIncomingReceiptEdit',
  'AccountingIncomingReceiptFinalize',
  'AccountingIncomingReceiptDelete',
  'AccountingIncomingReceiptReturnToDraft',
];

/** The pages of the web panel, by path. */
const PAGES: Record<string, [title: string, icon: string]> = {
  '/seller/create-invoice': ['فروش کالا', 'file-invoice'],
  '/seller/create-service-invoice': ['فروش خدمت', 'file-invoice'],
  '/seller/buyer-info': ['اطلاعات مشتریان', 'users'],
  '/seller/my-commission': ['پورسانت من', 'coins'],
  '/seller/pricing': ['قیمت‌گذاری کالا', 'tags'],
  '/seller/service-pricing': ['قیمت‌گذاری خدمت', 'tags'],
  '/seller/tracking-request': ['پیگیری درخواست‌های فروش', 'route'],
  '/buyer/basket': ['سبد خرید', 'cart-shopping'],
  '/buyer/buyer-order-list': ['پیش فاکتور', 'file-circle-check'],
  '/purchase/vendor-list': ['تامین‌کنندگان', 'truck'],
  '/purchase/tracking-request': ['پیگیری درخواست‌های خرید', 'route'],
  '/warehouse/inventory': ['موجودی انبار', 'warehouse'],
  '/warehouse/warehouse-cardex': ['کاردکس کالا', 'clipboard-list'],
  '/warehouse/list-of-goods-ready-for-collection': ['کالاهای آماده جمع‌آوری', 'dolly'],
  '/warehouse/bil-of-landing': ['ارسال و بارنامه', 'truck-fast'],
  '/warehouse/receip-registration': ['ثبت رسید بارنامه', 'box'],
  '/warehouse/allocate': ['آدرس‌دهی کالاها', 'location-dot'],
  '/warehouse/inter-warehouse-transfer-list': ['انتقال بین انباری', 'right-left'],
  '/warehouse/transfers-in-proggress': ['انتقال‌های در جریان', 'truck-fast'],
  '/warehouse/discrepancy': ['اصلاح مغایرت‌ها', 'scale-unbalanced'],
  '/warehouse/accessibility': ['دسترسی‌های انبار', 'user-lock'],
  '/accounting/receivables-aging': ['پیگیری مطالبات', 'hourglass'],
  '/accounting/source-debt-list': ['بدهی‌ها', 'money-bill'],
  '/accounting/customer-card': ['کارت حساب طرف مقابل', 'address-card'],
  '/accounting/credit-management': ['اعتبارات', 'credit-card'],
  '/accounting/search-cheques': ['چک', 'money-check'],
  '/accounting/due-reminders': ['یادآورهای سررسید', 'bell'],
  '/accounting/cash-flow': ['جریان نقدی', 'money-bill-trend-up'],
  '/accounting/financial-statements': ['صورت‌های مالی', 'chart-pie'],
  '/support/tickets': ['درخواست پشتیبانی', 'life-ring'],
  '/support/contact': ['ارتباط با پشتیبانی', 'phone'],
  '/hr/personnel-management': ['پرسنل', 'id-badge'],
  '/hr/leave-mission-list': ['مرخصی و مأموریت', 'calendar'],
};

/** Registers all roles and pages. The local platform removes those that a sample account doesn't have. */
export function registerAccessDevFixtures(): void {
  // The ids follow the order of the entries: "/seller/create-invoice" gets "1", and a page
  // inserted in the middle shifts the ids of all later ones. Access depends on the path alone,
  // where only letter case and slashes at the end are ignored, so a path has to keep its spelling
  // to match a rule.
  const menus: ServerMenuItem[] = Object.entries(PAGES).map(([path, [title, icon]], index) => ({
    menuId: String(index + 1),
    title,
    path,
    icon,
  }));
  // The names are wrapped in `roleList`, the only field that `fetchRoles` reads.
  registerDevFixture('sec', 'POST', 'check', () => ({ roleList: ROLES }));
  // The menu is a bare list, without the `data` wrapper that `fetchMenus` would also unpack. It is
  // built once per registration, and every call returns the same array.
  registerDevFixture('user', 'GET', 'menus', () => menus);
}
