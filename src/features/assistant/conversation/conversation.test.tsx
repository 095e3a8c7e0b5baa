/*
 * Runs the chat hook, the restoring of a conversation, the pinning of proposals and the rating of
 * answers against a mocked service and reply stream. reply queues what the stream yields, throws
 * or waits for, later makes a promise that the test settles by hand, and openChat mounts the hook.
 * Together they let a test hold a reply halfway, do something else, and then let it go on. A reply
 * has to be queued before the question that uses it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { AssistantRateLimitError } from '../errors';
import { useFeedback } from '../feedback/useFeedback';
import { fetchHistory, fetchProductsPage, postJson } from '../service';
import type { AssistantStreamEvent } from '../stream/events';
import { streamReply } from '../stream/streamReply';
import { type AssistantBoot, loadAssistantBoot } from './boot';
import { textOf } from './messages';
import { readStoredCart, readStoredSession, writeStoredSession } from './storage';
import { useAssistantChat } from './useAssistantChat';
import { useProposals } from './useProposals';

// The mocked functions return undefined until a test tells them what to answer.
jest.mock('../service');
jest.mock('../stream/streamReply');
jest.mock('@/core/session/SessionProvider', () => ({ useSession: () => ({ user: { userId: 'u' } }) }));

/**
 * Ends with the id of the mocked user, so that the hook reads what a test stores here.
 */
const CART_KEY = 'korva.pref.assistant.cart.u';
const product = (product_id: string) => ({ product_id, name: product_id });
const event = (name: AssistantStreamEvent['event'], data = {}) => ({ event: name, data });

/**
 * The promise runs its callback at once, so settle is filled before it is spread. The order
 * matters: spread first, it would still be undefined.
 */
function later<Value>() {
  let settle!: { resolve: (value: Value) => void; reject: (failure: Error) => void };
  return { promise: new Promise<Value>((resolve, reject) => (settle = { resolve, reject })), ...settle };
}

/** Sets the next reply. It waits for each promise among the steps. */
function reply(...steps: (AssistantStreamEvent | Error | Promise<unknown>)[]) {
  // Applies to one call only, so a test queues one reply for each question that it expects to be
  // sent.
  jest.mocked(streamReply).mockImplementationOnce(async function* () {
    for (const step of steps) {
      if (step instanceof Error) throw step;
      if (step instanceof Promise) await step;
      else yield step;
    }
  });
}

function openChat(boot: AssistantBoot = { sessionId: null, messages: [], cards: {} }) {
  // Created once per chat, outside the rendered callback: renders share it, while tests don't
  // share cached data.
  const client = new QueryClient();
  return renderHook(() => useAssistantChat(boot), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  }).result;
}

beforeEach(async () => {
  // Clearing forgets the calls but not the queued replies, so one that a test leaves unused would
  // go to the next test.
  jest.clearAllMocks();
  await AsyncStorage.clear();
});
// Runs after a failed test too, so that fake timers don't reach the tests that follow.
afterEach(() => jest.useRealTimers());

