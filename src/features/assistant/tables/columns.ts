import { useWindowDimensions } from 'react-native';

import { splitAtCodes } from '@/core/format/digits';

/** What lies beside an answer's table: the avatar, and the edges of the screen and of the card. */
const BESIDE_TABLE = 96;
const CHARACTER_WIDTH = 7.2;
const CELL_EDGES = 17;
const MOST_WIDTH = 260;

export interface ColumnFit {
  widths: number[];
  /** How many columns show at once. With fewer than there are, the table scrolls sideways. */
  inView: number;
}

const widthFor = (texts: readonly string[]) =>
  Math.min(MOST_WIDTH, Math.max(...texts.map(text => text.length)) * CHARACTER_WIDTH + CELL_EDGES);
const sumOf = (widths: readonly number[]) => widths.reduce((sum, width) => sum + width, 0);

/**
 * Shares the room among the columns of these lines, the header first. Texts wrap between their words to let the others
 * in. Where that isn't enough, as many columns of one width show as have room whole: half a figure reads as another one.
 */
export function fitColumns(lines: readonly (readonly string[])[], room: number): ColumnFit {
  const columns = lines[0].map((_, place) => lines.map(line => splitAtCodes(line[place] ?? '').join('')));
  const least = columns.map(texts => widthFor(texts.flatMap(text => text.split(/\s/))));
  const spare = room - sumOf(least);
  if (spare < 0) {
    const inView = Math.max(2, Math.floor(room / Math.max(...least)));
    return { widths: columns.map(() => room / inView), inView };
  }
  const wishes = columns.map((texts, place) => widthFor(texts) - least[place]);
  const share = Math.min(1, spare / (sumOf(wishes) || 1));
  return { widths: least.map((width, place) => width + wishes[place] * share), inView: columns.length || 1 };
}

/** The widths are those of unscaled letters: the phone's larger text takes more of the same room. */
export function useColumnFit(lines: readonly (readonly string[])[]): ColumnFit {
  const { width, fontScale } = useWindowDimensions();
  const { widths, inView } = fitColumns(lines, (width - BESIDE_TABLE) / fontScale);
  return { widths: widths.map(each => each * fontScale), inView };
}

/** With text of this size, a phone has no room for columns; whoever wants them can still choose the table. */
export function useBeginsAsCards(): boolean {
  return useWindowDimensions().fontScale >= 2;
}
