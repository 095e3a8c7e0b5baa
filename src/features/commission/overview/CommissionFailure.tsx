/*
 * Chooses what to show when the commission can't be read: a plain notice if the service is absent
 * or the user isn't a salesperson, otherwise an error with a retry button.
 */
import type { Read } from '@/core/server/read';
import { EmptyState, ErrorState } from '@/design';
import { useRenewOnReturn } from '@/patterns';

import { failureText, isNotDeployed, isNotSalesperson } from '../failures';

export function CommissionFailure({ error, read }: { error: Error; read: Read<unknown> }) {
  // Stands before the returns, because a hook must run on every render.
  useRenewOnReturn(read);
  if (isNotDeployed(error)) {
    return <EmptyState testID="commission-not-deployed" title="این بخش هنوز روی سرور فعال نشده است." />;
  }
  if (isNotSalesperson(error)) {
    return (
      <EmptyState testID="commission-not-salesperson" title="این صفحه برای فروشندگان فعال کسب و کار است." />
    );
  }
  // The button refetches the same read and shows its progress.
  return (
    <ErrorState
      testID="commission-error"
      message={failureText(error, 'پورسانت دریافت نشد.')}
      retrying={read.isFetching}
      onRetry={() => void read.refetch()}
    />
  );
}
