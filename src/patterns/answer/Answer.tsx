import type { ReactNode } from 'react';

import type { Read } from '@/core/server/read';

import { ErrorBoundary } from './ErrorBoundary';
import { NoAnswer, type NoAnswerProps } from './NoAnswer';
import { OutdatedNotice } from './OutdatedNotice';
import { useRenewOnReturn } from './useRenewOnReturn';

interface AnswerProps<Data> extends NoAnswerProps {
  read: Read<Data>;
  children: (data: Data) => ReactNode;
  /** The screen shows the `OutdatedNotice` itself, above the scrolling part. */
  isNoticeAbove?: boolean;
}

/**
 * Renders the data of a read; until it is there, placeholders or the error. If a renewal fails, the old data stays,
 * with a notice above it.
 */
export function Answer<Data>({ read, children, isNoticeAbove = false, ...look }: AnswerProps<Data>) {
  const { data } = read;
  useRenewOnReturn(read);
  if (data === undefined) return <NoAnswer read={read} {...look} />;
  return (
    <>
      {!isNoticeAbove && <OutdatedNotice read={read} />}
      <ErrorBoundary subject={data} render={children} onRetry={() => void read.refetch()} />
    </>
  );
}
