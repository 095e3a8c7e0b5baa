import type { ReactNode } from 'react';

import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { useSaleKind } from './SaleKindProvider';

interface SaleGateProps {
  belowAppHeader?: boolean;
  children: ReactNode;
}

/** Anybody can open a link to a sale, but the screens show only if the user's menu has this kind of sale. */
export function SaleGate({ belowAppHeader, children }: SaleGateProps) {
  const { menuPage } = useSaleKind();
  return (
    <AccessGate
      pages={[menuPage]}
      deniedTestID="sale-no-access"
      header={<ScreenHeader title={menuPage.title} onBack={backToMore} belowAppHeader={belowAppHeader} />}
    >
      {children}
    </AccessGate>
  );
}
