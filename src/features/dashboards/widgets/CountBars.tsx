import { BarList, type Tone } from '@/design';

import type { MixEntry } from '../records';
import { barLengths, count, nameOf } from '../rules';

interface CountBarsProps {
  entries: MixEntry[];
  /** By the entries' keys. */
  tones: Record<string, Tone>;
}

/** Compares counts as bars. The largest count fills its bar. */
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
