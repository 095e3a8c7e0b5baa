import { Component, type ReactNode } from 'react';

import { ErrorState, Screen } from '@/design';

/** A screen that fails while it is drawn leaves its place to an error card; the frame and the other screens go on. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Screen testID="screen-failed">
        <ErrorState
          message="نمایش این صفحه با خطا مواجه شد."
          onRetry={() => this.setState({ hasFailed: false })}
        />
      </Screen>
    );
  }
}
