import { useQueryClient } from '@tanstack/react-query';
import { Component, type ReactNode } from 'react';

import { ErrorState, Screen } from '@/design';

interface ScreenErrorBoundaryProps {
  children: ReactNode;
  belowAppHeader?: boolean;
}

/** A screen that fails while it is drawn leaves its place to an error card; the frame and the other screens go on. */
export class ScreenErrorBoundary extends Component<ScreenErrorBoundaryProps, { failure: Error | null }> {
  override state = { failure: null as Error | null };

  static getDerivedStateFromError(failure: Error) {
    return { failure };
  }

  private readonly retry = () => {
    // What a browser couldn't load of the app's code, it doesn't ask for again on the same page.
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
    // An answer that can't be drawn would fail the screen again: what no shown screen reads is asked for afresh.
    queryClient.removeQueries({ type: 'inactive' });
    onRetry();
  }

  return <ErrorState message="نمایش این صفحه با خطا مواجه شد." onRetry={retry} />;
}
