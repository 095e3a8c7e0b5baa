import type { ReactNode } from 'react';

import { ScreenHeader } from '@/design';
import { AccessGate, backToMore, type MenuPage } from '@/patterns';

/** A link can lead anybody to a warehouse screen; it opens only for those whose menu has its page. */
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
