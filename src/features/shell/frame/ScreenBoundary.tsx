import { useQueryClient } from '@tanstack/react-query';
import { Component, type ReactNode } from 'react';

import { ErrorState, Screen } from '@/design';

interface ScreenBoundaryProps {
  children: ReactNode;
  belowAppHeader?: boolean;
}

/** A screen that fails while it is drawn leaves its place to an error card; the frame and the other screens go on. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    const { children, belowAppHeader = false } = this.props;
    if (!this.state.hasFailed) return children;
    return (
      <Screen testID="screen-failed" insetTop={!belowAppHeader}>
        <FailureCard onRetry={() => this.setState({ hasFailed: false })} />
      </Screen>
    );
  }
}

function FailureCard({ onRetry }: { onRetry: () => void }) {
  const queryClient = useQueryClient();

  function retry() {
    // An answer that can't be drawn would fail the screen again: what no shown screen reads is asked for afresh.
    queryClient.removeQueries({ type: 'inactive' });
    onRetry();
  }

  return <ErrorState message="نمایش این صفحه با خطا مواجه شد." onRetry={retry} />;
}
