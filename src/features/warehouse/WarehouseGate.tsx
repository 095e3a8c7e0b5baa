import type { ReactNode } from 'react';

import { ScreenHeader } from '@/design';
import { AccessGate, backToMore, type MenuPage } from '@/patterns';

/** A link can lead any user to a warehouse screen, but it only opens if the user's menu has its page. */
export function WarehouseGate({ page, children }: { page: MenuPage; children: ReactNode }) {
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
