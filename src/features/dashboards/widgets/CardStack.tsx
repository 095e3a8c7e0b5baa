import { Children, type ReactNode, startTransition, useEffect, useState } from 'react';

import { FailsAlone } from '@/patterns';

interface CardStackProps {
  /** The answer that the cards draw; one that it breaks fails alone, and is tried again with the next. */
  subject: unknown;
  /** So many children fill the first screen. */
  atOnce?: number;
  children: ReactNode;
}

/** A dashboard's cards. Those below the first screen follow one a frame, so that home takes taps while they are built. */
export function CardStack({ subject, atOnce = 2, children }: CardStackProps) {
  const cards = Children.toArray(children);
  const [shown, setShown] = useState(atOnce);
  const isComplete = shown >= cards.length;

  useEffect(() => {
    if (isComplete) return undefined;
    const frame = requestAnimationFrame(() => startTransition(() => setShown(shown + 1)));
    return () => cancelAnimationFrame(frame);
  }, [shown, isComplete]);

  return Children.map(cards.slice(0, shown), card => <FailsAlone subject={subject} draw={() => card} />);
}
