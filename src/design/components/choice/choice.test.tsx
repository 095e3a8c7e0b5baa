/*
 * Tests the choice controls as a user meets them: by what is shown, spoken and reported after a
 * press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { press, TestProviders } from '../../testProviders';
import { ChipGroup } from './ChipGroup';
import { FilterButton } from './FilterButton';
import { SortDropdown } from './SortDropdown';

// The value "1" must not mark the chip whose value is the number 1, and pressing that chip must
// report the number, not its text.
test('a chip is selected by type and value', () => {
  const options = [
    { value: 1, label: 'عدد' },
    { value: '2', label: 'متن', count: 3 },
  ];
  const onChange = jest.fn();
  render(<ChipGroup<string | number> options={options} value="1" onChange={onChange} testID="chips" />, {
    wrapper: TestProviders,
  });
  expect(screen.getByTestId('chips-1')).not.toBeChecked();
  expect(screen.getByTestId('chips-count-2')).toHaveTextContent('۳');
  fireEvent.press(screen.getByTestId('chips-1'));
  expect(onChange).toHaveBeenCalledWith(1);
});

// The visible count has Persian digits and the spoken one doesn't, so both texts are checked in
// full.
test.each([
  [0, 'فیلتر', 'فیلترها'],
  [2, 'فیلتر (۲)', 'فیلترها، 2 فیلتر فعال'],
])('with %d filters, the button shows «%s»', (count, text, spoken) => {
  render(<FilterButton count={count} onPress={jest.fn()} testID="filter" />, { wrapper: TestProviders });
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByLabelText(spoken)).toBeOnTheScreen();
});

test('the sort sheet closes on every choice and reports only a new one', () => {
  jest.useFakeTimers();
  const options = [
    { value: 'new', label: 'تازه‌ترین' },
    { value: 'old', label: 'قدیمی‌ترین' },
  ];
  const onChange = jest.fn();
  render(<SortDropdown options={options} value="new" onChange={onChange} testID="sort" />, {
    wrapper: TestProviders,
  });
  // The value passed in stays `new` throughout, because the mock doesn't update it. The first
  // round picks the current value, the second a different one, and the sheet must open and close
  // in both.
  for (const choice of ['new', 'old']) {
    press('sort');
    expect(screen.getByTestId('sort')).toBeExpanded();
    press(`sort-${choice}`);
    expect(screen.getByTestId('sort')).toBeCollapsed();
  }
  // One call in total: picking `new` reported nothing.
  expect(onChange.mock.calls).toEqual([['old']]);
  jest.useRealTimers();
});
