/*
 * Runs the hooks for guarded changes and saved values against small fake servers, on Jest's fake
 * clock. Fixtures such as `counter`, `register` and `stepper` hold the server's state in plain
 * objects and mount a list and a form over it. A test then presses, closes or reopens the form at
 * chosen moments, moves time on with `pass`, and compares what the server holds with what the
 * hook, the cached list or the toast shows. The delays in the fixtures decide which step is under
 * way when a test interferes, so changing one of them shifts the meaning of the waits elsewhere.
 */
import { onlineManager, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import axios from 'axios';
import { NavigationContext } from 'expo-router/react-navigation';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';

import { api } from '@/core/server/api';
import { ApiError } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { createQueryClient } from '@/core/server/queryClient';
import { sessionGeneration, sessionStore } from '@/core/session/sessionStore';
import { toTokenSet } from '@/core/session/tokens';
import { currentToast, showToast } from '@/design/components/feedback/toasts';

import { useRenewOnOpening } from '../answer/useRenewOnOpening';
import { useRenewOnReturn } from '../answer/useRenewOnReturn';
import { beforeSending } from './beforeSending';
import { useAwaitChanges, useChange } from './useChange';
import { useSavedValue, useSettleValues } from './useSavedValue';

// Jest hoists this above the imports, so the session modules load with a store that has nothing in
// it and forgets what it is given.
jest.mock('@/core/device/secureStorage', () => ({
  secureStorage: { get: async () => null, set: async () => {}, remove: async () => {} },
}));

/**
 * The two failures the tests tell apart. A refusal settles that the value wasn't taken, while a
 * 504 leaves open whether the write arrived.
 */
const REFUSED = new ApiError('validation', 'موجودی کافی نیست.');
const LOST = new ApiError('server', 'مشکلی پیش آمد!', { status: 504 });

let queryClient = createQueryClient();
/**
 * Reads `queryClient` when it renders, not when it is defined, so hooks get the client that
 * `beforeEach` has just made and no cache is carried over.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * Takes the listeners from the recorded calls, so it also returns those whose subscription has
 * since been removed.
 */
const appStateListeners = () =>
  jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
/**
 * The async form lets promise callbacks run between timers, so a chain of read, write and renewal
 * can advance in one call. With 0 it moves no time, but still runs what is already due.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Resolves when `pass` has moved the fake clock far enough. Awaiting it directly in a test body
 * would hang, as nothing would move the clock.
 */
const after = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

beforeEach(() => {
  jest.useFakeTimers();
  queryClient = createQueryClient();
  // The toast store lives outside the query client and outlasts a test, so the last toast is
  // replaced before the next test looks at it.
  showToast('');
});
afterEach(() => jest.useRealTimers());

describe('a guarded change', () => {
  /** What happens to a call: it arrives with no answer (and no read gets through after it), gets lost, or is refused. */
  type Fate = 'unanswered' | 'cut off' | 'lost' | 'refused';

  /** A list of payments on a server, and the form above it that adds one. */
  async function counter(finish?: (amount: number, lost: number) => Promise<void>) {
    const payments: number[] = [];
    let fate: Fate | undefined;
    let areReadsDown = false;
    sessionStore.set({ status: 'signedIn', tokens: toTokenSet('token', 'refresh', 60) });
    // The fake sits at `axios.request`, beneath `api`, so what `api` makes of a status code runs
    // for real.
    jest.spyOn(axios, 'request').mockImplementation(async ({ method, data }) => {
      // Each request takes 100 ms. A press therefore looks at the list until 100, sends until 200
      // and renews the list until 300, and the waits of 50 and 250 ms below aim at these gaps.
      await after(100);
      if (method === 'GET') {
        return areReadsDown ? { status: 503 } : { status: 200, data: JSON.stringify(payments) };
      }
      // A refusal leaves before the payment is stored and before the state of the reads is
      // touched.
      if (fate === 'refused') return { status: 400 };
      // A lost try isn't stored, while an unanswered or cut-off one is. All three get the same
      // 504, so the form can learn the difference only by reading the list.
      if (fate !== 'lost') payments.push(Number(data));
      // Any write that isn't refused sets this anew, so a plain success also brings the reads back
      // after `cutReads(true)`.
      areReadsDown = fate === 'cut off';
      return { status: fate ? 504 : 200 };
    });
    const read = () => api.fin.get<number[]>('payments').then(({ data }) => data);

    const onDone = jest.fn();
    const open = () =>
      renderHook(
        () =>
          useChange<number, void, number>(
            {
              key: ['pay'],
              title: 'پرداخت',
              send: amount => api.fin.post('payments', amount).then(() => {}),
              stale: [['payments']],
              // The length marks where new payments begin, so an equal one made earlier doesn't
              // count. With [5] on the list, `before` is 1, and `slice(1)` stays empty until a
              // second 5 arrives.
              noteBefore: async () => (await read()).length,
              hasArrived: async (amount, before) => (await read()).slice(before).includes(amount),
              finish,
            },
            { onDone },
          ),
        { wrapper },
      );
    // Keeps the list mounted, so that the renewal after a change has a reader to fetch for.
    // Without retries, a failed read ends at once.
    renderHook(() => useQuery({ queryKey: ['payments'], queryFn: read, retry: false }), { wrapper });
    await pass(100);
    // `openAgain` replaces this variable. The functions returned below look it up when called, so
    // they act on the newest form.
    let form = open();

    return {
      payments,
      onDone,
      message: () => form.result.current.message,
      // The fate stays in force until the next press, since `tap` doesn't reset it. The wait of
      // 1,000 ms is ample for the read, the write and the renewal.
      async press(amount: number, itsFate?: Fate) {
        fate = itsFate;
        act(() => void form.result.current.run(amount));
        await pass(1_000);
      },
      /** Presses, and leaves the server no time. */
      tap: (amount: number) => act(() => void form.result.current.run(amount)),
      close: () => form.unmount(),
      openAgain: () => void (form = open()),
      cutReads: (isDown: boolean) => void (areReadsDown = isDown),
    };
  }
  type Counter = Awaited<ReturnType<typeof counter>>;

  // No time passes here, and the reads come back only after the new form has opened. After a
  // cut-off try it therefore opens over a list that lacks the payment.
  const reopen = (form: Counter) => {
    form.close();
    form.openAgain();
    form.cutReads(false);
  };

  // The columns are the title, what happens in between, the fate of a first press of 5, the
  // amounts pressed next and the payments expected. In the fourth row 5 has arrived, so neither
  // press of 6 is sent and the list stays [5]. In the colleague's row the new part of the list is
  // [7], which lacks 5, so 5 is sent again.
  test.each<[string, (form: Counter) => unknown, Fate, number[], number[]]>([
    ['the same again', () => {}, 'unanswered', [5], [5]],
    ['the same again, which had not arrived', () => {}, 'lost', [5], [5]],
    ['the same again, refused before', () => {}, 'refused', [5], [5]],
    ['another amount', () => {}, 'unanswered', [6, 6], [5]],
    ['another amount, where the first had not arrived', () => {}, 'lost', [6], [6]],
    ['a colleague’s payment, then the same', ({ payments }) => payments.push(7), 'lost', [5], [7, 5]],
    ['in a new form: the same', reopen, 'unanswered', [5], [5, 5]],
    ['in a new form: another amount', reopen, 'unanswered', [6], [5, 6]],
    ['in a new form over an old list: the same', reopen, 'cut off', [5], [5]],
    ['in a new form over an old list: another amount', reopen, 'cut off', [6], [5, 6]],
  ])('after a lost answer, %s', async (_title, meanwhile, fate, presses, expected) => {
    const form = await counter();
    await form.press(5, fate);
    // A refusal leaves no doubt, so the warning is expected for the other fates alone.
    if (fate !== 'refused') expect(form.message()).toContain('معلوم نیست پرداخت انجام شده باشد.');
    meanwhile(form);
    for (const amount of presses) await form.press(amount);
    expect(form.payments).toEqual(expected);
    // The single row with two presses is the one where the form must keep refusing: the earlier
    // amount has arrived and a different one is entered.
    const isStuck = presses.length > 1;
    expect(form.onDone).toHaveBeenCalledTimes(isStuck ? 0 : 1);
    expect(form.message()).toContain(isStuck ? 'با مقادیر قبلی انجام شده است' : '');
  });

  test('after a lost answer, what follows on the arrived part is done as entered now', async () => {
    const finish = jest.fn(async () => {});
    const form = await counter(finish);
    await form.press(5, 'unanswered');
    await form.press(6);
    // The first argument is the amount entered now, the second the one that had arrived. With
    // `finish` given, the different amount no longer blocks the form, and 6 isn't sent as a
    // payment of its own.
    expect(finish.mock.calls).toEqual([[6, 5]]);
    expect([form.payments, form.onDone.mock.calls.length]).toEqual([[5], 1]);
  });

  test('while the list can’t be read, a first try is sent all the same, and none after a lost answer', async () => {
    const form = await counter();
    form.cutReads(true);
    await form.press(1);
    expect(form.payments).toEqual([1]);
    form.cutReads(false);
    await form.press(5, 'cut off');
    // This press would succeed if it were sent and leave [1, 5, 5]. The reads are still down, so
    // the form can't find out about the first 5 and must hold back.
    await form.press(5);
    expect(form.payments).toEqual([1, 5]);
  });

  test.each([
    ['closed', (form: Counter) => form.close(), [5], 'پرداخت انجام شد.'],
    ['signed out', () => sessionGeneration.begin(), [], ''],
  ])('%s while it looks', async (_title, meanwhile, expected, told) => {
    const form = await counter();
    form.tap(5);
    // At 50 ms the read before sending is still under way. Closing the form doesn't stop the
    // payment, but a new session does, so that nothing goes out under the next one.
    await pass(50);
    meanwhile(form);
    await pass(1_000);
    expect(form.payments).toEqual(expected);
    expect(form.onDone).not.toHaveBeenCalled();
    expect(currentToast()?.text).toBe(told);
  });

  test('whose form is closed before the list was renewed is told at once', async () => {
    const form = await counter();
    form.tap(5);
    // 250 ms lies between the answer at 200 and the end of the renewal at 300. The `pass()` after
    // closing adds no time, so the toast can't have waited for the renewal.
    await pass(250);
    form.close();
    await pass();
    expect(currentToast()?.text).toBe('پرداخت انجام شد.');
  });

  test('that fails as the session ends is told in a toast, since its form is about to go', async () => {
    const send = async () => {
      // The session moves on before the error is thrown, so the failure is handled when the
      // generation has already changed. The hook has the default `failureAs`, yet the news must go
      // to a toast.
      sessionGeneration.begin();
      throw new ApiError('unauthorized', 'دوباره وارد شوید.');
    };
    const form = renderHook(() => useChange({ key: ['save'], title: 'ذخیره', send }), { wrapper });
    await act(() => form.result.current.run());
    expect(currentToast()?.text).toBe('ذخیره انجام نشد. دوباره وارد شوید.');
  });

  test('is told to the form that has sent it, and not started again by the next', async () => {
    const form = await counter();
    form.tap(5);
    reopen(form);
    // Both forms share one change through their key, so this tap meets the 5 still being sent. The
    // new form's `onDone` stays silent, as it belongs to another press.
    form.tap(6);
    expect(currentToast()?.text).toContain('هنوز در جریان است');
    await pass(1_000);
    expect([form.payments, form.onDone.mock.calls.length]).toEqual([[5], 0]);
    expect(currentToast()?.text).toBe('پرداخت انجام شد.');

    // Once the first change has ended, the form works normally, and a double tap of 7 adds one
    // payment.
    form.tap(7);
    form.tap(7);
    await pass(1_000);
    expect([form.payments, form.onDone.mock.calls.length]).toEqual([[5, 7], 1]);
  });

  test('that the server has taken doesn’t pass for the same one from the next form', async () => {
    const form = await counter();
    form.tap(5);
    // The 5 has been answered but its list is still being renewed. Pressing 5 in the next form is
    // a second payment, not a double tap, and `onDone` runs for that form alone.
    await pass(250);
    reopen(form);
    await form.press(5);
    expect([form.payments, form.onDone.mock.calls.length]).toEqual([[5, 5], 1]);
  });

  test('breaks off a first read that set out before it', async () => {
    const form = await counter();
    queryClient.removeQueries({ queryKey: ['payments'] });
    const list = renderHook(
      () =>
        useQuery({
          queryKey: ['payments', 'new'],
          queryFn: () => {
            // The rows are copied as the read sets out, so this one would bring back an empty list
            // after 5 seconds. The payment must replace it with a fresh read, which starts once 5
            // is stored.
            const rows = [...form.payments];
            return after(5_000).then(() => rows);
          },
        }),
      { wrapper },
    );
    await form.press(5);
    await pass(5_000);
    expect(list.result.current.data).toEqual([5]);
  });
});

describe('what the server holds now', () => {
  const CHEQUE = { id: 1, amount: 7_500_000, note: '' };
  type Cheque = typeof CHEQUE;

  /** A cheque on a server, the list that shows it, and its form. */
  function register() {
    // The tests change these fields directly, as another user or a failing network would, without
    // the cache noticing.
    const server = { cheque: CHEQUE, areReadsDown: false };
    const read = async () => {
      await after(10);
      if (server.areReadsDown) throw LOST;
      return server.cheque;
    };
    const openList = () =>
      renderHook(
        () =>
          useQuery({ queryKey: ['cheques'], queryFn: async () => ({ rows: [await read()] }), retry: false }),
        { wrapper },
      );
    const openForm = () =>
      renderHook(
        () =>
          useChange<Partial<Cheque>, Cheque>({
            key: ['cheque', 'edit'],
            title: 'ثبت چک',
            // The edits are laid over what the server holds at that moment, not over the list the
            // user saw. If the read fails, nothing is written, and `beforeSending` makes the error
            // one that leaves no doubt.
            send: async edits => (server.cheque = { ...(await beforeSending(read())), ...edits }),
            stale: [['cheques']],
            // Names the cached record by its id and gives the edited fields, so the list can show
            // the edit without being read.
            corrects: edits => correction<Cheque>({ id: 1 }, edits),
          }),
        { wrapper },
      );
    return { server, openList, openForm };
  }

  test('an edit changes what the user did, shows though the list can’t be read, and leaves no old list', async () => {
    const { server, openList, openForm } = register();
    const list = openList();
    await pass(10);
    const form = openForm();
    // The amount changes after the list was read. Sending the whole record from the cache would
    // put 7,500,000 back.
    server.cheque = { ...CHEQUE, amount: 75_000_000 };
    act(() => void form.result.current.run({ note: 'دسته‌چک' }));
    await pass(10);
    // The read before sending took the first 10 ms, so the write has gone through, and what now
    // fails is the renewal of the list.
    server.areReadsDown = true;
    await pass(100);
    expect(server.cheque).toEqual({ id: 1, amount: 75_000_000, note: 'دسته‌چک' });
    expect(list.result.current.data?.rows[0].note).toBe('دسته‌چک');

    act(() => void form.result.current.run({ amount: 1 }));
    await pass(100);
    expect(server.cheque.amount).toBe(75_000_000);
    expect(form.result.current.message).toContain('ثبت چک انجام نشد.');

    // With no list mounted, nothing fetches again after the next change. The cached rows must then
    // be dropped, or the list reopened below would show the old amount while the reads are down.
    list.unmount();
    server.areReadsDown = false;
    act(() => void form.result.current.run({ amount: 2 }));
    await pass(100);
    server.areReadsDown = true;
    const again = openList();
    await pass(100);
    expect(again.result.current.data).toBeUndefined();
  });

  test('a sheet quotes what was read since it opened', async () => {
    const { server, openList } = register();
    const list = openList();
    await pass(10);
    server.cheque = { ...CHEQUE, amount: 75_000_000 };
    const sheet = renderHook(() => useRenewOnOpening(list.result.current), { wrapper });
    await pass();
    // The list is mounted in a tree of its own, so the sheet must be rendered again to be handed
    // the list's newest state.
    sheet.rerender({});
    expect(sheet.result.current).toBe(true);
    await pass(10);
    sheet.rerender({});
    expect([sheet.result.current, list.result.current.data?.rows[0].amount]).toEqual([false, 75_000_000]);
  });

  test('a step waits for the changes it builds on, whichever screen began them', async () => {
    const order: string[] = [];
    const open = (name: string, scopes: string[][] = []) =>
      renderHook(
        () => {
          const awaitChanges = useAwaitChanges(...scopes);
          const send = async () => {
            await awaitChanges();
            await after(100);
            order.push(name);
          };
          return useChange({ key: [name, 'change'], title: '', send });
        },
        { wrapper },
      );
    const item = open('item');
    const title = open('title');
    // Its own key begins with neither scope, since it would otherwise wait for itself. The two
    // others have no scopes and go ahead at once.
    const sending = open('sending', [['item'], ['title']]);
    [item, title].forEach(({ result }) => act(() => void result.current.run()));
    // The change must still be waited for after its screen has gone. The item and title arrive at
    // 100 ms, and the last step follows 100 ms later.
    item.unmount();
    act(() => void sending.result.current.run());
    await pass(500);
    expect(order).toEqual(['item', 'title', 'sending']);
  });

  test('offline nothing leaves, so that nothing is in doubt', async () => {
    onlineManager.setOnline(false);
    const change = renderHook(
      () =>
        useChange({
          key: ['offline'],
          title: 'ثبت چک',
          stale: [['cheques']],
          send: async () => {
            throw new ApiError('network', 'اتصال اینترنت را بررسی کنید.');
          },
        }),
      { wrapper },
    );
    act(() => void change.result.current.run());
    await pass(10);
    expect(change.result.current.message).toBe('ثبت چک انجام نشد. اتصال اینترنت را بررسی کنید.');
    // The online state is global and outlasts the query client, so it is put back for the tests
    // that follow.
    onlineManager.setOnline(true);
  });
});

describe('a saved value', () => {
  interface Line {
    id: number;
    qty: number;
  }

  /** A line of an order on a server, which its list shows. */
  function stepper(save: jest.Mock, stale?: []) {
    const server = { qty: 3, isDown: false, readMs: 0 };
    const onFailure = jest.fn();
    const list = renderHook(
      () =>
        useQuery({
          queryKey: ['lines'],
          queryFn: async () => {
            if (server.isDown) throw LOST;
            // The quantity is taken before the wait, so a slow read brings what the server held
            // when it set out, even if a save lands meanwhile.
            const { qty, readMs } = server;
            if (readMs) await after(readMs);
            return { id: 1, qty };
          },
          initialData: { id: 1, qty: 3 },
          retry: false,
        }),
      { wrapper },
    );
    // Each call mounts another field on the same key, so a test can leave a field and come back to
    // the value it left. The scope given to `settle` is the beginning of that key.
    const open = () =>
      renderHook(
        () => ({
          ...useSavedValue<number>(
            {
              key: ['order', 'qty'],
              title: 'تغییر تعداد',
              saved: list.result.current.data.qty,
              source: ['lines'],
              corrects: qty => correction<Line>({ id: 1 }, { qty }),
              // The fake save also receives the server, so that it can store the quantity there.
              save: qty => save(qty, server),
              stale,
              delayMs: 700,
            },
            onFailure,
          ),
          settle: useSettleValues(['order']),
        }),
        { wrapper },
      );
    const field = open();
    return {
      ...field,
      server,
      save,
      onFailure,
      open,
      change: (qty: number) => act(() => field.result.current.change(qty)),
    };
  }
  const sentBy = (save: jest.Mock) => save.mock.calls.map(([qty]) => qty);
  const accepting = () =>
    jest.fn(async (qty: number, server: { qty: number }) => {
      server.qty = qty;
    });

  test('quick presses are sent once, with the last quantity', async () => {
    const { save, result, change } = stepper(accepting());
    change(4);
    await pass(600);
    change(5);
    // The second press starts the pause of 700 ms again. At 600 + 699 = 1,299 ms nothing has gone
    // out, and one more millisecond sends 5 alone.
    await pass(699);
    expect(save).not.toHaveBeenCalled();
    expect(result.current.value).toBe(5);
    await pass(1);
    expect(sentBy(save)).toEqual([5]);
  });

  test('a quantity set just before leaving is sent on leaving, and only then', async () => {
    const { save, unmount, change } = stepper(accepting());
    change(7);
    // The save is checked before any time passes, so leaving must send at once. The later wait
    // outlasts the pause and shows that its timer doesn't send 7 again.
    unmount();
    expect(sentBy(save)).toEqual([7]);
    await pass(1_000);
    expect(save).toHaveBeenCalledTimes(1);
  });

  test('what is still being typed stays when the app is left, and what waits for its pause is sent', async () => {
    const { save, result, change } = stepper(accepting());
    const leaveApp = () => act(() => appStateListeners().forEach(listener => listener('background')));
    // `hold` shows a value without queuing it for sending, unlike `change`. That is why leaving
    // the app sends nothing here, but sends 18 below.
    act(() => result.current.hold(1));
    leaveApp();
    expect([sentBy(save), result.current.value]).toEqual([[], 1]);
    change(18);
    leaveApp();
    await pass();
    expect(sentBy(save)).toEqual([18]);
  });

  test('the read after a change has the last word, but not over what is being set', async () => {
    const { server, result, rerender, change } = stepper(jest.fn(async () => {}));
    // This save stores nothing, so the renewal brings 2 instead of the 8 that was sent, and the
    // field must follow it.
    server.qty = 2;
    change(8);
    await pass(700);
    rerender({});
    expect(result.current.value).toBe(2);
    change(9);
    await act(() => queryClient.invalidateQueries());
    expect(result.current.value).toBe(9);
  });

  test('set during a read that still brings the old quantity, it stays', async () => {
    // The empty `stale` keeps the save from renewing the list. The one read set out at 0 with
    // quantity 3 and returns at 1,500 ms, after 8 was sent at 700.
    const { server, result, rerender, change } = stepper(accepting(), []);
    server.readMs = 1_500;
    act(() => void queryClient.refetchQueries());
    change(8);
    await pass(2_000);
    rerender({});
    expect(result.current.value).toBe(8);
  });

  test('set again before the read after the last change has answered, the last quantity stays', async () => {
    const { server, result, rerender, change } = stepper(accepting());
    // A save goes out 700 ms after its press and its renewal needs 1,500 more, but the next press
    // comes at 1,000. Older answers are thus still on their way when a newer quantity is set.
    server.readMs = 1_500;
    for (const qty of [4, 5, 6]) {
      change(qty);
      await pass(1_000);
      rerender({});
    }
    await pass(5_000);
    rerender({});
    expect(result.current.value).toBe(6);
  });

  test.each([
    ['was read before', 10_000],
    ['is being renewed', 40_000],
  ])(
    'saved after the user has opened another screen, it shows there, too, where the sum %s',
    async (_title, age) => {
      const server = { qty: 3 };
      // Makes the field believe that its screen is behind another one. The orders list is rendered
      // without this context.
      const behind = { isFocused: () => false, addListener: () => () => {} };
      const orders = renderHook(
        () => {
          const read = useQuery({
            queryKey: ['orders'],
            queryFn: async () => {
              const { qty } = server;
              await after(500);
              return qty;
            },
          });
          useRenewOnReturn(read);
          return read;
        },
        { wrapper },
      );
      await pass(500);
      const line = renderHook(
        () =>
          useSavedValue<number>({
            key: ['order', 'qty'],
            title: 'تغییر تعداد',
            saved: 3,
            source: ['lines'],
            corrects: qty => correction<Line>({ id: 1 }, { qty }),
            save: async qty => {
              await after(300);
              server.qty = qty;
            },
          }),
        {
          wrapper: ({ children }: { children: ReactNode }) => (
            <NavigationContext value={behind as never}>{wrapper({ children })}</NavigationContext>
          ),
        },
      );
      await pass(age);
      act(() => line.result.current.hold(8));
      act(() => void line.result.current.flush());
      // This read takes the 3 before the save lands at 300 ms and would bring it back at 500. The
      // saved value must win over it.
      if (orders.result.current.isStale) act(() => void orders.result.current.refetch());
      await pass(300);
      await pass(2_000);
      expect(orders.result.current.data).toBe(8);
    },
  );

  test('set back while it is being saved, it is sent again; what another change puts into the cache shows', async () => {
    const sent: number[] = [];
    const write = (qty: number) => void queryClient.setQueryData(['items'], qty);
    async function save(qty: number) {
      await after(100);
      sent.push(qty);
      write(qty);
    }
    const { result } = renderHook(
      () => {
        const { data } = useQuery({ queryKey: ['items'], queryFn: () => 6, initialData: 6 });
        return useSavedValue({
          key: ['qty'],
          title: 'تعداد',
          saved: data,
          source: ['items'],
          // Corrects no field, because `save` writes the cache itself.
          corrects: () => correction<Line>({ id: 0 }, {}),
          stale: [],
          save,
        });
      },
      { wrapper },
    );
    act(() => result.current.change(7));
    // The save of 7 is under way and hasn't reached the cache, so 6 still equals the saved value.
    // It must be sent all the same, or the server would end up with 7.
    await pass(650);
    act(() => result.current.change(6));
    await pass(800);
    expect([sent, result.current.value]).toEqual([[7, 6], 6]);
    act(() => write(20));
    await pass();
    expect(result.current.value).toBe(20);
  });

  test('what the server lowered shows lowered, and a refusal returns to it', async () => {
    const { server, result, change, onFailure } = stepper(
      jest.fn().mockResolvedValueOnce(6).mockRejectedValue(REFUSED),
    );
    // No read can correct the field now, so the 6 comes from the answer to the first save. The
    // refused 7 then falls back to that 6, not to the 3 in the list.
    server.isDown = true;
    change(9);
    await pass(700);
    change(7);
    expect(await act(result.current.settle)).toBe(false);
    expect(result.current.value).toBe(6);
    expect(onFailure).toHaveBeenCalledWith(REFUSED.message, REFUSED);
  });

  test('set while no server answers, it outlasts the next read, and only the next step sends it again', async () => {
    const { server, save, result, rerender, change } = stepper(
      jest.fn().mockRejectedValueOnce(LOST).mockResolvedValue(undefined),
    );
    server.isDown = true;
    change(9);
    await pass(700);
    // Leaving the field doesn't repeat it while no server answers.
    await act(result.current.flush);
    expect(sentBy(save)).toEqual([9]);
    server.isDown = false;
    // This read succeeds and brings 3, but the field is still open, so 9 stays until `settle`
    // sends it again.
    await act(() => queryClient.invalidateQueries());
    rerender({});
    expect(result.current.value).toBe(9);
    expect(await act(result.current.settle)).toBe(true);
    expect(sentBy(save)).toEqual([9, 9]);
  });

  test('set while no server answers, it gives way to the next read once its field was left', async () => {
    const { server, save, open, unmount, change } = stepper(jest.fn().mockRejectedValue(LOST));
    server.isDown = true;
    change(9);
    await pass(700);
    unmount();
    const { result, rerender } = open();
    expect(result.current.value).toBe(9);
    // The reopened field shows 9 as long as nothing newer was read. Once 20 arrives the doubt is
    // over, and settling has nothing to send.
    Object.assign(server, { isDown: false, qty: 20 });
    await act(() => queryClient.invalidateQueries());
    await pass();
    rerender({});
    expect(result.current.value).toBe(20);
    await act(result.current.settle);
    expect(sentBy(save)).toEqual([9]);
  });

  test.each([
    ['shows, and settling sends it again', true, 2, [2, 2]],
    ['gives way to what the server holds', false, 3, [2]],
  ])('after a lost answer, the quantity set last %s', async (_title, isDown, shown, sent) => {
    const { server, save, open, unmount, change } = stepper(
      jest.fn().mockRejectedValueOnce(LOST).mockResolvedValue(undefined),
    );
    // With the server down, the renewal after the lost save fails too, so 2 stays in doubt. With
    // it up, the renewal brings 3, which settles that the save didn't arrive.
    server.isDown = isDown;
    change(2);
    await pass(700);
    unmount();
    // A neighbour's change corrects its own line in the cached list.
    if (isDown) act(() => void queryClient.setQueryData(['lines'], (line?: object) => ({ ...line })));
    const { result } = open();
    expect(result.current.value).toBe(shown);
    expect(await act(result.current.settle)).toBe(true);
    expect(sentBy(save)).toEqual(sent);
  });

  test.each([
    ['is left alone once what it changes was read', true, [2]],
    ['is sent again until what it changes was read', false, [2, 2]],
  ])('a value in doubt whose field is gone %s', async (_title, isRead, sent) => {
    const save = jest.fn().mockRejectedValueOnce(LOST).mockResolvedValue(undefined);
    const recipe = {
      key: ['order', 'stock'],
      title: 'تخصیص',
      saved: 0,
      source: ['stock'],
      // The value's own source has no query here, so the read of `lines` alone can resolve the
      // doubt.
      corrects: () => correction<Line>({ id: 0 }, {}),
      stale: [['lines']],
    };
    let isDown = false;
    const queryFn = async () => {
      await after(50);
      if (isDown) throw LOST;
      return null;
    };
    const order = renderHook(
      () => {
        useQuery({ queryKey: ['lines'], queryFn, retry: false });
        return useSettleValues(['order']);
      },
      { wrapper },
    );
    // The first read must finish before `isDown` is set, because `queryFn` checks it at the end of
    // its 50 ms.
    await pass(50);
    isDown = !isRead;
    const field = renderHook(() => useSavedValue<number>({ ...recipe, save }), { wrapper });
    act(() => field.result.current.change(2));
    // Leaving sends the 2 at once, and that try is lost. The next 100 ms give the renewal of
    // `lines` time to succeed or fail before the order settles.
    field.unmount();
    await pass(100);
    act(() => void order.result.current());
    await pass(100);
    expect(sentBy(save)).toEqual(sent);
  });
});
