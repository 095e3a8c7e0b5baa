import type { ReactNode } from 'react';

import { Skeleton } from '@/design';
import { FactRow } from '@/patterns';

interface InfoRowProps {
  label: string;
  value: ReactNode;
  /** Whether the details, which contain the value, are still loading. */
  isPending?: boolean;
}

export function InfoRow({ label, value, isPending = false }: InfoRowProps) {
  return <FactRow label={label} value={isPending ? <Skeleton height={14} width={72} /> : value} />;
}
