import { Children, type ReactNode, startTransition, useEffect, useState } from 'react';

import { KpiGrid, type KpiItem } from '@/design';
import { ErrorBoundary } from '@/patterns';

import { SectionHeader } from './SectionHeader';

/** The tiles that fill the first screen in whole rows: a wide one and two pairs. */
const FIRST_TILES = 5;

interface CardStackProps {
  /** The answer that the cards show. A card that can't render it shows an error until the next answer. */
  subject: unknown;
  title: string;
  /** The key figures above the cards. */
  tiles: readonly KpiItem[];
  /** The tiles' test id. */
  testID: string;
  children: ReactNode;
}

/** A dashboard. Below the first screen, one card is added per frame, so that the app reacts to taps meanwhile. */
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
      <ErrorBoundary subject={subject} render={() => <KpiGrid testID={testID} items={shownTiles} />} />
      {Children.map(cards.slice(0, shown), card => (
        <ErrorBoundary subject={subject} render={() => card} />
      ))}
    </>
  );
}
