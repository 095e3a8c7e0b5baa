/*
 * Tests the assistant's calls from the exported functions down to a mocked `fetch`, so tokens,
 * time limits, paths, bodies and error messages are checked together. `answer` queues one response
 * for each expected request, and `sent` records what went out. The last tests check two plain
 * helpers without any request.
 */
import { fetch } from 'expo/fetch';

import { refreshAccessToken } from '@/core/server/api';
import { sessionGeneration } from '@/core/session/sessionStore';

import { addToCart, setPurchasePrice } from './conversation/cart';
import { AssistantAuthError, AssistantUnavailableError, retryAfterSeconds } from './errors';
import { starterPrompts } from './rules';
import { decideAction, fetchCapabilities, fetchHistory, prepareCart, prepareReceipt } from './service';
import { streamReply } from './stream/streamReply';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));
// The refresh yields no token unless a test queues one, so by default a 401 ends in the sign-in
// error.
jest.mock('@/core/server/api', () => ({
  freshAccessToken: async () => 'old',
  refreshAccessToken: jest.fn(async () => null),
}));

const sent = jest.mocked(fetch);

/**
 * The response has `json` but no `body` stream, which is why a reply with status 200 can still
 * fail in the table below.
 */
function answer(status: number, body: unknown = {}) {
  const response = { status, ok: status < 300, headers: new Map(), json: async () => body };
  sent.mockResolvedValueOnce(response as unknown as Awaited<ReturnType<typeof fetch>>);
}

/**
 * Asks for the first event alone: that is enough to send the request and to see it refused.
 */
const ask = () =>
  streamReply({
    message: '',
    sessionId: null,
    attachmentIds: [],
    signal: new AbortController().signal,
  }).next();
const prepare = () =>
  prepareReceipt({
    sessionId: null,
    attachmentId: 'a',
    receiptIndex: 0,
    number: '1',
    date: 'دیروز',
    amountRial: '5',
  });

// A reset, not just a clear: it also removes unused answers and the never-settling default that
// the timeout test sets.
beforeEach(() => sent.mockReset());

test('after a 401, a call is sent once more with a new token, but not a third time', async () => {
  jest.mocked(refreshAccessToken).mockResolvedValueOnce('new');
  answer(401);
  answer(401);
  await expect(fetchCapabilities()).rejects.toMatchObject({ status: 401 });
  // `toMatchObject` also compares the length of the array, so a third request would fail here.
  expect(sent.mock.calls).toMatchObject(
    ['old', 'new'].map(token => [expect.anything(), { headers: { Authorization: `Bearer ${token}` } }]),
  );
});

