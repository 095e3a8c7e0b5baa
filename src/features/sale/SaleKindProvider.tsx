import type { Href } from 'expo-router';
import { createContext, type ReactNode, use } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';

import { SALE_KINDS } from './kinds';

const SaleKindContext = createContext<ItemKind>('goods');

/** Tells the screens below what they sell; without it, goods. */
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
    /** The kind's list, or a screen under it. */
    path: (sub = '') => (sub ? `${facts.basePath}/${sub}` : facts.basePath) as Href,
  };
}
