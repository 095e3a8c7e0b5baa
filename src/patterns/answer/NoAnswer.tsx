import type { ReactNode } from 'react';
import { View } from 'react-native';

import { errorText, FALLBACK_MESSAGES, isForbidden } from '@/core/server/apiError';
import type { Read } from '@/core/server/read';
import { EmptyState, ErrorState, Skeleton, useTheme } from '@/design';

import { NoAccess } from '../access/NoAccess';
import { useReadError } from './useReadError';
import { useRenewOnReturn } from './useRenewOnReturn';

export interface NoAnswerProps {
  /** The heights of the placeholders. */
  heights: readonly number[];
  /** Shown if the error has no message of its own. */
  failureText: string;
  /** Always show `failureText`, never the server's message. */
  hasOwnWords?: boolean;
  /** If the user lacks the rights, show the error card with its retry button, as for any other error. */
  canRetryForbidden?: boolean;
  /** For errors with a look of their own, such as "not found". If it returns null, the error card shows. */
  renderFailure?: (error: Error) => ReactNode;
  /** What a screen reader says for all placeholders together. */
  loadingLabel?: string;
  loadingTestID?: string;
  errorTestID?: string;
}

/** Shown while a read has no data: placeholders, a note that the phone is offline, or the error. */
export function NoAnswer({ read, ...look }: NoAnswerProps & { read: Read<unknown> }) {
  const { heights, failureText, hasOwnWords = false, renderFailure, loadingTestID, errorTestID } = look;
  const { space } = useTheme();
  const error = useReadError(read);
  useRenewOnReturn(read);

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
