import { BarList, type Tone } from '@/design';

import type { MixEntry } from '../records';
import { barLengths, count, nameOf } from '../rules';

interface CountBarsProps {
  entries: MixEntry[];
  /** By key. */
  tones: Record<string, Tone>;
}

/** Counts side by side; the largest fills its bar. */
export function CountBars({ entries, tones }: CountBarsProps) {
  const lengths = barLengths(entries.map(entry => entry.count));
  return (
    <BarList
      items={entries.map((entry, place) => ({
        key: entry.key,
        label: nameOf(entry.title),
        valueText: count(entry.count),
        percent: lengths[place],
        tone: tones[entry.key],
      }))}
    />
  );
}
