/*
 * Checks how the row limit, the stage filter and the toggle of a timeline work together, by
 * pressing its parts and reading which rows remain. The helpers find the parts by test ids that
 * begin with `log`. In the first test, each step builds on the state that the step before has
 * left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TestProviders } from '../../testProviders';
import { StatusHistory, type StatusHistoryProps } from './StatusHistory';
import type { StatusHistoryEntry } from './statusHistoryEntry';

/**
 * The digits are Latin on purpose: the last test needs them to tell a converted title from an
 * unconverted state.
 */
const entries: StatusHistoryEntry[] = [
  { id: '1', stage: 'سفارش', toState: 'ثبت 1' },
  { id: '2', title: 'قیمت 120' },
  { id: '3', stage: 'سند', fromState: 'باز', toState: 'بسته' },
  { id: '4', stage: 'سفارش' },
];

function timeline(props: Partial<StatusHistoryProps>) {
  return <StatusHistory entries={entries} testID="log" {...props} />;
}

/**
 * Takes the last character of the test id as the entry's id (`log-row-3` gives `3`), so the ids
 * above must have one character.
 */
const shownRows = () => screen.queryAllByTestId(/^log-row-/).map(row => row.props.testID.slice(-1));
const press = (part: string) => fireEvent.press(screen.getByTestId(`log-${part}`));

test('shows the first rows until the user asks for all, also after choosing a stage', () => {
  render(timeline({ limit: 2 }), { wrapper: TestProviders });
  expect(shownRows()).toEqual(['1', '2']);
  expect(screen.getByText('مشاهده همه (۴)')).toBeOnTheScreen();

  // Two of the four entries have this stage. That is not more than the limit of 2, so the toggle
  // disappears.
  press('filter-سفارش');
  expect(shownRows()).toEqual(['1', '4']);
  expect(screen.getByTestId('log-count')).toHaveTextContent('۲ رویداد');
  expect(screen.queryByTestId('log-toggle')).toBeNull();

  press('filter-all');
  press('toggle');
  // Row 3 can be pressed only because the list was expanded before. The second press clears the
  // stage, and the four rows show that the list is still expanded.
  press('stage-3');
  expect(shownRows()).toEqual(['3']);
  press('stage-3');
  expect(shownRows()).toHaveLength(4);
});

test('if new entries lack the chosen stage, all of them are shown', () => {
  render(timeline({}), { wrapper: TestProviders });
  press('filter-سند');
  screen.rerender(timeline({ entries: entries.slice(0, 2) }));
  expect(shownRows()).toEqual(['1', '2']);
});

test('titles get Persian digits, the names of states keep theirs', () => {
  render(timeline({}), { wrapper: TestProviders });
  expect(screen.getByText('به «ثبت 1»')).toBeOnTheScreen();
  expect(screen.getByText('از «باز» به «بسته»')).toBeOnTheScreen();
  expect(screen.getByText('قیمت ۱۲۰')).toBeOnTheScreen();
});
