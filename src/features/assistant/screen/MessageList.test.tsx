/*
 * Tests how the message list follows its end and how many messages it renders. No real layout
 * takes place: the helpers send scroll and size events with invented measurements, and the tests
 * read the calls of `scrollToEnd` or the ids on the screen.
 */
import type { ConversationMessage } from '@qandor/conversation';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { ThemeProvider } from '@/design';

import { MessageList } from './MessageList';

const VIEWPORT = 600;
const scrollToEnd = jest.mocked(ScrollView.prototype.scrollToEnd);

function listOf(count: number) {
  const messages = Array.from(
    { length: count },
    (_, index) => ({ id: String(index) }) as ConversationMessage,
  );
  return (
    <ThemeProvider brand="korvanta">
      <MessageList
        messages={messages}
        activity={null}
        renderMessage={({ id }) => <Text testID="message">{id}</Text>}
      />
    </ThemeProvider>
  );
}

function scrollTo(y: number, height: number) {
  fireEvent.scroll(screen.getByTestId('assistant-messages'), {
    nativeEvent: { contentOffset: { y }, contentSize: { height }, layoutMeasurement: { height: VIEWPORT } },
  });
}

/**
 * Clears earlier calls first, so the result tells whether this one change of size made the list
 * scroll.
 */
function isFollowedTo(height: number): boolean {
  scrollToEnd.mockClear();
  fireEvent(screen.getByTestId('assistant-messages'), 'contentSizeChange', 390, height);
  return scrollToEnd.mock.calls.length > 0;
}

test('the list follows a growing answer only near the end, but a new message always', () => {
  render(listOf(4));
  scrollTo(1400, 2000);
  // Goes up, but 1320 + 600 just reaches the limit of 2000 - 80, so the list keeps following.
  scrollTo(1320, 2000);
  expect(isFollowedTo(2500)).toBe(true);
  // The list itself scrolls down to a new, tall card.
  scrollTo(1500, 2500);
  expect(isFollowedTo(2600)).toBe(true);

  scrollTo(2000, 2600);
  // 1919 + 600 misses the limit of 2520 by one, and the offset fell, so the user counts as
  // reading.
  scrollTo(1919, 2600);
  expect(isFollowedTo(2700)).toBe(false);
  screen.rerender(listOf(6));
  expect(isFollowedTo(2900)).toBe(true);
});

test('a long conversation renders its end, adds older messages on scrolling up, and removes them at a new one', () => {
  const drawn = () => screen.getAllByTestId('message').map(({ props }) => Number(props.children));
  render(listOf(200));
  expect(drawn()[0]).toBe(188);
  screen.rerender(listOf(202));
  expect(drawn()[0]).toBe(188);
  scrollTo(2400, 3000);
  // The first scroll to 2400 reached the end; without it, going up wouldn't count as reading. Each
  // step then adds 12 to the 14 rendered: 202 - 50 = 152.
  [500, 400, 300].forEach(y => scrollTo(y, 3000));
  expect(drawn()[0]).toBe(152);
  screen.rerender(listOf(204));
  expect([drawn()[0], drawn().at(-1)]).toEqual([180, 203]);
});
