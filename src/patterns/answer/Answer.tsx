import type { ReactNode } from 'react';

import type { Read } from '@/core/server/read';

import { ErrorBoundary } from './ErrorBoundary';
import { NoAnswer, type NoAnswerProps } from './NoAnswer';
import { OutdatedNotice } from './OutdatedNotice';
import { useRenewOnReturn } from './useRenewOnReturn';

interface AnswerProps<Data> extends NoAnswerProps {
  read: Read<Data>;
  children: (data: Data) => ReactNode;
  /** The screen has the `OutdatedNotice` itself, above what scrolls. */
  isNoticeAbove?: boolean;
}

/**
 * What a read has brought, or what stands for it until then. Once shown it stays, and says so when it can't be renewed.
 */
export function Answer<Data>({ read, children, isNoticeAbove = false, ...look }: AnswerProps<Data>) {
  const { data } = read;
  useRenewOnReturn(read);
  if (data === undefined) return <NoAnswer read={read} {...look} />;
  return (
    <>
      {!isNoticeAbove && <OutdatedNotice read={read} />}
      <ErrorBoundary subject={data} draw={children} onRetry={() => void read.refetch()} />
    </>
  );
}
