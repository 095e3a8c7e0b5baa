/*
 * Shows a locked, empty state whose description the caller supplies, without a retry button.
 */
import { EmptyState } from '@/design';

interface NoAccessProps {
  description: string;
  testID?: string;
}

export function NoAccess({ description, testID }: NoAccessProps) {
  return <EmptyState testID={testID} icon="lock-outline" title="دسترسی ندارید" description={description} />;
}
