/*
 * Tests the frame components through what ends up on the screen: a screen's padding, a card's body
 * and title row, and the environment badge. Keyboard events are emitted by hand, as no real
 * keyboard opens.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';

import { TestProviders } from '../../testProviders';
import { Card } from './Card';
import { EnvironmentBadge } from './EnvironmentBadge';
import { Screen } from './Screen';

const show = (element: ReactElement) => render(element, { wrapper: TestProviders });

test('a screen leaves room for the status bar and the keyboard', () => {
  show(<Screen testID="screen-test" />);
  // Reads the style again on each call, because every keyboard event renders a new one. The style
  // is a nested list, so it is flattened first.
  const padding = () => {
    const { paddingTop, paddingBottom } = StyleSheet.flatten(screen.getByTestId('screen-test').props.style);
    return [paddingTop, paddingBottom];
  };
  expect(padding()).toEqual([30, 0]);
  // `void` drops the return value of `emit`, so that `act` gets a callback that returns nothing.
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 280 } }));
  expect(padding()).toEqual([30, 280]);
  act(() => void DeviceEventEmitter.emit('keyboardDidHide'));
  expect(padding()).toEqual([30, 0]);
});

test('an empty card shows its message instead of its body', () => {
  show(
    <Card title="فروش" isEmpty>
      <Text>نمودار</Text>
    </Card>,
  );
  expect(screen.getByText('در این بازه داده‌ای نیست')).toBeOnTheScreen();
  expect(screen.queryByText('نمودار')).toBeNull();
});

test('a card without a title has no title row', () => {
  // An empty string counts as no title. The subtitle, the badge and the actions are all given, to
  // prove that they go with it.
  show(<Card title="" subtitle="این ماه" live actions={<Text>ویرایش</Text>} />);
  for (const text of ['این ماه', 'اکنون', 'ویرایش']) expect(screen.queryByText(text)).toBeNull();
});

test('every build but the production build is marked', () => {
  show(<EnvironmentBadge env="production" />);
  expect(screen.queryByTestId('badge-environment')).toBeNull();
  // `screen` now refers to this second render.
  show(<EnvironmentBadge env="dev" />);
  expect(screen.getByText('DEV')).toBeOnTheScreen();
});
