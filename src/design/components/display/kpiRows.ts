import type { ChangeView } from '@/core/format/percent';

import type { GlyphName } from '../../theme/glyphs';
import type { Tone } from '../../theme/tones';

/** One key figure. Its texts are already formatted. */
export interface KpiItem {
  key: string;
  label: string;
  value: string;
  /** The full amount, if `value` is a short form. */
  full?: string;
  unit?: string;
  icon?: GlyphName;
  tone?: Tone;
  /** Title of the block that the figure belongs to. */
  group?: string;
  /** The figure gets the large card, on a row of its own. */
  hero?: boolean;
  /** The figure gets a row of its own. */
  wide?: boolean;
  /** The figure is current: it doesn't depend on the period that the screen shows. */
  live?: boolean;
  change?: Pick<ChangeView, 'text' | 'tone'> | null;
  note?: string;
  /** For screen readers only. */
  hint?: string;
  /** Recent values, drawn on a hero card. */
  trend?: readonly number[];
}

export interface KpiBlock {
  title?: string;
  items: KpiItem[];
}

/** Neighbours of the same group share a block. If the group appears again later, it gets another block. */
export function blocksOf(items: readonly KpiItem[]): KpiBlock[] {
  const blocks: KpiBlock[] = [];
  for (const item of items) {
    const last = blocks.at(-1);
    if (last && last.title === item.group) last.items.push(item);
    else blocks.push({ title: item.group, items: [item] });
  }
  return blocks;
}

/** Hero figures come first. Hero and wide figures each have a row of their own. */
export function rowsOf(items: readonly KpiItem[], perRow: number): KpiItem[][] {
  const ordered = [...items.filter(item => item.hero), ...items.filter(item => !item.hero)];
  const rows: KpiItem[][] = [];
  let hasRoom = false;
  for (const item of ordered) {
    const standsAlone = !!item.hero || !!item.wide;
    if (hasRoom && !standsAlone) rows[rows.length - 1].push(item);
    else rows.push([item]);
    hasRoom = !standsAlone && rows[rows.length - 1].length < perRow;
  }
  return rows;
}
