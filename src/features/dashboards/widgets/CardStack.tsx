import { Children, type ReactNode, startTransition, useEffect, useState } from 'react';

import { KpiGrid, type KpiItem } from '@/design';
import { ErrorBoundary } from '@/patterns';

import { SectionHeader } from './SectionHeader';

/** Tiles that fill the first screen, in whole rows: the leading one and two pairs. */
const FIRST_TILES = 5;

interface CardStackProps {
  /** The answer that the cards draw; one that it breaks fails alone, and is tried again with the next. */
  subject: unknown;
  title: string;
  /** The key figures that open it. */
  tiles: readonly KpiItem[];
  /** Of the tiles. */
  testID: string;
  children: ReactNode;
}

/** A dashboard. What lies below the first screen follows a card a frame, so that home takes taps while it is built. */
export function CardStack({ subject, title, tiles, testID, children }: CardStackProps) {
  const cards = Children.toArray(children);
  const [shown, setShown] = useState(0);
  const isComplete = shown >= cards.length;

  useEffect(() => {
    if (isComplete) return undefined;
    const frame = requestAnimationFrame(() => startTransition(() => setShown(shown + 1)));
    return () => cancelAnimationFrame(frame);
  }, [shown, isComplete]);

  const shownTiles = shown > 0 ? tiles : tiles.slice(0, FIRST_TILES);
  return (
    <>
      <SectionHeader title={title} />
      <ErrorBoundary subject={subject} draw={() => <KpiGrid testID={testID} items={shownTiles} />} />
      {Children.map(cards.slice(0, shown), card => (
        <ErrorBoundary subject={subject} draw={() => card} />
      ))}
    </>
  );
}
