/*
 * Checks three small display parts: the text of a count badge, the moment when an avatar gives way
 * to its initials, and the size of a text that has to fit a width. The badge and the size are
 * checked by tables of inputs and results, the avatar by rendering it several times in a row.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';

import { TestProviders } from '../../testProviders';
import { createTheme } from '../../theme/theme';
import { Avatar } from './Avatar';
import { CountBadge } from './CountBadge';
import { fittedSize } from './FitText';

// A null text means that the badge isn't rendered at all.
test.each([
  [-3, null],
  [0, null],
  [1, '۱'],
  [9, '۹'],
  [10, '۹+'],
])('a count of %s reads %s', (count, text) => {
  render(<CountBadge count={count} testID="count" />, { wrapper: TestProviders });
  if (text) expect(screen.getByTestId('count')).toHaveTextContent(text);
  else expect(screen.queryByTestId('count')).toBeNull();
});

test('an avatar falls back to the initials, and tries again with a new token', () => {
  const avatar = (token: string) => (
    <Avatar initials="م‌ر" source={{ uri: 'https://images.test/1', headers: { Authorization: token } }} />
  );
  render(avatar('old'), { wrapper: TestProviders });
  expect(screen.queryByText('م‌ر')).toBeNull();

  fireEvent(screen.UNSAFE_getByType(Image), 'error', { error: 'expired' });
  expect(screen.getByText('م‌ر')).toBeOnTheScreen();
  // This call builds a new but equal source object. The failure must be remembered by content, not
  // by identity, or the initials would vanish at each render.
  screen.rerender(avatar('old'));
  expect(screen.getByText('م‌ر')).toBeOnTheScreen();

  screen.rerender(avatar('new'));
  expect(screen.queryByText('م‌ر')).toBeNull();
});

// The line height stays 1.5 times the font size: 11.11 goes with 16.67. With no characters or no
// width, the text keeps its full size of 14.
test.each([
  [20, 100, 8.4, 12.6],
  [10, 100, 14, 21],
  [15, 100, 11.11, 16.67],
  [20, 0, 14, 21],
  [0, 100, 14, 21],
])('%s characters in a width of %s are drawn at %s', (characters, width, fontSize, lineHeight) => {
  const fitted = fittedSize(createTheme('korvanta').text.label, characters, width);
  expect(fitted.fontSize).toBeCloseTo(fontSize);
  expect(fitted.lineHeight).toBeCloseTo(lineHeight);
});