describe('asking', () => {
  test('a double tap asks once; a retry drops the failed answer with its cards, and leaves out the photos', async () => {
    const chat = openChat();
    reply(
      event('session', { session_id: 's' }),
      event('delta', { text: 'نیم' }),
      event('table'),
      event('error', { message: 'خطا' }),
    );
    // Both calls come before the next render, so rendered state can't stop the second one. The
    // blank text with a photo becomes the default question expected below.
    await act(async () => [1, 2].forEach(() => chat.current.send(' ', ['photo'])));
    expect(chat.current.messages.map(textOf)).toEqual(['این رسید را بخوان', 'نیم']);
    expect(chat.current.messages[1]).toMatchObject({ status: 'error', errorMessage: 'خطا' });

    // The table comes after 'done', so it must not become a card.
    reply(event('delta', { text: 'تمام' }), event('done'), event('table'));
    await act(async () => chat.current.retry(chat.current.messages[1].id));
    expect(chat.current.messages.map(textOf)).toEqual(['این رسید را بخوان', 'تمام']);
    // The first table went with the failed answer. An emptied entry may remain as undefined, hence
    // the filter.
    expect(Object.values(chat.current.cards).filter(Boolean)).toEqual([]);
    // Arrays must match in length, so this also proves that the double tap sent one request. The
    // retry uses the session id that the failed reply had delivered.
    expect(jest.mocked(streamReply).mock.calls).toMatchObject([
      [{ sessionId: null, attachmentIds: ['photo'] }],
      [{ sessionId: 's', attachmentIds: [] }],
    ]);
    expect(await readStoredSession('u')).toBe('s');
  });

  test('a stopped answer is complete, whatever error the phone throws', async () => {
    const chat = openChat();
    // Holds the reply open, so that the activity can be seen while the tool runs.
    const rest = later();
    reply(event('delta', { text: 'نیم' }), event('tool', { name: 'search_products' }), rest.promise);
    await act(async () => chat.current.send('سلام'));
    expect(chat.current.activity).toBe('در حال جستجوی کالا…');
    await act(async () => {
      chat.current.stop();
      // A plain error, not one marked as an abort: the hook has to know by itself that the user
      // stopped the answer.
      rest.reject(new Error('Fetch request has been canceled'));
    });
    // The empty object matches any question; only the answer's status is checked.
    expect(chat.current).toMatchObject({
      activity: null,
      canSend: true,
      messages: [{}, { status: 'complete' }],
    });
  });

  test('a rate limit counts down, and blocks questions until its end', async () => {
    jest.useFakeTimers();
    const chat = openChat();
    // The wait of 2.5 seconds is rounded up, so the countdown starts at 3.
    reply(new AssistantRateLimitError('صبر', 2.5));
    await act(async () => chat.current.send('سلام'));
    const seconds = [];
    // Each pass notes the seconds left, tries a retry that must be ignored, and moves the clock on
    // by one second.
    while (!chat.current.canSend) {
      seconds.push(chat.current.retrySeconds);
      await act(async () => chat.current.retry(chat.current.messages[1].id));
      act(() => jest.advanceTimersByTime(1000));
    }
    expect(seconds).toEqual([3, 2, 1]);
    // The one call is the first question; none of the retries during the countdown got through.
    expect(streamReply).toHaveBeenCalledTimes(1);
  });

  test('a page that arrives after further cards and questions still goes to its own card', async () => {
    const chat = openChat();
    const rest = later<void>();
    // The reply stops after the products, and its table comes only once rest is resolved.
    reply(event('products', { items: [product('a')], query: 'q', pages: 2 }), rest.promise, event('table'));
    await act(async () => chat.current.send('لنت'));
    const { id } = chat.current.messages[1];
    const page = later<Awaited<ReturnType<typeof fetchProductsPage>>>();
    jest.mocked(fetchProductsPage).mockReturnValueOnce(page.promise);
    // Asks for the next page of card 0 while the reply is still running. The page is answered
    // last, after the table and a whole second question.
    void chat.current.loadMoreProducts(id, 0);

    await act(async () => rest.resolve());
    reply(event('products', { items: [product('z')] }));
    await act(async () => chat.current.send('فیلتر'));
    await act(async () => page.resolve({ items: [product('a'), product('b')], page: 2 }));
    // The page reaches the first card of the first message: a isn't doubled, b is added and the
    // query stays, although the page carries none. The second answer keeps its own product.
    expect(Object.values(chat.current.cards)).toMatchObject([
      [{ products: { items: [product('a'), product('b')], page: 2, query: 'q' } }, { kind: 'table' }],
      [{ products: { items: [product('z')] } }],
    ]);
  });
});

test.each([
  ['a stored cart', JSON.stringify([{ ...product('a'), qty: 2 }]), ['a', 'b']],
  ['stored text that is no list', '{"length":1}', ['b']],
  ['stored text that is no JSON', '[', ['b']],
])('a product added before the cart has been read is added to %s', async (_, stored, ids) => {
  // Stored before the chat opens, so that the hook's first read finds it.
  await AsyncStorage.setItem(CART_KEY, stored);
  const chat = openChat();
  await act(async () => chat.current.cart.add(product('b'), 1));
  // Read back from storage, so this covers the saving of the merged cart as well.
  expect((await readStoredCart('u')).map(line => line.product_id)).toEqual(ids);
});

