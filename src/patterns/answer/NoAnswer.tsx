import type { ReactNode } from 'react';
import { View } from 'react-native';

import { errorText, FALLBACK_MESSAGES, isForbidden } from '@/core/server/apiError';
import type { Read } from '@/core/server/read';
import { EmptyState, ErrorState, Skeleton, useTheme } from '@/design';

import { NoAccess } from '../access/NoAccess';
import { useReadError } from './useReadError';

export interface NoAnswerProps {
  /** Of the placeholders, from the top. */
  heights: readonly number[];
  /** Said of a failure that has no words of its own. */
  failureText: string;
  /** Say `failureText` even where the server gave its own words. */
  hasOwnWords?: boolean;
  /** A refusal for want of rights gets the error card and its retry, like any other failure. */
  canRetryForbidden?: boolean;
  /** For failures that have a look of their own, such as "not found"; null leaves the others to the error card. */
  renderFailure?: (error: Error) => ReactNode;
  /** Spoken for all the placeholders together. */
  loadingLabel?: string;
  loadingTestID?: string;
  errorTestID?: string;
}

/** Stands where an answer isn't there: placeholders, the wait for the network, or what went wrong. */
export function NoAnswer({ read, ...look }: NoAnswerProps & { read: Read<unknown> }) {
  const { heights, failureText, hasOwnWords = false, renderFailure, loadingTestID, errorTestID } = look;
  const { space } = useTheme();
  const error = useReadError(read);

  if (read.isPaused) {
    return (
      <EmptyState
        testID="waiting-for-network"
        icon="wifi-off"
        title="اتصال اینترنت را بررسی کنید"
        description="با برگشتن اتصال، دریافت اطلاعات ادامه پیدا می‌کند."
      />
    );
  }
  if (!error) {
    return (
      <View
        testID={loadingTestID}
        {...(look.loadingLabel && { accessible: true, role: 'group', accessibilityLabel: look.loadingLabel })}
        style={{ gap: space[3] }}
      >
        {heights.map((height, place) => (
          <Skeleton key={place} height={height} />
        ))}
      </View>
    );
  }
  const ownLook = renderFailure?.(error);
  if (ownLook) return ownLook;
  if (isForbidden(error) && !look.canRetryForbidden) {
    return <NoAccess testID={errorTestID} description={errorText(error, FALLBACK_MESSAGES.forbidden)} />;
  }
  return (
    <ErrorState
      testID={errorTestID}
      message={hasOwnWords ? failureText : errorText(error, failureText)}
      retrying={read.isFetching}
      onRetry={() => void read.refetch()}
    />
  );
}
