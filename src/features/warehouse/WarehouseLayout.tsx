/*
 * Puts warehouse screens behind a check of the user's menu. TabStack gets gated as its screen
 * layout, which finds the menu page by the route's first folder and encloses the screen in
 * WarehouseGate. Folder names and menu paths can be spelled differently, so PAGES has to map one
 * to the other exactly.
 */
import type { ReactElement } from 'react';

import { type MenuPage, recordKey, TabStack } from '@/patterns';

import { WarehouseGate } from './WarehouseGate';

/** For each folder of routes, the menu page that grants access to them. */
const PAGES: Partial<Record<string, MenuPage>> = {
  'ready-for-collection': {
    path: '/warehouse/list-of-goods-ready-for-collection',
    title: 'کالاهای آماده جمع‌آوری',
  },
  'bill-of-lading': { path: '/warehouse/bil-of-landing', title: 'ارسال و بارنامه' },
  'receipt-registration': { path: '/warehouse/receip-registration', title: 'ثبت رسید بارنامه' },
  transfer: { path: '/warehouse/inter-warehouse-transfer-list', title: 'انتقال بین انباری' },
  'transfers-in-progress': { path: '/warehouse/transfers-in-proggress', title: 'انتقال‌های در جریان' },
  inventory: { path: '/warehouse/inventory', title: 'موجودی انبار' },
  discrepancy: { path: '/warehouse/discrepancy', title: 'اصلاح مغایرت‌ها' },
  accessibility: { path: '/warehouse/accessibility', title: 'دسترسی‌های انبار' },
  allocate: { path: '/warehouse/allocate', title: 'آدرس‌دهی کالاها' },
};

function gated({ route, children }: { route: { name: string; params?: object }; children: ReactElement }) {
  // A route such as 'inventory/index' is looked up as 'inventory', so all screens of a folder
  // share one page.
  const page = PAGES[route.name.split('/')[0]];
  if (!page) return children;
  // When the key changes, React mounts a new gate and screen, so no state carries over.
  return (
    <WarehouseGate key={recordKey(route)} page={page}>
      {children}
    </WarehouseGate>
  );
}

export function WarehouseLayout() {
  return <TabStack screenLayout={gated} />;
}
