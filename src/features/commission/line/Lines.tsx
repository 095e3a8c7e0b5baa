/*
 * Draws a list of commission lines as cards, each in its own error boundary, so a line that fails
 * to render doesn't take the others down.
 */
import { AppText } from '@/design';
import { ErrorBoundary, keyedRows } from '@/patterns';

import type { MetricLookup } from '../metrics';
import { type CommissionLine, lineKeyOf } from '../rules';
import { CommissionLineCard } from './CommissionLineCard';

interface LinesProps {
  lines: readonly CommissionLine[];
  locked?: boolean;
  alwaysOpen?: boolean;
  lookup: MetricLookup;
  /** The prefix of the cards' test ids. */
  prefix: string;
  empty?: string;
}

export function Lines({ lines, prefix, empty, ...card }: LinesProps) {
  // Without an `empty` text, an empty list draws nothing at all.
  if (lines.length === 0) return empty ? <AppText tone="muted">{empty}</AppText> : null;
  // Keys follow the line, but test ids follow its place, so they shift when the order changes.
  return [...keyedRows([lines], lineKeyOf)].map(([key, each], place) => (
    <ErrorBoundary
      key={key}
      subject={each}
      render={line => <CommissionLineCard {...card} line={line} testID={`${prefix}-${place}`} />}
    />
  ));
}
