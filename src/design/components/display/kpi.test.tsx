/*
 * Checks the way from key figures to cards: how figures are split into blocks and rows, which tone
 * and amount a card shows, and how tall the bars of a trend are. Splitting and bar heights are
 * tested as plain functions, tones and amounts on a rendered grid.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { TestProviders } from '../../testProviders';
import { createTheme } from '../../theme/theme';
import { TONE_CYCLE, toneColors } from '../../theme/tones';
import { AmountDisplayContext } from '../money/amountDisplay';
import { KpiGrid } from './KpiGrid';
import { blocksOf, type KpiItem, rowsOf } from './kpiRows';
import { barHeights } from './TrendBars';

/** "a", "a!" for a hero, "a-" for a wide item. */
function itemsOf(names: string): KpiItem[] {
  // The first character becomes key and label, so the letters in one string must differ. A name of
  // one letter has no second character, which leaves both flags false.
  return names.split(' ').map(name => ({
    key: name[0],
    label: name[0],
    value: '۱',
    hero: name[1] === '!',
    wide: name[1] === '-',
  }));
}

// In the expected text, `|` separates the rows. A hero moves to the front, so `a b c! d` gives `c`
// and then `abd`. A wide item neither joins a row nor lets the next item join it, so `a b- c`
// gives three rows although two items fit in one.
test.each([
  ['a! b c d e', 2, 'a|bc|de'],
  ['a b- c', 2, 'a|b|c'],
  ['a b c! d', 3, 'c|abd'],
  ['a b c d', 3, 'abc|d'],
  ['a b c d-', 3, 'abc|d'],
])('rows of %s, %i to a row', (names, perRow, expected) => {
  const rows = rowsOf(itemsOf(names), perRow);
  expect(rows.map(row => row.map(item => item.key).join('')).join('|')).toBe(expected);
});

test('only neighbours of the same group share a block', () => {
  // The last figure has the same group as the second and third, but one without a group stands
  // between them, so it starts a fourth block.
  const groups = [undefined, 'چک', 'چک', undefined, 'چک'];
  const items = groups.map((group, index) => ({ key: String(index), label: '', value: '', group }));
  expect(blocksOf(items).map(block => [block.title, block.items.length])).toEqual([
    [undefined, 1],
    ['چک', 2],
    [undefined, 1],
    ['چک', 1],
  ]);
});

test('an item without a tone gets one by its position in the whole list', () => {
  // The figures fall into two blocks, and `g` is a hero, which `rowsOf` puts first. Its tone must
  // still come from its index 6 in the given list: after five tones, that is the second one again.
  const items = itemsOf('a b c d e f g!').map((item, index) => ({
    ...item,
    group: index > 2 ? 'چک' : undefined,
  }));
  render(<KpiGrid items={items} />, { wrapper: TestProviders });
  const borders = items.map(
    item => StyleSheet.flatten(screen.getByTestId(`kpi-${item.key}`).props.style).borderColor,
  );
  const cycle = TONE_CYCLE.map(tone => toneColors(createTheme('korvanta'), tone).border);
  expect(borders).toEqual([...cycle, cycle[0], cycle[1]]);
});

test('a card shows the full amount in exact mode, and is spoken as one element', () => {
  const sales: KpiItem = {
    key: 'sales',
    label: 'فروش',
    value: '≈ ۱٫۲۳',
    full: '۱٬۲۳۴٬۵۶۷٬۸۹۰',
    unit: 'میلیارد ریال',
    change: { text: 'جدید', tone: 'accent' },
  };
  const grid = (mode: 'compact' | 'exact') => (
    <AmountDisplayContext value={mode}>
      <KpiGrid items={[sales]} />
    </AmountDisplayContext>
  );
  render(grid('compact'), { wrapper: TestProviders });
  expect(screen.getByTestId('kpi-sales')).toHaveAccessibleName('فروش، ≈ ۱٫۲۳، میلیارد ریال، جدید');
  expect(screen.getByTestId('kpi-sales-amount')).toHaveAccessibleName(/^≈ ۱٫۲۳ میلیارد ریال/);

  // Renders the mounted grid again with the other mode, so this also checks that a card follows a
  // change of the context.
  screen.rerender(grid('exact'));
  expect(screen.getByText('۱٬۲۳۴٬۵۶۷٬۸۹۰')).toBeOnTheScreen();
});

// Each case has the values first and the heights second. In the last one, the six values of 1000
// come before the latest 14, so they get no bars and don't affect the scale; the ones then fill
// the whole height of 40.
test.each([
  [
    [0, 0],
    [4, 4],
  ],
  [
    [50, -10, 100],
    [20, 4, 40],
  ],
  [Array.from({ length: 20 }, (_, index) => (index < 6 ? 1000 : 1)), Array(14).fill(40)],
])('a trend of %p', (values, heights) => {
  expect(barHeights(values)).toEqual(heights);
});
