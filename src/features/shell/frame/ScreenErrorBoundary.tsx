import { useQueryClient } from '@tanstack/react-query';
import { Component, type ReactNode } from 'react';

import { ErrorState, Screen } from '@/design';

interface ScreenErrorBoundaryProps {
  children: ReactNode;
  belowAppHeader?: boolean;
}

/** If a screen can't be rendered, an error card takes its place. The frame and the other screens go on working. */
export class ScreenErrorBoundary extends Component<ScreenErrorBoundaryProps, { failure: Error | null }> {
  override state = { failure: null as Error | null };

  static getDerivedStateFromError(failure: Error) {
    return { failure };
  }

  private readonly retry = () => {
    // If the browser couldn't load a part of the app's code, it only tries again after a reload.
    if (this.state.failure?.name === 'AsyncRequireError') window.location.reload();
    else this.setState({ failure: null });
  };

  override render() {
    const { children, belowAppHeader = false } = this.props;
    if (!this.state.failure) return children;
    return (
      <Screen testID="screen-failed" insetTop={!belowAppHeader}>
        <FailureCard onRetry={this.retry} />
      </Screen>
    );
  }
}

function FailureCard({ onRetry }: { onRetry: () => void }) {
  const queryClient = useQueryClient();

  function retry() {
    // The same answer would fail again, so all reads that no screen uses are removed from the cache.
    queryClient.removeQueries({ type: 'inactive' });
    onRetry();
  }

  return <ErrorState message="نمایش این صفحه با خطا مواجه شد." onRetry={retry} />;
}
