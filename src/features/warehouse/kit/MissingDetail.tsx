import type { Read } from '@/core/server/read';
import { EmptyState } from '@/design';
import { Answer } from '@/patterns';

interface MissingDetailProps {
  /** The list that should contain the row: the server has no call for a single row. */
  list: Read<unknown>;
  height?: number;
  failureText: string;
  missingText: string;
  testID: string;
}

/** The body of a detail screen without its row: the list is loading, has failed, or doesn't contain the row. */
export function MissingDetail({ list, height = 160, failureText, missingText, testID }: MissingDetailProps) {
  return (
    <Answer read={list} heights={[height]} failureText={failureText} hasOwnWords>
      {() => <EmptyState title={missingText} testID={testID} />}
    </Answer>
  );
}
