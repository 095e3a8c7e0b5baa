/*
 * Checks amounts in compact and exact mode: what they show, what a tap reveals and for how long,
 * and whether the formatters keep their identity. Fake timers stand in for the waiting, and the
 * mode comes from a context around each element.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import type { AmountDisplayMode } from '@/core/format/money';

import { TestProviders } from '../../testProviders';
import { AmountDisplayContext, useMoneyFormat } from './amountDisplay';
import { AmountValue } from './AmountValue';
import { Money } from './Money';

function inMode(mode: AmountDisplayMode, children: ReactNode) {
  return <AmountDisplayContext value={mode}>{children}</AmountDisplayContext>;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a short amount reveals the full one for four seconds, or until the next tap', () => {
  render(inMode('compact', <Money amount={1_500_000} unit="ریال" testID="total" />), {
    wrapper: TestProviders,
  });
  const figure = screen.getByRole('button', {
    name: '۱٫۵ میلیون ریال، برای دیدن مبلغ کامل ضربه بزنید',
    expanded: false,
  });
  // A function, because the screen has to be searched again after each step.
  const message = () => screen.queryByText('مبلغ کامل: ۱٬۵۰۰٬۰۰۰ ریال');

  fireEvent.press(figure);
  // Tests both sides of the limit: the line is still there after 3999 ms and gone one millisecond
  // later.
  act(() => jest.advanceTimersByTime(3999));
  expect(message()).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1));
  expect(message()).toBeNull();

  // No time passes between these taps, so it is the second one that closes the line.
  fireEvent.press(figure);
  fireEvent.press(figure);
  expect(message()).toBeNull();
});

// None of these reaches the tappable figure. The first two show `full`; the last isn't marked as
// compact, so its unit is a text of its own and ۵۰۰ is found alone.
test.each([
  ['a number in exact mode', 'exact', <Money key="" amount={1_500_000} unit="ریال" />, '۱٬۵۰۰٬۰۰۰ ریال'],
  [
    'a figure under review',
    'compact',
    <Money key="" amount={1_500_000} unit="ریال" kind="review" />,
    '۱٬۵۰۰٬۰۰۰ ریال',
  ],
  ['an unscaled total', 'exact', <AmountValue key="" value="۵۰۰" unit="ریال" full="۵۰۰ ریال" />, '۵۰۰'],
] as const)('%s is shown as it is, with nothing behind it', (_, mode, element, text) => {
  render(inMode(mode, element), { wrapper: TestProviders });
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test('the formatters follow the mode and stay the same functions while it stays', () => {
  // The wrapper reads this variable at each render, so a new value takes effect with the next
  // `rerender`.
  let mode: AmountDisplayMode = 'compact';
  const { result, rerender } = renderHook(useMoneyFormat, {
    wrapper: ({ children }: { children: ReactNode }) => inMode(mode, children),
  });
  const compact = result.current;
  // The short value is rounded to two decimals of a million, while `full` keeps every digit and
  // has no unit.
  expect(compact.kpi(123_456_789)).toEqual({ value: '≈ ۱۲۳٫۴۶', unit: 'میلیون ریال', full: '۱۲۳٬۴۵۶٬۷۸۹' });
  rerender({});
  // `toBe` compares identity: an equal but new object would fail.
  expect(result.current).toBe(compact);

  mode = 'exact';
  rerender({});
  expect(result.current.kpi(123_456_789)).toEqual({
    value: '۱۲۳٬۴۵۶٬۷۸۹',
    unit: 'ریال',
    full: '۱۲۳٬۴۵۶٬۷۸۹',
  });
});
