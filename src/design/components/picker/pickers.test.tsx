/*
 * Tests the pickers through what a user sees and presses: rows are found by test ID, and the
 * values given to `onChange` are compared. Most tests leave the selection as it was passed in,
 * while the choice list's test uses a small form that feeds each change back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { press, TestProviders } from '../../testProviders';
import { CityPicker } from './CityPicker';
import { SearchableChoiceList } from './SearchableChoiceList';
import { SelectField, type SelectFieldProps } from './SelectField';
import { TreeSelect } from './TreeSelect';

const wrapper = TestProviders;
const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);

// The double-tap check compares `Date.now()`, which Jest's modern fake timers replace too.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * 15 more than the default limit of 60. Only the last has a detail, spelled with the Arabic kaf,
 * while the test types the Persian one.
 */
const goods = Array.from({ length: 75 }, (_, index) => ({
  value: index,
  label: `کالا ${index}`,
  detail: index === 74 ? 'انبار كرمان' : undefined,
}));

describe('SelectField', () => {
  // `value` stays as passed in, because the mock doesn't feed changes back.
  function renderField(props: Partial<SelectFieldProps<number>>) {
    const onChange = jest.fn();
    render(
      <SelectField label="کالا" value={null} options={goods} onChange={onChange} testID="good" {...props} />,
      { wrapper },
    );
    return onChange;
  }

  test('finds an option by its detail, and opens again with an empty search', () => {
    const onChange = renderField({});
    press('good');
    expect(screen.getByText('۱۵ مورد دیگر هم هست؛ عبارت جستجو را دقیق‌تر کنید.')).toBeOnTheScreen();
    type('good-picker-search', 'کرمان');
    expect(screen.queryByTestId('good-picker-option-0')).toBeNull();
    press('good-picker-option-74');
    expect(onChange).toHaveBeenCalledWith(74);

    // Option 0 was filtered out before, so its return shows that choosing reset the query.
    press('good');
    expect(screen.getByTestId('good-picker-search')).toHaveProp('value', '');
    expect(screen.getByTestId('good-picker-option-0')).toBeOnTheScreen();
  });

  // In turn: a listed option, an unlisted value with and without `valueLabel`, and no value. The
  // star of a required field isn't spoken.
  test.each<[Partial<SelectFieldProps<number>>, string]>([
    [{ value: 3 }, 'کالا: کالا 3'],
    [{ value: 300, valueLabel: 'کالای قدیمی' }, 'کالا: کالای قدیمی'],
    [{ value: 300 }, 'کالا: انتخاب کنید'],
    [{ value: null, required: true }, 'کالا: انتخاب کنید'],
  ])('%j is spoken «%s»', (props, spoken) => {
    renderField(props);
    expect(screen.getByTestId('good')).toHaveProp('accessibilityLabel', spoken);
  });

  test('clears without opening, and does neither while disabled', () => {
    const onChange = renderField({ value: 3, clearable: true });
    press('good-clear');
    expect(onChange).toHaveBeenCalledWith(null);
    expect(screen.queryByTestId('good-picker')).toBeNull();

    // The first field must go before a second with the same test IDs is rendered.
    screen.unmount();
    renderField({ value: 3, clearable: true, disabled: true });
    press('good');
    expect(screen.queryByTestId('good-picker')).toBeNull();
    expect(screen.queryByTestId('good-clear')).toBeNull();
  });
});

test('the choice list keeps the order of choosing, and its query while closed', () => {
  const reports: string[][] = [];

  // Holds the selection, so that the second choice builds on the first.
  function Form() {
    const [selected, setSelected] = useState<string[]>([]);
    return (
      <SearchableChoiceList
        mode="multi"
        options={['A', 'B', 'C'].map(value => ({ value, label: value }))}
        selected={selected}
        onChange={next => {
          reports.push(next);
          setSelected(next);
        }}
        searchPlaceholder="جستجو"
        listTitle="حروف"
        emptyText="خالی"
        testID="letters"
      />
    );
  }

  render(<Form />, { wrapper });
  expect(screen.queryByTestId('letters-option-A')).toBeNull();
  fireEvent(screen.getByTestId('letters-search'), 'focus');
  press('letters-option-C');
  press('letters-option-A');
  press('letters-remove-C');
  // The reports show the order: C comes before A although the options list A first, and removing C
  // leaves A.
  expect(reports).toEqual([['C'], ['C', 'A'], ['A']]);

  type('letters-search', 'x');
  expect(screen.getByText('موردی با این جستجو پیدا نشد.')).toBeOnTheScreen();
  // Closing unmounts the list but not the search box, so “x” still hides A after the next focus.
  press('letters-close');
  fireEvent(screen.getByTestId('letters-search'), 'focus');
  expect(screen.queryByTestId('letters-option-A')).toBeNull();
});

test('a city picker clears its city when the chosen row or its chip is pressed', () => {
  const onChange = jest.fn();
  const options = [
    { value: 0, label: 'بم' },
    { value: 1, label: 'یزد' },
  ];
  render(<CityPicker options={options} value={0} onChange={onChange} />, { wrapper });
  fireEvent(screen.getByTestId('picker-city-search'), 'focus');
  press('picker-city-option-1');
  // The second half of a double tap: the new chip has moved another row under the finger.
  fireEvent.press(screen.getByTestId('picker-city-option-0'));
  press('picker-city-option-0');
  press('picker-city-remove-0');
  // Four presses, three calls: the second press is ignored. `value` stays 0 throughout, so row 0
  // and its chip both ask to clear it.
  expect(onChange.mock.calls).toEqual([[1], [null], [null]]);
});

test('a tree node opened during a search is still open when the search is cleared', () => {
  const onChange = jest.fn();
  const nodes = [{ id: 'p', title: 'یزد', children: [{ id: 'c', title: 'میبد' }] }];
  render(
    <TreeSelect
      nodes={nodes}
      mode="multi"
      selected={[]}
      onChange={onChange}
      emptyText="خالی"
      testID="tree"
    />,
    { wrapper },
  );
  expect(screen.queryByTestId('tree-option-c')).toBeNull();
  // Typed with the Arabic yeh, while the title has the Persian one.
  type('tree-search', 'ميبد');
  press('tree-toggle-p');
  expect(screen.getByTestId('tree-toggle-p')).toBeExpanded();
  type('tree-search', '');
  // The child is reachable only because the toggle during the search was stored.
  press('tree-option-c');
  expect(onChange).toHaveBeenCalledWith(['c']);
});
