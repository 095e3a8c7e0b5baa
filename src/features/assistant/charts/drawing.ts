import { type Theme, toneColors } from '@/design';

import type { AnswerChartData } from './chartData';

export interface DrawingProps {
  data: AnswerChartData;
  width: number;
  /** The index of a category. */
  selected: number | null;
  onSelect: (category: number) => void;
}

/** The colour of a series; in a pie, of a category. */
export function seriesColor(theme: Theme, place: number): string {
  const { primary500, accentDefault, textSecondary } = theme.color;
  const tones = (['success', 'warning', 'info', 'danger'] as const).map(tone => toneColors(theme, tone).fg);
  const palette = [primary500, accentDefault, ...tones, textSecondary];
  return palette[place % palette.length];
}

export function opacityOf(category: number, selected: number | null): number {
  return selected === null || selected === category ? 1 : 0.35;
}
