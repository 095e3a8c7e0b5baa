/*
 * Checks when a line starts to move, and that it stops, continues and repeats at the right place.
 * Nothing is laid out in a test, so the tests send the layout events themselves and move fake
 * timers forward.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { TestProviders } from '../../testProviders';
import { Marquee } from './Marquee';
import { TwoLineTitle } from './TwoLineTitle';

// Natively driven animations don't run in a test.
jest.mock('../../nativeDriver', () => ({ animatesNatively: false }));

const ROOM = 300;

function marquee(label: string) {
  return <Marquee items={[{ id: 'news', label }]} testID="ticker" />;
}

/** How far the strip has moved towards the start edge, which is the left one in a test. */
function shift(): number | undefined {
  // Only host elements are searched, as a component and its host element can carry the same style.
  // Without a moving strip there is no transform, and the result is undefined.
  const transforms = screen
    .getByTestId('ticker')
    .findAll(node => typeof node.type === 'string')
    .flatMap(node => StyleSheet.flatten(node.props.style)?.transform ?? []);
  return transforms.length > 0 ? -transforms[0].translateX : undefined;
}

function layOut(lineWidth: number) {
  fireEvent(screen.getByTestId('ticker'), 'layout', { nativeEvent: { layout: { width: ROOM } } });
  // The second copy is the one being measured. An event on the first would bubble up to the window
  // and change the room instead of the line width.
  const [copy] = screen.getAllByText('خبر', { includeHiddenElements: true }).slice(1);
  fireEvent(copy, 'layout', { nativeEvent: { layout: { width: lineWidth } } });
}

/**
 * `act` applies the state updates of the timers before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const tap = () => fireEvent.press(screen.getByTestId('ticker-viewport'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a line that fits does not move, and has no button', () => {
  render(marquee('خبر'), { wrapper: TestProviders });
  layOut(ROOM);
  expect(shift()).toBeUndefined();
  expect(screen.queryByTestId('ticker-viewport')).toBeNull();
});

// The line of 376 and a gap of 24 make a cycle of 400, which takes 10 seconds at 40 units per
// second. So 3750 ms give 150, and another 10 seconds lead back to the same shift. The precision
// of -1 allows a difference of just under 5.
test('a stopped line continues from the same place, at the same speed, and repeats forever', () => {
  render(marquee('خبر'), { wrapper: TestProviders });
  layOut(376);
  pass(3750);
  expect(shift()).toBeCloseTo(150, -1);

  tap();
  // NaN makes the later checks fail if the strip is gone; two undefined values would count as
  // equal.
  const stoppedAt = shift() ?? NaN;
  pass(5000);
  expect(shift()).toBe(stoppedAt);
  expect(screen.getByText('…')).toBeOnTheScreen();

  tap();
  pass(1000);
  expect(shift()).toBeCloseTo(stoppedAt + 40, -1);
  pass(10_000);
  expect(shift()).toBeCloseTo(stoppedAt + 40, -1);
  pass(10_000);
  expect(shift()).toBeCloseTo(stoppedAt + 40, -1);
});

// The cut text is 42 high. A full text of the same height fits, and one of 63 doesn't.
test.each([
  [42, false],
  [63, true],
])('a title whose full text is %i high becomes a marquee: %s', (height, passesBy) => {
  render(<TwoLineTitle text="نام کالا" testID="title" />, { wrapper: TestProviders });
  fireEvent(screen.getByTestId('title'), 'layout', { nativeEvent: { layout: { width: ROOM } } });
  const [, full, cut] = screen.getAllByText('نام کالا', { includeHiddenElements: true });
  fireEvent(full, 'layout', { nativeEvent: { layout: { height } } });
  fireEvent(cut, 'layout', { nativeEvent: { layout: { height: 42 } } });
  expect(screen.queryByTestId('title-marquee') !== null).toBe(passesBy);
});
