import type { ReactNode } from 'react';

import type { Read } from '@/core/server/read';

import { FailsAlone } from './FailsAlone';
import { NoAnswer, type NoAnswerProps } from './NoAnswer';
import { useRenewOnReturn } from './useRenewOnReturn';

interface AnswerProps<Data> extends NoAnswerProps {
  read: Read<Data>;
  children: (data: Data) => ReactNode;
}

/** What a read has brought, or what stands for it until then. Once shown it stays, whatever becomes of a renewal. */
export function Answer<Data>({ read, children, ...look }: AnswerProps<Data>) {
  const { data } = read;
  useRenewOnReturn(read);
  if (data === undefined) return <NoAnswer read={read} {...look} />;
  return <FailsAlone subject={data} draw={children} onRetry={() => void read.refetch()} />;
}
