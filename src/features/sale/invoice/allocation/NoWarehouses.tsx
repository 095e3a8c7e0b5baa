/*
 * Shows an empty state under the caller's title, with a button that refetches the given read and
 * shows as loading while a fetch runs.
 */
import type { Read } from '@/core/server/read';
import { AppButton, EmptyState } from '@/design';

export function NoWarehouses({ read, title }: { read: Read<unknown>; title: string }) {
  return (
    <>
      <EmptyState testID="allocation-empty" title={title} />
      <AppButton
        testID="btn-allocation-retry"
        title="تلاش مجدد"
        variant="secondary"
        loading={read.isFetching}
        onPress={() => void read.refetch()}
      />
    </>
  );
}
