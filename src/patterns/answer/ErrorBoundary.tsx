import { Component, type ReactNode } from 'react';

import { ErrorState, InlineMessage } from '@/design';

const CANNOT_DRAW = 'نمایش این بخش با خطا مواجه شد.';

interface ErrorBoundaryProps<Subject> {
  /** What is drawn; another one gets a new try. */
  subject: Subject;
  draw: (subject: Subject) => ReactNode;
  onRetry?: () => void;
  /** Takes the place of the message. */
  fallback?: ReactNode;
}

interface State {
  subject: unknown;
  hasFailed: boolean;
}

/** Something of the server's that can't be drawn leaves a message in its place; everything around it goes on. */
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

/** A boundary only catches what fails below it, so `draw` has to run there. */
function Drawing<Subject>({ subject, draw }: Pick<ErrorBoundaryProps<Subject>, 'subject' | 'draw'>) {
  return draw(subject);
}
