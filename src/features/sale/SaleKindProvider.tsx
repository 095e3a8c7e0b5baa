import type { Href } from 'expo-router';
import { createContext, type ReactNode, use } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';

import { SALE_KINDS } from './kinds';

const SaleKindContext = createContext<ItemKind>('goods');

/** Sets what the screens inside sell. Without it, they sell goods. */
export function SaleKindProvider({ kind, children }: { kind: ItemKind; children: ReactNode }) {
  return <SaleKindContext value={kind}>{children}</SaleKindContext>;
}

export function useSaleKind() {
  const kind = use(SaleKindContext);
  const facts = SALE_KINDS[kind];
  return {
    kind,
    service: kind === 'service',
    ...facts,
    /** The route of the kind's list, or of a screen below it. */
    path: (sub = '') => (sub ? `${facts.basePath}/${sub}` : facts.basePath) as Href,
  };
}
