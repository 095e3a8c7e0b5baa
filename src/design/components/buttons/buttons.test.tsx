/*
 * Checks how the button, the collapsible card and the scroll hook behave towards the user.
 * Components are rendered inside TestProviders, which gives them their theme, and are found by
 * role, name and state as assistive technology would find them. The hook runs without a list:
 * made-up scroll events go in, and fake timers stand in for the pauses.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, Text } from 'react-native';

import { TestProviders } from '../../testProviders';
import { AppButton } from './AppButton';
import { CollapsibleCard } from './CollapsibleCard';
import { useScrollToTop } from './useScrollToTop';

const show = (element: ReactElement) => render(element, { wrapper: TestProviders });

describe('AppButton', () => {
  // Each row holds the name of the case, the extra props, the state the button must announce, and
  // how many presses must reach onPress.
  test.each([
    ['ready', {}, { disabled: false, busy: false }, 1],
    ['loading', { loading: true }, { disabled: false, busy: true }, 0],
    ['disabled', { disabled: true }, { disabled: true, busy: false }, 0],
  ])('says that it is %s and acts accordingly', (_, props, state, taps) => {
    const onPress = jest.fn();
    show(<AppButton title="ثبت" onPress={onPress} {...props} />);
    // The state is part of the query, so a button that announces the wrong one is not found and
    // the test fails here.
    fireEvent.press(screen.getByRole('button', { name: 'ثبت', ...state }));
    expect(onPress).toHaveBeenCalledTimes(taps);
  });

  test('keeps its own colours while loading and loses them while disabled', () => {
    // The style is a nested array with false entries, so it has to be flattened before a colour
    // can be read.
    const background = () => StyleSheet.flatten(screen.getByRole('button').props.style).backgroundColor;
    show(<AppButton title="ثبت" onPress={jest.fn()} loading />);
    expect(background()).toBe('#4a2849');
    // With both flags set, the disabled colours must win. After this second render, screen refers
    // to the new button.
    show(<AppButton title="ثبت" onPress={jest.fn()} loading disabled />);
    expect(background()).toBe('#f1f5f9');
  });
});

test('a collapsible card shows its summary or its body, never both', () => {
  show(
    <CollapsibleCard title="چک‌ها" summary={<Text>۳ برگ</Text>} testID="card-cheques">
      <Text>فهرست چک‌ها</Text>
    </CollapsibleCard>,
  );
  expect(screen.getByText('۳ برگ')).toBeOnTheScreen();
  expect(screen.queryByText('فهرست چک‌ها')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'چک‌ها', expanded: false }));

  expect(screen.getByRole('button', { expanded: true })).toBeOnTheScreen();
  expect(screen.queryByText('۳ برگ')).toBeNull();
  expect(screen.getByText('فهرست چک‌ها')).toBeOnTheScreen();
});

describe('useScrollToTop', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  function scrolledTo(y: number) {
    return { nativeEvent: { contentOffset: { x: 0, y } } } as NativeSyntheticEvent<NativeScrollEvent>;
  }

  test('shows when the list has stopped far enough down, and hides as soon as it moves', () => {
    const { result, unmount } = renderHook(useScrollToTop);
    // Reads result.current at each call, so that it uses the handler of the latest render.
    const scrollTo = (y: number) => act(() => result.current.onScroll(scrolledTo(y)));
    const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

    // Exactly 400 is not far enough, because the hook asks for more than 400.
    scrollTo(400);
    wait(500);
    expect(result.current.visible).toBe(false);

    // The second scroll comes 1 ms before the pause is over and starts it again. After another 499
    // ms the button is still hidden, and 1 ms later it shows, since 401 is just past the limit.
    scrollTo(900);
    wait(499);
    scrollTo(401);
    wait(499);
    expect(result.current.visible).toBe(false);
    wait(1);
    expect(result.current.visible).toBe(true);

    // Hides at once although 800 is far down, and leaves a timer pending, which unmounting must
    // clear.
    scrollTo(800);
    expect(result.current.visible).toBe(false);
    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });
});