test('once another user has signed in, a call is neither repeated nor answered', async () => {
  jest.useFakeTimers();
  jest.mocked(refreshAccessToken).mockImplementationOnce(async () => {
    // The session changes while the new token is still on its way, so that token belongs to
    // someone else.
    sessionGeneration.begin();
    return 'of the next user';
  });
  answer(401);
  const onEnd = jest.fn();
  void decideAction('a', 'confirm').then(onEnd, onEnd);
  // Long enough for the decision's own time limit to pass as well: even a timeout must not reach
  // the next user.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent).toHaveBeenCalledTimes(1);
  expect(onEnd).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('a call without an answer times out, a decision later than a read', async () => {
  jest.useFakeTimers();
  sent.mockReturnValue(new Promise(() => {}));
  const onEnd = jest.fn();
  void decideAction('a', 'confirm').catch(failure => onEnd('decision', failure.kind));
  void fetchCapabilities().catch(failure => onEnd('read', failure.kind));
  await jest.advanceTimersByTimeAsync(59_000);
  // The read has given up before 59 seconds, while the decision still waits. It ends within the
  // next second.
  expect(onEnd.mock.calls).toEqual([['read', 'timeout']]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(onEnd).toHaveBeenLastCalledWith('decision', 'timeout');
  jest.useRealTimers();
});

// Each row gives a call, the status and body of its answer, and the text the user should see. The
// blank limit shows that a message of spaces counts as none.
test.each([
  ['no new token', fetchCapabilities, 401, {}, new AssistantAuthError().message],
  ['switched off', ask, 404, {}, new AssistantUnavailableError().message],
  ['a described limit', ask, 429, { message: { description: 'صبر' } }, 'صبر'],
  ['a blank limit', ask, 429, { message: ' ' }, 'پیام‌های زیادی فرستاده‌اید؛ چند لحظه صبر کنید.'],
  ['a service that is down', ask, 503, null, 'دستیار در دسترس نیست؛ کمی بعد دوباره امتحان کنید.'],
  ['a success without a body', ask, 200, null, 'پاسخ دستیار دریافت نشد.'],
  ['a receipt without the right', prepare, 403, { message: 'no' }, 'دسترسی ثبت رسید دریافت ندارید.'],
])('%s has its own message', async (_, call, status, body, message) => {
  answer(status, body);
  await expect(call()).rejects.toThrow(message);
});

test('a web page instead of the stream is an error', async () => {
  // The blank line splits the page into two blocks. Neither has an event name, so the stream ends
  // without a single event.
  const body = new Blob(['<html>\n\n</html>']).stream();
  sent.mockResolvedValueOnce({ status: 200, ok: true, headers: new Map(), body } as never);
  await expect(ask()).rejects.toMatchObject({ kind: 'network' });
});

// A bare array and an object with `messages` are both accepted, and null entries are dropped. An
// answer without messages gives an empty list, while null is kept for a conversation that is gone.
test.each([
  [200, [{ index: 1 }], [{ index: 1 }]],
  [200, { messages: [{ index: 1 }, null] }, [{ index: 1 }]],
  [200, {}, []],
  [404, {}, null],
])('a history of %i %j', async (status, body, items) => {
  answer(status, body);
  expect(await fetchHistory('s')).toEqual(items);
});

test('an id stays one segment of the path', async () => {
  answer(200);
  await decideAction('../a b', 'cancel');
  // The dots stay, but the slash becomes %2F, so the id can't climb out of `actions/`.
  expect(sent.mock.calls[0][0]).toMatch(/\/api\/chat\/actions\/\.\.%2Fa%20b\/cancel$/);
});

// Product a has an offered price of 9 and no purchase price, so its line goes out without a price.
// The 0 set for b is a real price and must be sent. The empty reference number disappears, while
// choices that weren't made are sent as null.
test('a cart is sent with its purchase prices, not with the offered ones', async () => {
  const lines = addToCart(
    addToCart([], { product_id: 'a', name: '', unit_price_rial: 9 }, 2),
    { product_id: 'b', name: '' },
    1,
  );
  answer(200);
  await prepareCart({
    sessionId: 's',
    lines: setPurchasePrice(lines, 'b', 0),
    channel: 'network',
    refNo: '',
  });
  expect(JSON.parse(sent.mock.calls[0][1]?.body as string)).toEqual({
    sessionId: 's',
    lines: [
      { product_id: 'a', qty: 2 },
      { product_id: 'b', qty: 1, unit_price_rial: 0 },
    ],
    channel: 'network',
    seller: null,
    source: null,
    warehouse: null,
  });
});

test('only a positive number counts as a waiting time', () => {
  // A fraction is kept as it is. Zero, a negative number, a date and a missing header all give 60.
  const headers = ['5', '2.5', '0', '-3', 'Wed, 21 Oct 2026 07:28:00 GMT', null];
  expect(headers.map(retryAfterSeconds)).toEqual([5, 2.5, 60, 60, 60, 60]);
});

test('sample questions keep their order, whatever the order of the tools', () => {
  // The stock tool is named first here, yet its question comes last.
  expect(starterPrompts(['get_warehouse_stock', 'search_products'], 3).at(-1)).toBe('کالاهای کم‌موجود انبار');
});
