import type { Read } from '@/core/server/read';
import { EmptyState } from '@/design';
import { Answer } from '@/patterns';

interface MissingDetailProps {
  /** The list in which the row is looked for: no call reads a single one. */
  list: Read<unknown>;
  height?: number;
  failureText: string;
  missingText: string;
  testID: string;
}

/** The body of a detail screen without its row: the list is on its way, has failed, or doesn't hold it. */
export function MissingDetail({ list, height = 160, failureText, missingText, testID }: MissingDetailProps) {
  return (
    <Answer read={list} heights={[height]} failureText={failureText} hasOwnWords>
      {() => <EmptyState title={missingText} testID={testID} />}
    </Answer>
  );
}
