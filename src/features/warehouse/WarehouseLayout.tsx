import type { ReactElement } from 'react';

import { ScreenHeader } from '@/design';
import { AccessGate, backToMore, type MenuPage, TabStack } from '@/patterns';

/** The page of the menu that grants the routes of each folder. */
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

/** A link can lead anybody to these screens; they open only for those whose menu has them. */
function gated({ route, children }: { route: { name: string }; children: ReactElement }) {
  const page = PAGES[route.name.split('/')[0]];
  if (!page) return children;
  return (
    <AccessGate
      pages={[page]}
      header={<ScreenHeader title={page.title} onBack={backToMore} belowAppHeader />}
      deniedTestID="warehouse-no-access"
    >
      {children}
    </AccessGate>
  );
}

export function WarehouseLayout() {
  return <TabStack screenLayout={gated} />;
}
