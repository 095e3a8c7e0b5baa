import { Component, type ReactNode } from 'react';

import { ErrorState, InlineMessage } from '@/design';

const CANNOT_RENDER = 'نمایش این بخش با خطا مواجه شد.';

interface ErrorBoundaryProps<Subject> {
  /** The data to render. New data gets a new try. */
  subject: Subject;
  render: (subject: Subject) => ReactNode;
  onRetry?: () => void;
  /** Shown instead of the message. */
  fallback?: ReactNode;
}

interface State {
  subject: unknown;
  hasFailed: boolean;
}

/** If the server's data can't be rendered, a message takes its place, and everything around it goes on working. */
export class ErrorBoundary<Subject> extends Component<ErrorBoundaryProps<Subject>, State> {
  override state: State = { subject: this.props.subject, hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ subject }: { subject: unknown }, state: State) {
    return Object.is(subject, state.subject) ? null : { subject, hasFailed: false };
  }

  override render() {
    const { subject, render, onRetry, fallback } = this.props;
    if (!this.state.hasFailed) return <Rendered subject={subject} render={render} />;
    if (fallback !== undefined) return fallback;
    return onRetry ? (
      <ErrorState message={CANNOT_RENDER} onRetry={onRetry} />
    ) : (
      <InlineMessage tone="danger" text={CANNOT_RENDER} />
    );
  }
}

/** A boundary only catches errors of its children, so `render` has to run in one. */
function Rendered<Subject>({ subject, render }: Pick<ErrorBoundaryProps<Subject>, 'subject' | 'render'>) {
  return render(subject);
}
