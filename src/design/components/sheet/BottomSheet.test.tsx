/*
 * Covers the sheet's sliding in and out, its guard against double taps, the ways to close it, the
 * keyboard, autofocus and the footer. Time is faked, so a test moves the animation to an exact
 * moment and reads the panel's offset from its style: 0 is fully open, and the window's height is
 * out of sight. Closing is always done by rendering again with `visible` false, as the sheet never
 * does it alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, Modal, StyleSheet, Text, View } from 'react-native';

import { TestProviders } from '../../testProviders';
import { AppButton } from '../buttons/AppButton';
import { TextField } from '../input/TextField';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';

// Natively driven animations don't run in a test.
jest.mock('../../nativeDriver', () => ({ animatesNatively: false }));

/**
 * Children written in JSX win over those in the spread props, so `props.children` has to be put in
 * by hand.
 */
function sheet(props: Partial<BottomSheetProps>) {
  return (
    <BottomSheet visible title="فیلتر" onClose={jest.fn()} testID="sheet-filter" {...props}>
      {props.children ?? <Text>سال مالی</Text>}
    </BottomSheet>
  );
}

/**
 * The timers change React state, so they have to run inside `act`.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const panelStyle = () => StyleSheet.flatten(screen.getByTestId('sheet-filter').props.style);
const panelOffset = () => panelStyle().transform[0].translateY;

// The faked clock also drives `Date.now()`, so the animation and the double tap guard see the same
// time.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('stays mounted until it has slid out, and reopens from where it is', () => {
  const { height } = Dimensions.get('window');
  render(sheet({ visible: false }), { wrapper: TestProviders });
  expect(screen.queryByTestId('sheet-filter')).toBeNull();

  screen.rerender(sheet({ visible: true }));
  expect(panelOffset()).toBe(height);
  pass(300);
  expect(panelOffset()).toBe(0);

  // 100 ms are too few to slide out, so the panel is caught on its way.
  screen.rerender(sheet({ visible: false }));
  pass(100);
  const midway = panelOffset();
  expect(midway).toBeGreaterThan(0);
  expect(midway).toBeLessThan(height);

  screen.rerender(sheet({ visible: true }));
  // Opening again must continue from the current offset; a restart from the bottom would make the
  // panel jump.
  expect(panelOffset()).toBe(midway);
  pass(300);
  expect(panelOffset()).toBe(0);

  screen.rerender(sheet({ visible: false }));
  // After 300 ms the panel is out of sight, but the sheet is still mounted. It goes away only in
  // the next 300 ms.
  pass(300);
  expect(panelOffset()).toBe(height);
  pass(300);
  expect(screen.queryByTestId('sheet-filter')).toBeNull();
});

test('the second half of a double tap presses nothing, neither in a new sheet nor below a closed one', () => {
  const onPress = jest.fn();
  const props = { children: <AppButton title="ثبت" onPress={onPress} testID="save" /> };
  const press = () => fireEvent.press(screen.getByTestId('save'));
  render(sheet(props), { wrapper: TestProviders });
  // The guard ends between 450 and 500 ms after opening: the press at 450 is swallowed, the one at
  // 500 counts.
  pass(450);
  press();
  expect(onPress).not.toHaveBeenCalled();
  pass(50);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(sheet({ ...props, visible: false }));
  pass(450);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  // The sheet's window still covers everything, so it gets the press.
  expect(screen.getByTestId('sheet-filter')).toBeOnTheScreen();
});

test('backdrop, close button and system back only call onClose', () => {
  const onClose = jest.fn();
  render(sheet({ onClose }), { wrapper: TestProviders });
  // The panel is marked as modal for accessibility, so the backdrop beside it counts as hidden in
  // queries.
  const backdrop = screen.getByLabelText('بستن فیلتر', { includeHiddenElements: true });
  pass(500);
  // If the first tap makes the panel lower, the second half of a double tap hits the backdrop.
  screen.getByTestId('sheet-filter').props.onLayout();
  // No time has passed since the layout, so this press is ignored; the one 500 ms later counts.
  fireEvent.press(backdrop);
  expect(onClose).not.toHaveBeenCalled();
  pass(500);
  fireEvent.press(backdrop);
  fireEvent.press(screen.getByTestId('sheet-filter-close'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  // One call each from the backdrop, the close button and the back action. `visible` hasn't
  // changed, so the sheet is still there.
  expect(onClose).toHaveBeenCalledTimes(3);
  expect(screen.getByTestId('sheet-filter')).toBeOnTheScreen();
});

test('stays above the keyboard', () => {
  const { height } = Dimensions.get('window');
  render(sheet({}), { wrapper: TestProviders });
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  // The share applies to what the keyboard leaves: a window 1000 high would give 700 × 0.88 = 616.
  expect(panelStyle()).toMatchObject({ maxHeight: (height - 300) * 0.88, marginBottom: 300 });
});

test('an input gets the focus when the sheet has slid in: before that, Android opens no keyboard', () => {
  render(sheet({ children: <TextField label="عنوان" autoFocus testID="title" /> }), {
    wrapper: TestProviders,
  });
  expect(screen.getByTestId('title').props.autoFocus).toBe(false);
  pass(300);
  expect(screen.getByTestId('title').props.autoFocus).toBe(true);
});

test('the elements of a footer share its row by their flex', () => {
  const footer = (
    <>
      <Text testID="clear">پاک کردن</Text>
      <View testID="show" style={{ flex: 2 }} />
      {false}
    </>
  );
  render(sheet({ footer }), { wrapper: TestProviders });
  // `parent` also stops at composite components, so the surrounding view is two steps up. The text
  // has no flex and is put in a cell with 1, whereas the view keeps its own 2.
  const clear = screen.getByTestId('clear').parent?.parent;
  const show = screen.getByTestId('show');
  expect([clear, show].map(cell => StyleSheet.flatten(cell?.props.style).flex)).toEqual([1, 2]);
  expect(StyleSheet.flatten(show.parent?.parent?.props.style).flexDirection).toBe('row');
});
