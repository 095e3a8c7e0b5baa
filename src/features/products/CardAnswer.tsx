import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { useReadError } from '@/core/useReadError';
import { Skeleton } from '@/design';

import { ReadFailure } from './ReadFailure';

interface CardAnswerProps<Data> {
  read: UseQueryResult<Data>;
  /** Of the placeholder. */
  height: number;
  failureSentence: string;
  children: (data: Data) => ReactNode;
}

/** The content of a card that has a read of its own: its placeholder, its failure, or what came. */
export function CardAnswer<Data>({ read, height, failureSentence, children }: CardAnswerProps<Data>) {
  const error = useReadError(read);
  if (error) return <ReadFailure error={error} sentence={failureSentence} read={read} />;
  return read.isSuccess ? children(read.data) : <Skeleton height={height} />;
}
