import type { ReactNode } from 'react';

import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { useSaleKind } from './SaleKindProvider';

interface SaleGateProps {
  belowAppHeader?: boolean;
  children: ReactNode;
}

/** A link can lead anybody to a sale's screens; they open only for those whose menu has that kind of sale. */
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