describe('restoring', () => {
  // The columns are the title, the user who opens the conversation, the service's answer, the
  // session id that opens and the one still stored for u. A null history means that the
  // conversation is gone, while a rejection only leaves the history empty. User v has no stored
  // session, so the history isn't even requested.
  test.each([
    ['a conversation that is gone is forgotten', 'u', async () => null, null, null],
    ['any other failure keeps it', 'u', () => Promise.reject(new Error()), 's', 's'],
    ['another user neither gets nor clears it', 'v', async () => [], null, 's'],
  ])('%s', async (_, userId, history, opened, stored) => {
    await writeStoredSession('u', 's');
    jest.mocked(fetchHistory).mockImplementation(history);
    expect((await loadAssistantBoot(userId)).sessionId).toBe(opened);
    expect(await readStoredSession('u')).toBe(stored);
  });

  test('visible cards replace their text, except for help pictures; proposals aren’t restored', async () => {
    await writeStoredSession('u', 's');
    // An item with an event type is the assistant's; one without is the user's, and its event
    // gives no card.
    const item = (index: number, content: string, type = '', data = {}) => ({
      index,
      content,
      role: type ? 'assistant' : 'user',
      created_at: '',
      events: [{ type, data }],
    });
    jest
      .mocked(fetchHistory)
      .mockResolvedValue([
        item(0, ' '),
        item(1, 'جدول', 'table'),
        item(2, 'راهنما', 'help_images', { images: [{}, {}] }),
        item(3, 'سفارش', 'confirm', { action_id: 'a', preview: {} }),
        item(4, 'رسید', 'voucher', { fields: { rrn: { value: '7' } } }),
      ]);
    const { messages, cards } = await loadAssistantBoot('u');
    // Item 0 is blank and has no card, so it is dropped. The table's text gives way to its card,
    // while the help text stays beside its two pictures. The proposal leaves only text. The
    // receipt has no field to check, so its text stays, although its card is still counted here.
    expect(messages.map(message => [message.id, textOf(message), cards[message.id]?.length])).toEqual([
      ['history-1', '', 1],
      ['history-2', 'راهنما', 2],
      ['history-3', 'سفارش', undefined],
      ['history-4', 'رسید', 1],
    ]);
  });
});

test('after the last open proposal, the one before it is pinned, but not a replaced receipt', () => {
  const card = (action_id: string, kind: string) =>
    ({ kind: 'confirm', confirm: { action_id, expires_at: '', preview: { kind, title: '' } } }) as const;
  // The order of messages and cards decides which is later: 'new' replaces 'old', as both are
  // receipts, but leaves the purchase order open.
  const cards = {
    one: [card('order', 'purchase_order'), card('old', 'receipt')],
    two: [card('new', 'receipt')],
  };
  const { result } = renderHook(() => useProposals(cards));
  // One list holds both results: the superseded ids first, then the pinned id.
  expect([...result.current.supersededIds, result.current.pinned?.action_id]).toEqual(['old', 'new']);
  act(() => result.current.postpone('new'));
  // Postponing 'new' moves the pin back past the replaced 'old' to the order.
  expect(result.current.pinned?.action_id).toBe('order');
  // A failed proposal stays pinned with its reason until the next decision.
  act(() => result.current.onConfirmDecided('order', { status: 'failed' }));
  expect(result.current.pinned?.action_id).toBe('order');
  // This decision unpins the order, and nothing is left: 'new' was postponed and 'old' was
  // replaced.
  act(() => result.current.onConfirmDecided('order', { status: 'cancelled' }));
  expect(result.current.pinned).toBeUndefined();
});

test('a late refusal doesn’t change a newer rating; a refusal of the newest one restores the accepted one', async () => {
  const first = later<never>();
  const accepted = { ok: true, json: async () => ({ message_index: 7 }) } as Awaited<
    ReturnType<typeof postJson>
  >;
  // The three ratings are answered in this order: the first stays open, the second is accepted and
  // the third is refused.
  jest
    .mocked(postJson)
    .mockReturnValueOnce(first.promise)
    .mockResolvedValueOnce(accepted)
    .mockRejectedValueOnce(new Error());
  const { result } = renderHook(() => useFeedback(() => 's'));

  // rateAnswer must not return the pending request, or this act would never end.
  await act(async () => result.current.rateAnswer('assistant-2', { rating: 'like' }));
  await act(async () => result.current.rateAnswer('assistant-2', { rating: 'dislike' }));
  // The first rating is refused only now, when the second has already been accepted.
  await act(async () => first.reject(new Error()));
  expect(result.current.feedback['assistant-2']).toEqual({ rating: 'dislike' });

  await act(async () => result.current.rateAnswer('assistant-2', { rating: 'like' }));
  // The id isn't that of a restored message, so the index 7 can only come from the accepted
  // answer.
  expect(postJson).toHaveBeenLastCalledWith('sessions/s/feedback', { rating: 'like', message_index: 7 });
  // The refused like gives way to the last accepted rating, not to an empty one.
  expect(result.current.feedback['assistant-2']).toEqual({ rating: 'dislike' });
});
