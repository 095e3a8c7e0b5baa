import { errorText } from '@/core/apiError';
import { ErrorState } from '@/design';

interface ReadFailureProps {
  error: Error;
  /** Said of a failure that has no words of its own. */
  sentence: string;
  read: { isFetching: boolean; refetch: () => Promise<unknown> };
}

export function ReadFailure({ error, sentence, read }: ReadFailureProps) {
  return (
    <ErrorState
      message={errorText(error, sentence)}
      retrying={read.isFetching}
      onRetry={() => void read.refetch()}
    />
  );
}
