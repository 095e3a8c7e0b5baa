/*
 * Chooses what to show for a statement's read: a skeleton, nothing, a notice, an error or the
 * statement itself.
 */
import type { Read } from '@/core/server/read';
import { ErrorState, InlineMessage, Skeleton } from '@/design';
import { Answer } from '@/patterns';

import { failureText, isNotDeployed } from '../failures';
import type { MetricLookup } from '../metrics';
import type { CommissionStatement } from '../rules';
import { Statement } from './Statement';

const FAILURE_TEXT = 'صورتحساب دریافت نشد.';
const PLACEHOLDER_HEIGHT = 160;

interface StatementAnswerProps {
  read: Read<CommissionStatement>;
  lookup: MetricLookup;
}

/** A statement that couldn't be renewed is hidden, since it may have been corrected meanwhile. */
export function StatementAnswer({ read, lookup }: StatementAnswerProps) {
  const { data, error, isFetching } = read;
  // Comes before the error checks, so that a retry replaces the old message at once. Without data
  // it shows the skeleton; with an older statement and an error it shows nothing. A renewal
  // without an error goes on to Answer.
  if (isFetching && (error || !data)) return data ? null : <Skeleton height={PLACEHOLDER_HEIGHT} />;
  if (isNotDeployed(error)) {
    return (
      <InlineMessage
        testID="commission-statement-not-deployed"
        text="صورتحساب هنوز روی سرور فعال نشده است."
      />
    );
  }
  // Applies even if older data is there, so Answer below is reached only without an error.
  if (error) {
    return (
      <ErrorState
        testID="commission-statement-error"
        message={failureText(error, FAILURE_TEXT)}
        onRetry={() => void read.refetch()}
      />
    );
  }
  return (
    <Answer read={read} heights={[PLACEHOLDER_HEIGHT]} failureText={FAILURE_TEXT}>
      {statement => <Statement statement={statement} lookup={lookup} />}
    </Answer>
  );
}
