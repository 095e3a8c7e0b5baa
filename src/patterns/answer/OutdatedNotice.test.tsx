/*
 * Checks what a screen shows when a read that once succeeded can't be renewed. `show` renders a
 * component with a first answer and returns a function that invalidates the queries and waits.
 * Each test then changes the mocked server's answer or the online state before it renews. The same
 * steps run for `RowList` and `Answer`, since both have to keep old data and mark it.
 */
import { onlineManager, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ApiError } from '@/core/server/apiError';
import { createQueryClient } from '@/core/server/queryClient';
import { AppText } from '@/design';
import { TestProviders } from '@/design/testProviders';

import { RowList } from '../list/RowList';
import { Answer } from './Answer';

const look = { heights: [], failureText: '' };
const server = jest.fn<Promise<string[]>, []>();
/**
 * Waits in real time, inside `act`, so that the mocked answers arrive and React renders them
 * before the next check.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

function List() {
  const read = useQuery({ queryKey: ['rows'], queryFn: server });
  return (
    <RowList
      {...look}
      read={read}
      rows={read.data ?? []}
      keyOf={row => row}
      renderRow={row => <AppText>{row}</AppText>}
      empty={<AppText>none</AppText>}
    />
  );
}

function Card() {
  const read = useQuery({ queryKey: ['rows'], queryFn: server });
  return (
    <Answer {...look} read={read}>
      {rows => <AppText>{rows.join() || 'none'}</AppText>}
    </Answer>
  );
}

async function show(Screen: () => React.ReactNode, rows: string[]) {
  // A new client for each run keeps the rows of one test out of the cache of the next, as both
  // components use the same key.
  const queryClient = createQueryClient();
  server.mockResolvedValue(rows);
  render(
    <QueryClientProvider client={queryClient}>
      <Screen />
    </QueryClientProvider>,
    { wrapper: TestProviders },
  );
  await settle();
  expect(screen.queryByTestId('outdated')).toBeNull();
  return async () => {
    void queryClient.invalidateQueries();
    await settle();
  };
}

// The online state is global to the module, so an offline test would otherwise affect those after
// it.
afterEach(() => onlineManager.setOnline(true));

test.each([List, Card])(
  '%p keeps what it had, says that it is old, and reads it again at a press',
  async Screen => {
    const renew = await show(Screen, ['old']);
    server.mockRejectedValue(new ApiError('server', ''));
    await renew();
    screen.getByText('old');

    server.mockResolvedValue(['new']);
    fireEvent.press(screen.getByTestId('btn-read-again'));
    await settle();
    screen.getByText('new');
    expect(screen.queryByTestId('outdated')).toBeNull();

    // Offline, the old rows are there but can't be renewed. The notice has to appear again, this
    // time with words about the connection.
    onlineManager.setOnline(false);
    await renew();
    screen.getByText(/اتصال اینترنت/);
  },
);

test('a list that was empty before doesn’t pass for empty now', async () => {
  const renew = await show(List, []);
  screen.getByText('none');
  server.mockRejectedValue(new ApiError('server', ''));
  await renew();
  // Old rows stay visible after a failure, but the text for an empty list has to go: it would
  // claim something about now that the failed read can't confirm.
  expect(screen.queryByText('none')).toBeNull();
});
