import { useWindowDimensions } from 'react-native';

import { splitAtCodes } from '@/core/format/digits';

/** The width of everything beside the table: the avatar, and the paddings of the screen and the card. */
const BESIDE_TABLE = 96;
const CHARACTER_WIDTH = 7.2;
const CELL_EDGES = 17;
const MOST_WIDTH = 260;

export interface ColumnFit {
  widths: number[];
  /** How many columns are visible at once. If there are more, the table scrolls sideways. */
  inView: number;
}

const widthFor = (texts: readonly string[]) =>
  Math.min(MOST_WIDTH, Math.max(...texts.map(text => text.length)) * CHARACTER_WIDTH + CELL_EDGES);
const sumOf = (widths: readonly number[]) => widths.reduce((sum, width) => sum + width, 0);

/**
 * Divides the width among the columns; the first line is the header. Texts wrap between words to make room. If that
 * isn't enough, all columns get the same width, and only whole ones are visible: a cut number reads as another one.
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

/** `fitColumns` expects letters of normal size, so the phone's text size is taken into account here. */
export function useColumnFit(lines: readonly (readonly string[])[]): ColumnFit {
  const { width, fontScale } = useWindowDimensions();
  const { widths, inView } = fitColumns(lines, (width - BESIDE_TABLE) / fontScale);
  return { widths: widths.map(each => each * fontScale), inView };
}

/** With text this large, a phone has no room for columns. The user can still switch to the table. */
export function useBeginsAsCards(): boolean {
  return useWindowDimensions().fontScale >= 2;
}
