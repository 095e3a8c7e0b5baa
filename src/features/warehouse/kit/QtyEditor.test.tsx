/*
 * Tests the quantity editor with a mocked save, a saved quantity of 5 and a maximum of 10. Every
 * test gets a newly rendered editor with its own query client, so no quantity carries over, and
 * fake timers let the pause before sending be checked to the millisecond.
 */
import { QueryClient, QueryClientProvider, skipToken, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { correction } from '@/core/server/cachedRecords';
import { TestProviders } from '@/design/testProviders';
import { useSavedValue } from '@/patterns';

import { QtyEditor } from './QtyEditor';

const save = jest.fn(async (qty: number) => qty);

function Editor() {
  // The query never fetches: its data starts as the initial line and can change only through the
  // cache.
  const { data: line } = useQuery({ queryKey: ['line'], queryFn: skipToken, initialData: { id: 1, qty: 5 } });
  const qty = useSavedValue<number>({
    key: ['qty'],
    title: 'تعداد',
    saved: line?.qty ?? 0,
    source: ['line'],
    save,
    corrects: accepted => correction<{ id: number; qty: number }>({ id: 1 }, { qty: accepted }),
    stale: [],
  });
  return <QtyEditor qty={qty} max={10} label="تعداد" testID="qty" />;
}

const field = () => screen.getByTestId('qty');
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(
    <QueryClientProvider client={new QueryClient()}>
      <Editor />
    </QueryClientProvider>,
    { wrapper: TestProviders },
  );
});

test('quick presses are sent as one, after the pause', async () => {
  // Three presses lower 5 to 2. Nothing is sent at 599 ms, and one request with the final 2 goes
  // out at 600 ms.
  for (let press = 0; press < 3; press++) fireEvent.press(screen.getByTestId('qty-minus'));
  await pass(599);
  expect(save).not.toHaveBeenCalled();
  await pass(1);
  expect(save.mock.calls).toEqual([[2]]);
});

// With the maximum 10, 12 becomes 10, -3 becomes 0 and an empty text counts as 0. The text 1-2
// isn't a whole number, so nothing is sent and the saved 5 shows again.
test.each([
  ['۱۲', '۱۰', [[10]]],
  ['-3', '۰', [[0]]],
  ['', '۰', [[0]]],
  ['1-2', '۵', []],
])('%j is sent only when the field is left, and then shows as %s', async (typed, shown, sent) => {
  fireEvent.changeText(field(), '1');
  fireEvent.changeText(field(), typed);
  await pass(5_000);
  expect(save).not.toHaveBeenCalled();
  fireEvent(field(), 'blur');
  await pass(0);
  expect(field().props.value).toBe(shown);
  expect(save.mock.calls).toEqual(sent);
});

test('a number that is still being typed is sent when the screen is left', async () => {
  fireEvent.changeText(field(), '7');
  // The async act lets the save that the unmount starts run before the check.
  await act(async () => screen.unmount());
  expect(save.mock.calls).toEqual([[7]]);
});
