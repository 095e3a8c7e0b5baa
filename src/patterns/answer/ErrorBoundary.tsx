import { Component, type ReactNode } from 'react';

import { ErrorState, InlineMessage } from '@/design';

const CANNOT_DRAW = 'نمایش این بخش با خطا مواجه شد.';

interface ErrorBoundaryProps<Subject> {
  /** The data to render. New data gets a new try. */
  subject: Subject;
  draw: (subject: Subject) => ReactNode;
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
    const { subject, draw, onRetry, fallback } = this.props;
    if (!this.state.hasFailed) return <Drawing subject={subject} draw={draw} />;
    if (fallback !== undefined) return fallback;
    return onRetry ? (
      <ErrorState message={CANNOT_DRAW} onRetry={onRetry} />
    ) : (
      <InlineMessage tone="danger" text={CANNOT_DRAW} />
    );
  }
}

/** A boundary only catches errors of its children, so `draw` has to run in one. */
function Drawing<Subject>({ subject, draw }: Pick<ErrorBoundaryProps<Subject>, 'subject' | 'draw'>) {
  return draw(subject);
}
