import { fa } from '../texts';

/** The screens of the tab group, by route; the browser shows the titles, the frame doesn't. */
export const TAB_TITLES: Readonly<Record<string, string>> = {
  index: fa.tabs.home,
  more: fa.tabs.more,
  'seller-catalog': 'گالری',
  basket: 'سبد خرید',
  'create-invoice': 'فروش کالا',
  'create-service-invoice': 'فروش خدمت',
  products: fa.tabs.products,
  'leave-mission': 'مرخصی و مأموریت',
  'buyer-proforma': 'پیش فاکتور',
  'credit-management': 'مدیریت اعتبارات',
  'search-checks': 'چک',
  'due-reminders': 'یادآورهای سررسید',
  'personnel-management': 'پرسنل',
  settings: 'تنظیمات',
  'settings-password': 'تغییر رمز عبور',
  about: fa.about.title,
  'release-notes': 'تغییرات نسخه‌ها',
  profile: 'پروفایل کاربری',
  warehouse: 'انبار',
  notifications: fa.tabs.notifications,
};
